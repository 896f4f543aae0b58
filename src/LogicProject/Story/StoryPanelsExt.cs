/*
 * Connects the story's panels to the code that runs them. For each line, StoryScene sets the
 * speaker's name and voice, shows the message and then sets the emotion; SpeechFlow types the
 * message and reacts to taps. For a question, the choice overlay sets up two answer buttons whose
 * callbacks report back to the scene. The skip button just forwards its click.
 */
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Template;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIStorySpeechDialogExt
{
    public static void SetName(UIStorySpeechDialog dialog, StringParamLoc name, VoiceConfig voice)
    {
        dialog.nameText!.Text = name;
        // Checks the label's resulting text, so a name that resolves to nothing also hides its
        // visual.
        dialog.nameVisual?.SetActive(dialog.nameText.Text != "");
        VocalisePlayer.Reset(voice);
    }

    public static void SetVoiceConfig(UIStorySpeechDialog dialog, VoiceConfig voice) => VocalisePlayer.Reset(voice);

    public static void SetEmotion(UIStorySpeechDialog dialog, DialogEmotions emotion) => dialog.emotionsView?.Play(emotion);

    /// <summary>
    /// Replaces the queued messages and starts again with the first.
    /// </summary>
    public static void Show(UIStorySpeechDialog dialog, StringParamLoc[] messages) => SpeechFlow.Begin(dialog, messages);

    /// <summary>
    /// Completes the message if it is still being typed; otherwise shows the next one or, after the
    /// last, hides the dialog.
    /// </summary>
    public static void MoveToNext(UIStorySpeechDialog dialog) => SpeechFlow.Next(dialog);
}

public static class DialogEmotionsControllerExt
{
    public static void Play(DialogEmotionsController controller, DialogEmotions emotion)
    {
        foreach (DialogEmotionView view in controller.emotions)
        {
            view.GameObject.SetActive(view.emotion == emotion);
            if (view.emotion != emotion)
                continue;
            view.Transform.LocalScale = default;
            Tween.Scale(view.Transform, 1, 0.4f, delay: 0.15f);
        }
    }
}

public static class StoryChoiceOverlayExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoryChoiceOverlay panel, StoryChoiceOverlay.StoryChoiceData data)
    {
        panel.title!.Text = data.title;
        // Set the voice before typing starts, so that the question isn't begun with the previous
        // speaker's.
        VocalisePlayer.Reset(data.voice);
        panel.textTyper!.Type(data.question);
        // Without an anchor the figure is left out. With one, the unit ID must exist, because the
        // template is dereferenced.
        if (panel.iconAnchor != null)
            StoryScene.ShowFigure(panel.iconAnchor, UnitTemplate.GetUnitById(data.unitTemplateId)!.look);
        panel.emotions?.Play(data.emotion);
        Offer(game, gameView, panel, panel.optionA!, data.optionA, data.priceA, data.callbackA);
        Offer(game, gameView, panel, panel.optionB!, data.optionB, data.priceB, data.callbackB);
    }

    public static void OnUnload() => VocalisePlayer.Stop();

    private static void Offer(BaseGame game, BaseGameView gameView, StoryChoiceOverlay panel, UICostButton button, string text, LootChest? price, Action? chosen)
    {
        button.Initialize(game, gameView, price);
        button.buttonText!.Text = text;
        button.onClick = () =>
        {
            if (price is not null)
                (game as GardenGame ?? CoreGameManager.instance!.gardenGame).ConsumeCost(price, AnalyticsSource.Story_BeatReward, "Choice");
            // The callback comes last: when the scene learns of the answer, the cost has been
            // charged and closing requested.
            panel.RequestClose();
            chosen?.Invoke();
        };
    }
}

public static class StorySkipButtonOverlayExt
{
    /// <summary>
    /// Adds to the existing listeners, so a second call on the same panel would make both callbacks
    /// run.
    /// </summary>
    public static void Initialize(StorySkipButtonOverlay panel, Action clickCallback) => panel.Button!.onClick.AddListener(clickCallback);
}
