using Tolvane;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

internal static class Purse
{
    /// <summary>The cheapest thing that the garden offers: a level, a perk or a floor.</summary>
    internal static IdleNum CheapestPrice(GardenGame game)
    {
        IdleNum cheapest = IdleNum.max_value;
        foreach (AutoUpgradeOption option in game.GetManualPerkList())
            cheapest = IdleNumUtil.Min(cheapest, option.cost);
        if (!game.cachedAutoUpgradeOption.IsNull())
            cheapest = IdleNumUtil.Min(cheapest, game.cachedAutoUpgradeOption.cost);
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (!game.IsFloorUnlocked(def.defId))
                return IdleNumUtil.Min(cheapest, game.GetFloorUnlockCost(def.defId));
        return cheapest;
    }
}
