namespace Tolvane.Merrowdale.Income;

/// <summary>The perks that were bought for a floor, kept by their kind.</summary>
internal static class FloorPerks
{
    private static readonly Dictionary<SpecType, string> names = Enum.GetValues<SpecType>().Distinct()
        .ToDictionary(k => k, k => k.ToString());

    /// <summary>How many perks of a kind the floor has.</summary>
    internal static int Bought(Floor floor, SpecType kind) => floor.GetPerkHighestUnlockedLvl(names[kind]) + 1;

    /// <summary>The bought perks of a kind, without those that the tables no longer have.</summary>
    internal static ReadOnlySpan<PerkDef> Of(FloorDef? def, Floor floor, SpecType kind) =>
        def?.GetPerkDefBySpecType(kind) is { } all ? all.AsSpan(0, Math.Min(all.Length, Bought(floor, kind))) : [];

    /// <summary>The perk of that kind that is next to be bought, if there is one.</summary>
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
