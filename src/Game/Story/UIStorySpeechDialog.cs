using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The speech bubble of a story: shows the speaker, their emotion, and a text that appears letter by letter.</summary>
public class UIStorySpeechDialog : UISpeechDialog
{
    public Label? nameText;
    public GameObject? nameVisual;
    public DialogEmotionsController? emotionsView;
    public Typewriter? textTyper;

    public void SetName(StringParamLoc name, VoiceConfig voice) => this.Hook().Call(this, name, voice);

    public void SetEmotion(DialogEmotions emotion) => this.Hook().Call(this, emotion);

    public override void Show(StringParamLoc[] messages) => this.Hook().Call(this, messages);
}
