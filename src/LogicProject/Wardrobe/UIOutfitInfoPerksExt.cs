/*
 * Writes an outfit's perks: the gold bonus with the gain of the next level, then a line for each
 * secondary effect, open or not.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIOutfitInfoPerksExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIOutfitInfoPerks info)
    {
        OutfitTemplate template = info.GetOutfitTemplate()!;
        // Level -1 is raised to 0, so unowned clothes show their first bonus.
        int lvl = Math.Max(0, (info.Outfit ?? info.GetOutfit())?.lvl ?? 0);
        string perk = new StringParamLoc("Outfit/AllGold", Percent(template.GetPrimaryEfxMul(lvl)));
        if (info.isShowNextLvlDelta && !template.IsAtMaxLvl(lvl))
            perk += $" <color={info.primaryDeltaColor}>{new StringParamLoc("Streak/Percent", Percent(template.GetPrimaryEfxMul(lvl + 1)) - Percent(template.GetPrimaryEfxMul(lvl)))}</color>";
        info.primaryPerkText?.Text = perk;
        info.secondaryPerkTextPool?.ReleaseAll();
        // At level 2, 2 / 3 is 0 and the first effect opens at 3; at level 3 it is open.
        for (int i = 0; i < (template.secondaryEfx?.Length ?? 0); i++)
            if (info.secondaryPerkTextPool?.Get<UIText>()?.text is { } line)
                line.Text = Describe(template.secondaryEfx![i], opensAt: lvl / 3 > i ? 0 : (i + 1) * 3);
    }

    /// <summary>
    /// Adds one for display, so an effect opening at level 3 reads as 4.
    /// </summary>
    private static string Describe(LootChest effect, int opensAt) =>
        opensAt == 0 ? WornEffects.Describe(effect) : new StringParamLoc("Outfit/From", WornEffects.Describe(effect), opensAt + 1);

    /// <summary>
    /// Rounds, since a plain cast would cut 28.999 to 28.
    /// </summary>
    private static int Percent(IdleNum part) => (int)Math.Round(part.Standard() * 100);
}
