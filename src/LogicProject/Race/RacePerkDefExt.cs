namespace Tolvane.Merrowdale.Template;

/// <summary>Values and texts of race perks. The value depends on the kind of perk and grows with its tier.</summary>
public static class RacePerkDefExt
{
    private static readonly Dictionary<RacePerkType, int> perTier = new()
    {
        [RacePerkType.RacePts] = 20,
        [RacePerkType.InstantHarvestChance] = 5,
        [RacePerkType.MvSpd] = 15,
        [RacePerkType.PerfectTipChance] = 5,
        [RacePerkType.BonusGemsPerStar] = 1,
        [RacePerkType.RacePtsPerBox] = 50,
        [RacePerkType.RacePtsPerQuest] = 100,
    };

    /// <summary>
    /// The perk's value: in percent if it applies to one kind of gardener, otherwise a plain number such as points or gems.
    /// </summary>
    public static int Amount(RacePerkDef def) => perTier[def.racePerkType] * (def.tier + 1);

    public static StringParamLoc GetDescription(this RacePerkDef def) => def.racePerkType > RacePerkType.SUPER_PERKS_START
        ? new("RacePerk/" + def.racePerkType, Amount(def))
        : new("RacePerk/" + def.racePerkType, def.category.Localize(), Amount(def));
}
