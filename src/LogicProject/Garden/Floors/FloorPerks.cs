namespace Tolvane.Merrowdale.Income;

/// <summary>The perks that were bought for a floor, by kind.</summary>
internal static class FloorPerks
{
    private static readonly Dictionary<SpecType, string> names = Enum.GetValues<SpecType>().Distinct()
        .ToDictionary(k => k, k => k.ToString());

    /// <summary>How many perks of a kind the floor has.</summary>
    internal static int Bought(Floor floor, SpecType kind) => floor.GetPerkHighestUnlockedLvl(names[kind]) + 1;

    /// <summary>The bought perks of a kind. Perks that were removed from the game's tables are left out.</summary>
    internal static ReadOnlySpan<PerkDef> Of(FloorDef? def, Floor floor, SpecType kind) =>
        def?.GetPerkDefBySpecType(kind) is { } all ? all.AsSpan(0, Math.Min(all.Length, Bought(floor, kind))) : [];

    /// <summary>The next perk of a kind that the player can buy; null if all are bought.</summary>
    internal static PerkDef? Next(GardenGame game, string floorId, SpecType kind)
    {
        PerkDef[]? defs = game.Template.GetFloorDefById(floorId)?.GetPerkDefBySpecType(kind);
        int bought = Bought(game.floorManager.GetOrAddFloor(floorId), kind);
        return defs != null && bought < defs.Length ? defs[bought] : null;
    }

    internal static double Sum(GardenGame game, string floorId, SpecType kind)
    {
        double sum = 0;
        foreach (PerkDef def in Of(game.Template.GetFloorDefById(floorId), game.floorManager.GetOrAddFloor(floorId), kind))
            sum += kind == SpecType.Perk_MaxCoins ? def.perk.dropLvl : def.perk.dropCount.Standard();
        return sum;
    }

    internal static void Buy(Floor floor, SpecType kind) => floor.SetPerkUnlockedManual(names[kind], Bought(floor, kind));
}
