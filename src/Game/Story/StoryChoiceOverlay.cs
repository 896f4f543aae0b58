using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A question with two answers, asked by somebody in a story.</summary>
public class StoryChoiceOverlay : UIOverlay
{
    public record StoryChoiceData(
        StringParamLoc title, string unitTemplateId, DialogEmotions emotion, VoiceConfig voice, StringParamLoc question,
        StringParamLoc optionA, LootChest? priceA, Action? callbackA, StringParamLoc optionB, LootChest? priceB, Action? callbackB)
    {
        public StoryChoiceData(
            StringParamLoc title, string unitTemplateId, DialogEmotions emotion, StringParamLoc question,
            StringParamLoc optionA, LootChest? priceA, Action? callbackA, StringParamLoc optionB, LootChest? priceB, Action? callbackB)
            : this(title, unitTemplateId, emotion, VoiceConfig.Default, question, optionA, priceA, callbackA, optionB, priceB,
                callbackB)
        { }
    }

    public Label? title;
    public Typewriter? textTyper;
    public UIAnchor? iconAnchor;
    public DialogEmotionsController? emotions;

    /// <summary>The answers, each with what it costs.</summary>
    public UICostButton? optionA, optionB;

    /// <summary>Rules that wait for an answer take it away until there is one: then the question stays.</summary>
    [RuntimeOnly] public bool isAnswered = true;

    public override bool IsCanClose() => isAnswered;

    public override void OnUnload()
    {
        this.Hook().Call();
        optionA?.Unload();
        optionB?.Unload();
        base.OnUnload();
    }
}
