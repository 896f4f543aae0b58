/*
 * Shows a piece's rarity as text and colour: a rarity set on the info itself comes first, then its
 * gear template's, and otherwise None.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIGearInfoRarityExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoRarity info)
    {
        GearRarity rarity = info.Rarity != GearRarity.None ? info.Rarity : info.GetGearTemplate()?.rarity ?? GearRarity.None;
        info.rarityText?.Text = CommonUtil.LString("Rarity/" + rarity);
        foreach (Graphic graphic in info.majorColorGraphics)
            graphic.Color = RarityColors.Of(rarity);
    }
}
