namespace Tolvane.Merrowdale.Income;

/// <summary>Prices of floor levels and perks. A chapter's difficulty raises prices only, not the value of crops.</summary>
internal static class FloorPrices
{
    internal static IdleNum Level(GardenGame game, FloorDef def, int lvl) => Level(game.gardenLvl, def, lvl);

    internal static IdleNum Level(int gardenLvl, FloorDef def, int lvl) =>
        IdleNumUtil.RoundBelow1K(def.GetBaseCostAtLvl(lvl) * Difficulty.Of(gardenLvl));

    /// <summary>Price of all levels from the floor's present one up to the wanted one.</summary>
    internal static IdleNum Levels(GardenGame game, Floor floor, int tgtLvl)
    {
        FloorDef def = game.Template.GetFloorDefById(floor.floorId)!;
        IdleNum sum = IdleNum.zero;
        for (int lvl = floor.lvl + 1; lvl <= tgtLvl; lvl++)
            sum += Level(game, def, lvl);
        return sum;
    }

    internal static IdleNum Perk(GardenGame game, PerkDef def) => Perk(game.gardenLvl, def);

    internal static IdleNum Perk(int gardenLvl, PerkDef def) => IdleNumUtil.RoundBelow1K(def.cost.dropCount * Difficulty.Of(gardenLvl));

    internal static int HighestLvl(GardenGame game) => (int)game.Template.gardenMaxLvlType - 1;
}
