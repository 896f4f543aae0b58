namespace Tolvane.Merrowdale.Race;

/// <summary>Perks for wearing a race's clothes: one for each piece that is worn by either of the player's two bears.</summary>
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

    /// <summary>The active perks in the form of clothes' effects, such as faster walking, so that both can be added up.</summary>
    internal static IEnumerable<LootChest> Effects(BaseGame game, LiveEventDef race) =>
        from perk in Active(game, race)
        from effect in helping.GetValueOrDefault(perk.racePerkType, [])
        select new LootChest(effect, new IdleNum(RacePerkDefExt.Amount(perk) / 100.0)) { prop1 = perk.category.ToString() };

    /// <summary>The sum of all active perks of a kind. Perks for one category of gardeners count only if that category is given.</summary>
    internal static int Amount(BaseGame game, LiveEventDef race, RacePerkType kind, StaffCategory category = StaffCategory.None) =>
        Active(game, race).Where(p => p.racePerkType == kind && (p.category == StaffCategory.None || p.category == category))
            .Sum(RacePerkDefExt.Amount);
}
