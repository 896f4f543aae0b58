namespace Tolvane.Merrowdale.Yards;

/// <summary>The places of the yard, which are built in steps: their progress, and the price of the next step.</summary>
internal static class Places
{
    private const int Offered = 3;

    internal static IEnumerable<DecorSlotTemplate> Of(YardGame game) =>
        (YardTemplate.GetById(game.yardTemplateId)?.decorSlotIds ?? []).Select(DecorSlotTemplate.GetById).OfType<DecorSlotTemplate>();

    /// <summary>Whether all steps of a place are paid for, and the player has chosen a look for the last one.</summary>
    internal static bool IsDone(YardGame game, DecorSlotTemplate place) =>
        game.decorSlotsManager.GetDecorSlotById(place.templateId) is { } slot && slot.curTier == place.tiers.Count - 1
            && slot.choosenTier == slot.curTier;

    internal static bool IsAnyBuilt(YardGame game) =>
        Dearness(game) > 1 || Of(game).Any(place => game.decorSlotsManager.GetDecorSlotById(place.templateId) is { curTier: >= 0 });

    /// <summary>A place with a paid step for which the player hasn't chosen a look yet; null if there is none.</summary>
    internal static DecorSlot? Unchosen(YardGame game) =>
        Of(game).Select(place => game.decorSlotsManager.GetDecorSlotById(place.templateId))
            .FirstOrDefault(static slot => slot != null && slot.choosenTier < slot.curTier);

    /// <summary>Factor for all prices in the yard. It grows with each yard, because the player earns more honey by then.</summary>
    private static int Dearness(YardGame game) => Math.Max(1, 2 * game.playerStatsManager.GetPlayerStat(PlayerStat.YardMainChapter, 0));

    /// <summary>
    /// The steps that the player can buy next: the cheapest ones, and only a few, because many offers would be confusing.
    /// </summary>
    internal static LootChoice[] Next(YardGame game) =>
    [
        .. Of(game).Select(place => (Place: place, Tier: game.decorSlotsManager.GetOrAddDecorSlotById(place.templateId).curTier + 1))
            .Where(static s => s.Tier < s.Place.tiers.Count)
            .OrderBy(static s => s.Place.prices[s.Tier]).Take(Offered)
            .Select(s => new LootChoice(LootChest.ChestUpgradeDecorSlot(s.Place.templateId, s.Tier),
                new LootChest(SpecType.Honey, new IdleNum(s.Place.prices[s.Tier] * Dearness(game))))),
    ];
}
