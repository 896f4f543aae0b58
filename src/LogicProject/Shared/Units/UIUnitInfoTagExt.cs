using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Shows a gardener's rarity on a coloured tag, and the category that gear, clothes and races name when they help such gardeners.
/// </summary>
public static class UIUnitInfoTagExt
{
    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIUnitInfoTag info)
    {
        (string term, Color color) = info.GetUnitTemplate() switch
        {
            LegendaryStaffUnitTemplate => ("Rarity/Legendary", new Color(1f, 0.8f, 0.3f)),
            EpicStaffUnitTemplate or MergeEpicStaffUnitTemplate => ("Rarity/Epic", new Color(0.78f, 0.62f, 0.95f)),
            RareStaffUnitTemplate or MergeRareStaffUnitTemplate => ("Rarity/Rare", new Color(0.55f, 0.78f, 0.95f)),
            _ => ("Rarity/Common", new Color(0.93f, 0.88f, 0.78f)),
        };
        info.tagText!.Text = info.GetUnitTemplate() is StaffUnitTemplate { category: not StaffCategory.None } gardener
            ? new StringParamLoc("{0} · {1}", (StringParamLoc)term, gardener.category.Localize())
            : CommonUtil.LString(term);
        info.bgGraphic?.Color = color;
    }
}
