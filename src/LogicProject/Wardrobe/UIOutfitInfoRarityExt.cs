/*
 * Shows a rarity by name, colour and number of stars, taking it from the template if there is one,
 * otherwise from the widget.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIOutfitInfoRarityExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoRarity info)
    {
        GearRarity rarity = info.GetOutfitTemplate()?.rarity ?? info.Rarity;
        info.rarityText?.Text = CommonUtil.LString("Rarity/" + rarity);
        foreach (Graphic graphic in info.majorColorGraphics)
            graphic.Color = RarityColors.Of(rarity);
        // Returns the old stars first, so a redraw doesn't add to them.
        info.starsPool?.ReleaseAll();
        for (int i = 0; i < rarity.ToStarCount(); i++)
            info.starsPool?.Get();
    }
}
