/*
 * Works out two figures from the state of the garden: how its income is spread over the floors,
 * and the lowest price among the things for sale.
 */
using Tolvane.Merrowdale.Income;

namespace Merrowdale.Simulation;

public static class DiaryExt
{
    /// <summary>The income of each floor per second.</summary>
    public static IdleNum[] FloorIncomes(GardenGame game)
    {
        GardenIncome income = GardenIncome.Of(game);
        IdleNum all = IdleNum.zero;
        var floors = new IdleNum[income.Works.Length];
        for (int i = 0; i < floors.Length; i++)
            all += floors[i] = income.Works[i].IsOpen
                ? income.Works[i].Value * (income.Works[i].Staff / income.Works[i].RoundSec)
                : IdleNum.zero;
        // Scales the floors so that together they give income.Rate: raw incomes of 30 and 10 with
        // a rate of 80 become 60 and 20. A total of zero skips the loop, which would otherwise
        // divide by it.
        for (int i = 0; i < floors.Length && !all.isZero; i++)
            floors[i] *= income.Rate / all;
        return floors;
    }

    /// <summary>The lowest price among all levels, perks and floors that the garden offers.</summary>
    public static IdleNum CheapestPrice(GardenGame game)
    {
        IdleNum cheapest = IdleNum.max_value;
        foreach (AutoUpgradeOption option in game.GetManualPerkList())
            cheapest = IdleNumUtil.Min(cheapest, option.cost);
        if (!game.cachedAutoUpgradeOption.IsNull())
            cheapest = IdleNumUtil.Min(cheapest, game.cachedAutoUpgradeOption.cost);
        // The first floor without a level of at least 0 ends the search: its unlock price competes
        // with the cheapest so far, and floors after it aren't considered.
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.floorManager.GetFloor(def.defId) is not { lvl: >= 0 and var lvl })
                return IdleNumUtil.Min(cheapest, game.GetFloorUnlockCost(def.defId));
            else if (lvl < FloorPrices.HighestLvl(game))
                cheapest = IdleNumUtil.Min(cheapest, FloorPrices.Level(game, def, lvl + 1));
        return cheapest;
    }
}
