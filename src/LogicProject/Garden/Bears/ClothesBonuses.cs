using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Bonuses from the clothes of the player's two bears: for one kind of gardener, for one gardener, or for themselves. "Primary" speed
/// counts with empty hands, "secondary" speed while carrying.
/// </summary>
internal static class ClothesBonuses
{
    internal static double GoodTipChance(BaseGame game, Gardener gardener) => gardener.GoodTipChance
        + WornEffects.Sum(game, SpecType.WorkerTypeGoodTipChance, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerGoodTipChance, gardener.Id);

    internal static double PerfectTipChance(BaseGame game, Gardener gardener) =>
        gardener.PerfectTipChance + WornEffects.Sum(game, SpecType.WorkerTypePerfectTipChance, gardener.Category);

    /// <summary>Chance that a gardener's harvest takes no time, thanks to the clothes of the player's bears.</summary>
    internal static double InstantChance(BaseGame game, Gardener gardener) =>
        Math.Min(1, WornEffects.Sum(game, SpecType.WorkerTypeInstantChance, gardener.Category));

    /// <summary>The bonuses that are added to a gardener's speed: from clothes and, in an event's garden, from its cards.</summary>
    internal static double Speed(BaseGame game, Gardener gardener, bool isCarrying) => Events.EventCards.Speed(game, isCarrying)
        + (isCarrying
        ? WornEffects.Sum(game, SpecType.WorkerTypeSecondaryMvSpd, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerSecondaryMvSpd, gardener.Id)
        : WornEffects.Sum(game, SpecType.WorkerTypePrimaryMvSpd, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerPrimaryMvSpd, gardener.Id));

    /// <summary>
    /// The bonuses that are added to the speed of the player's own bears. The second bear, the partner, also gets a bonus for the player's
    /// heart level.
    /// </summary>
    internal static double SpeedOfAvatar(GardenGame game, Unit unit) =>
        (unit.unitState is UnitStateCarryHoney
            ? OfAvatars(game, SpecType.AvatarSecondaryMvSpd, SpecType.AvatarSecondaryMvSpdByChap)
            : OfAvatars(game, SpecType.AvatarPrimaryMvSpd, SpecType.AvatarPrimaryMvSpdByChap))
        + (unit.templateId == game.avatarManager.partner?.templateId ? HeartPerks.Of(game, SpecType.Perk_PartnersMvSpdMul) - 1 : 0);

    /// <summary>The factor for the honey that one of the player's bears takes on a trip: 1, or with some luck 2 or 3.</summary>
    internal static double HoneyFactor(GardenGame game)
    {
        if (game.IsLucky(WornEffects.Sum(game, SpecType.AvatarPerfectTipChance)))
            return 3;
        return game.IsLucky(OfAvatars(game, SpecType.AvatarGoodTipChance, SpecType.AvatarGoodTipChanceByChap)) ? 2 : 1;
    }

    /// <summary>
    /// Returns true with the given probability. If the probability is 0, draws no random number, so that bonuses which the player lacks
    /// don't change other random results.
    /// </summary>
    internal static bool IsLucky(this BaseGame game, double chance) => chance > 0 && game.rng.Range(0f, 1f) < chance;

    private static double OfAvatars(GardenGame game, SpecType kind, SpecType byChapter) =>
        WornEffects.Sum(game, kind) + game.GetOutfitStats(byChapter, null, game.gardenLvl % Math.Max(1, ChapterTemplate.ChapterCount()))
            .Standard();
}
