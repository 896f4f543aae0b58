/*
 * Keeps a running minimum over the perks, the cached upgrade and then the floors in template
 * order, where the first floor that isn't open ends the search.
 */
using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

internal static class Purse
{
    /// <summary>The cheapest thing that the garden offers: a level, a perk or a floor.</summary>
    internal static IdleNum CheapestPrice(GardenGame game)
    {
        // Remains the result when nothing is on offer, so that reads as out of reach, not as free.
        IdleNum cheapest = IdleNum.max_value;
        foreach (AutoUpgradeOption option in game.GetManualPerkList())
            cheapest = IdleNumUtil.Min(cheapest, option.cost);
        if (!game.cachedAutoUpgradeOption.IsNull())
            cheapest = IdleNumUtil.Min(cheapest, game.cachedAutoUpgradeOption.cost);
        // Scales only the level prices below; perk and unlock costs are compared as the game gives
        // them.
        IdleNum difficulty = Hook.Named("Tolvane.Merrowdale.Model.CoreGameExt", "GetCostDifficultyMulByGardenLvl").Ask(IdleNum.one, game.gardenLvl);
        // Levels count from 0, and a missing floor or a negative level means not open. With a
        // maximum of 25, a floor at 23 still offers a level (24 < 25), one at 24 doesn't.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetFloor(def.defId) is not { lvl: >= 0 and var lvl })
                return IdleNumUtil.Min(cheapest, game.GetFloorUnlockCost(def.defId));
            else if (lvl + 1 < (int)game.Template.gardenMaxLvlType)
                cheapest = IdleNumUtil.Min(cheapest, def.GetBaseCostAtLvl(lvl + 1) * difficulty);
        return cheapest;
    }
}
