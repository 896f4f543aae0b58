/*
 * Shows a chest's amount, or its name and description, in labels. The base class sets the chest
 * before it calls OnInitialize and skips that call for null, which is why both overrides use it
 * unchecked.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public class UIChestInfoCount : UIChestInfo
{
    public GameObject? panel;
    public Label? countText;
    public bool showNumberOnly, hideWhenSingle, showFreeOnZero, showSmallXPrefix;

    public override void OnInitialize()
    {
        IdleNum count = Chest!.dropCount;
        IdleNum worth = this.Hook("Worth").Ask(IdleNum.zero, Chest);
        // With hideWhenSingle, a count of 1 hides the panel unless the rules report a worth.
        panel?.SetActive(!hideWhenSingle || count > IdleNum.one || !worth.isZero);
        // The first match wins, so a worth replaces the count, and showSmallXPrefix beats
        // showNumberOnly.
        countText?.Text =
            // A permanent perk (keepsake) can be won only once, so its name is shown instead of a count.
            Chest.specType == SpecType.Perk_Shared_Perma ? new StringParamLoc(Chest.GetLootName() ?? "")
            : !worth.isZero ? worth.ToString()
            : count == IdleNum.zero && showFreeOnZero ? ScriptLocalization.Word.Free
            : showSmallXPrefix ? $"<size=-5>x</size>{count}"
            : showNumberOnly ? count.ToString()
            : new StringParamLoc(ScriptLocalization.Common.Count, count.ToString());
    }
}

public class UIChestInfoName : UIChestInfo
{
    public Label? nameText, descText;

    public override void OnInitialize()
    {
        string name = new StringParamLoc(Chest!.GetLootName() ?? ""), description = new StringParamLoc(Chest.GetLootDescription() ?? "");
        nameText?.Text = name;
        descText?.Text = description;
    }
}
