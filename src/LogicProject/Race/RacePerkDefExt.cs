namespace Tolvane.Merrowdale.Template;

/// <summary>Values of race perks by kind; they grow with the tier.</summary>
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

    /// <summary>In percent, or a plain number for perks that don't depend on a kind of gardener.</summary>
    public static int Amount(RacePerkDef def) => perTier[def.racePerkType] * (def.tier + 1);

    public static StringParamLoc GetDescription(this RacePerkDef def) => def.racePerkType > RacePerkType.SUPER_PERKS_START
        ? new("RacePerk/" + def.racePerkType, Amount(def))
        : new("RacePerk/" + def.racePerkType, def.category.Localize(), Amount(def));
}
