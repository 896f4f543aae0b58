namespace Tolvane.Merrowdale.Race;

/// <summary>Bonuses for the race's own clothes: each piece worn by one of the player's two bears activates the next perk.</summary>
internal static class RacePerks
{
    private static readonly Dictionary<RacePerkType, SpecType[]> helping = new()
    {
        [RacePerkType.MvSpd] = [SpecType.WorkerTypePrimaryMvSpd, SpecType.WorkerTypeSecondaryMvSpd],
        [RacePerkType.InstantHarvestChance] = [SpecType.WorkerTypeInstantChance],
        [RacePerkType.PerfectTipChance] = [SpecType.WorkerTypePerfectTipChance],
    };

    internal static bool IsWorn(BaseGame game, string outfitId) => game.avatarManager.IsOutfitEquipped(outfitId, out _);

    internal static int PiecesWorn(BaseGame game, LiveEventDef race) => RaceRow.Of(race).Outfits.Count(outfit => IsWorn(game, outfit));

    internal static IEnumerable<RacePerkDef> Active(BaseGame game, LiveEventDef race) =>
        (race.racePerkDefs ?? []).Take(PiecesWorn(game, race));

    /// <summary>What the active perks add to the work of gardeners, in the same form as the effects of other clothes.</summary>
    internal static IEnumerable<LootChest> Effects(BaseGame game, LiveEventDef race) =>
        from perk in Active(game, race)
        from effect in helping.GetValueOrDefault(perk.racePerkType, [])
        select new LootChest(effect, new IdleNum(RacePerkDefExt.Amount(perk) / 100.0)) { prop1 = perk.category.ToString() };

    /// <summary>The sum of all active perks of a kind that apply to gardeners of that category.</summary>
    internal static int Amount(BaseGame game, LiveEventDef race, RacePerkType kind, StaffCategory category = StaffCategory.None) =>
        Active(game, race).Where(p => p.racePerkType == kind && (p.category == StaffCategory.None || p.category == category))
            .Sum(RacePerkDefExt.Amount);
}
