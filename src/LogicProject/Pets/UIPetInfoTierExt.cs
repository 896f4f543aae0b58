/*
 * Writes the name of the pet's tier, if there is a label for it, and paints the view's graphics in
 * the matching colour.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a pet's tier. Each tier has its own colour.</summary>
public static class UIPetInfoTierExt
{
    private static readonly GearRarity[] colours = [GearRarity.Common, GearRarity.Rare, GearRarity.Epic];

    public static void OnInitialize(BaseGame game, BaseGameView? gameView, UIPetInfoTier info)
    {
        // No pet counts as tier 0. The limit keeps the index inside colours: a tier of 5 becomes
        // 2.
        int tier = Math.Clamp(info.Pet?.tier ?? 0, 0, colours.Length - 1);
        info.tierText?.Text = CommonUtil.LString("Pet/Tier" + tier);
        foreach (Graphic graphic in info.majorColorGraphics)
            graphic.Color = RarityColors.Of(colours[tier]);
    }
}
