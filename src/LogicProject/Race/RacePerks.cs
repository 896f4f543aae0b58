namespace Tolvane.Merrowdale.Race;

/// <summary>Advantages for who comes in the right clothes: each piece worn, by the player or the partner, opens the next.</summary>
internal static class RacePerks
{
    internal static bool IsWorn(BaseGame game, string outfitId) => game.avatarManager.IsOutfitEquipped(outfitId, out _);

    internal static int PiecesWorn(BaseGame game, LiveEventDef race) => RaceRow.Of(race).Outfits.Count(outfit => IsWorn(game, outfit));

    internal static IEnumerable<RacePerkDef> Active(BaseGame game, LiveEventDef race) => (race.racePerkDefs ?? []).Take(PiecesWorn(game, race));

    /// <summary>What the active perks of a kind come to, for a gardener of that category.</summary>
    internal static int Amount(BaseGame game, LiveEventDef race, RacePerkType kind, StaffCategory category = StaffCategory.None) =>
        Active(game, race).Where(p => p.racePerkType == kind && (p.category == StaffCategory.None || p.category == category)).Sum(RacePerkDefExt.Amount);
}
