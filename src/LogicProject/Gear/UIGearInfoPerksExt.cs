/*
 * Writes the perk texts of a gear info, with one pooled text for each secondary effect.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIGearInfoPerksExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, UIGearInfoPerks info)
    {
        if (info.GetGearTemplate() is not { } template)
            return;
        // Without an actual piece, the bonus of level 0 is shown.
        info.primaryPerkText?.Text = GearTexts.Gold(template, info.GetGear()?.lvl ?? 0);
        info.secondaryPerkTextPool?.ReleaseAll();
        foreach (LootChest effect in template.secondaryEfx ?? [])
            info.secondaryPerkTextPool?.Get<UIText>()?.text?.Text = WornEffects.Describe(effect);
    }
}
