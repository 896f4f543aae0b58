namespace Tolvane.Merrowdale.Income;

/// <summary>The next perk of every kind, for the floors that are open.</summary>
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

    private static void Add(GardenGame game, FloorDef floor, SpecType[] kinds, List<AutoUpgradeOption> options)
    {
        foreach (SpecType kind in kinds)
            if (FloorPerks.Next(game, floor.defId, kind) is { } next)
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
