using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel with a question of a story's character and two answers.</summary>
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

    /// <summary>The two answers with their prices.</summary>
    public UICostButton? optionA, optionB;

    /// <summary>Whether the panel can be closed. Rules that need an answer set this to false until the player has chosen.</summary>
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
