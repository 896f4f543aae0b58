namespace Tolvane.Merrowdale.Yards;

/// <summary>The places of the yard: their progress, and the price of their next step.</summary>
internal static class Places
{
    private const int Offered = 3;

    internal static IEnumerable<DecorSlotTemplate> Of(YardGame game) =>
        (YardTemplate.GetById(game.yardTemplateId)?.decorSlotIds ?? []).Select(DecorSlotTemplate.GetById).OfType<DecorSlotTemplate>();

    /// <summary>Whether all steps of a place are paid for, and their looks chosen.</summary>
    internal static bool IsDone(YardGame game, DecorSlotTemplate place) =>
        game.decorSlotsManager.GetDecorSlotById(place.templateId) is { } slot && slot.curTier == place.tiers.Count - 1
            && slot.choosenTier == slot.curTier;

    internal static bool IsAnyBuilt(YardGame game) =>
        Dearness(game) > 1 || Of(game).Any(place => game.decorSlotsManager.GetDecorSlotById(place.templateId) is { curTier: >= 0 });

    /// <summary>A place whose last step was paid for, but has no look yet.</summary>
    internal static DecorSlot? Unchosen(YardGame game) =>
        Of(game).Select(place => game.decorSlotsManager.GetDecorSlotById(place.templateId))
            .FirstOrDefault(static slot => slot != null && slot.choosenTier < slot.curTier);

    /// <summary>The factor for prices. It grows with each yard, since the player has more honey by then.</summary>
    private static int Dearness(YardGame game) => Math.Max(1, 2 * game.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0));

    /// <summary>The cheapest steps, but only a few: too many would be confusing.</summary>
    internal static LootChoice[] Next(YardGame game) =>
    [
        .. Of(game).Select(place => (Place: place, Tier: game.decorSlotsManager.GetOrAddDecorSlotById(place.templateId).curTier + 1))
            .Where(static s => s.Tier < s.Place.tiers.Count)
            .OrderBy(static s => s.Place.prices[s.Tier]).Take(Offered)
            .Select(s => new LootChoice(LootChest.ChestUpgradeDecorSlot(s.Place.templateId, s.Tier),
                new LootChest(SpecType.Honey, new IdleNum(s.Place.prices[s.Tier] * Dearness(game))))),
    ];
}
