namespace Tolvane.Merrowdale.Income;

/// <summary>The next perk of every kind, for the floors that are open. Leaves out perks that would bring nothing.</summary>
internal static class PerkOptions
{
    private static readonly SpecType[] cropKinds = [SpecType.Perk_Crop_Value, SpecType.Perk_Crop_HarvestSpd, SpecType.Perk_Gardener];
    private static readonly SpecType[] loungeKinds = [SpecType.Perk_MvSpd, SpecType.Perk_MaxCoins];

    internal static void Add(GardenGame game, List<AutoUpgradeOption> options)
    {
        bool isAnyOpen = false;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
        {
            if (!game.IsFloorUnlocked(def.defId))
                break;
            isAnyOpen = true;
            Add(game, def, cropKinds, options);
        }
        if (isAnyOpen)
            Add(game, game.Template.loungeFloorDef, loungeKinds, options);
    }

    /// <summary>The price of all useful perks that the player hasn't bought yet in this garden.</summary>
    internal static IdleNum PriceOfRest(GardenGame game)
    {
        IdleNum sum = PriceOfRest(game, game.Template.loungeFloorDef, loungeKinds);
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            sum += PriceOfRest(game, def, cropKinds);
        return sum;
    }

    private static IdleNum PriceOfRest(GardenGame game, FloorDef floor, SpecType[] kinds)
    {
        IdleNum sum = IdleNum.zero;
        foreach (SpecType kind in kinds)
            if (floor.GetPerkDefBySpecType(kind) is { } perks && IsOfUse(game, floor, kind))
                for (int i = FloorPerks.Bought(game.floorManager.GetOrAddFloor(floor.defId), kind); i < perks.Length; i++)
                    sum += FloorPrices.Perk(game, perks[i]);
        return sum;
    }

    /// <summary>
    /// Whether the next perk of a kind raises the income, or can do so once the till is bigger. If a till of full size can't take more
    /// coins, more or faster gardeners only make the line in front of it longer.
    /// </summary>
    private static bool IsOfUse(GardenGame game, FloorDef floor, SpecType kind) =>
        FloorPerks.Next(game, LoungeFloorDef.LOUNGE_FLOOR_DEF_ID, SpecType.Perk_MaxCoins) != null
        || FloorPerks.Next(game, floor.defId, kind) != null
            && GardenIncome.Of(game).GainOfPerk(game.Template.GetFloorIndex(floor.defId) - 1, kind) > IdleNum.zero;

    private static void Add(GardenGame game, FloorDef floor, SpecType[] kinds, List<AutoUpgradeOption> options)
    {
        foreach (SpecType kind in kinds)
            if (FloorPerks.Next(game, floor.defId, kind) is { } next && IsOfUse(game, floor, kind))
                options.Add(new AutoUpgradeOption
                {
                    upgradeType = AutoUpgradeType.AutoUpgradePerk,
                    perkType = kind,
                    floorId = floor.defId,
                    tgtLvl = FloorPerks.Bought(game.floorManager.GetOrAddFloor(floor.defId), kind),
                    cost = FloorPrices.Perk(game, next),
                });
    }
}
