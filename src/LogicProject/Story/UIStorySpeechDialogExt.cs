/*
 * Gives the story's speech dialog its speaker, voice, emotion and messages. StoryScene calls
 * SetName before Show, so the voice is in place when SpeechFlow begins typing.
 */
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIStorySpeechDialogExt
{
    public static void SetName(UIStorySpeechDialog dialog, StringParamLoc name, VoiceConfig voice)
    {
        dialog.nameText!.Text = name;
        // Hides the visual if the label's resulting text is empty.
        dialog.nameVisual?.SetActive(dialog.nameText.Text != "");
        dialog.SetVoiceConfig(voice);
    }

    public static void SetVoiceConfig(this UIStorySpeechDialog dialog, VoiceConfig voice) => VocalisePlayer.Reset(voice);

    public static void SetEmotion(UIStorySpeechDialog dialog, DialogEmotions emotion) => dialog.emotionsView?.Play(emotion);

    public static void Show(UIStorySpeechDialog dialog, StringParamLoc[] messages) => SpeechFlow.Begin(dialog, messages);
}
