using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// What the player's two bears wear rubs off on others: on one kind of gardener, on one gardener, and on themselves. The first
/// speed is for empty hands, the second for full ones.
/// </summary>
internal static class Dressed
{
    internal static double GoodTipChance(BaseGame game, Gardener gardener) => gardener.GoodTipChance
        + WornEffects.Sum(game, SpecType.WorkerTypeGoodTipChance, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerGoodTipChance, gardener.Id);

    internal static double PerfectTipChance(BaseGame game, Gardener gardener) =>
        gardener.PerfectTipChance + WornEffects.Sum(game, SpecType.WorkerTypePerfectTipChance, gardener.Category);

    /// <summary>How often a crop falls into the basket by itself.</summary>
    internal static double InstantChance(BaseGame game, Gardener gardener) =>
        Math.Min(1, WornEffects.Sum(game, SpecType.WorkerTypeInstantChance, gardener.Category));

    /// <summary>On an event's ship some hands help all others along.</summary>
    internal static double Speed(BaseGame game, Gardener gardener, bool isCarrying) => Events.EventCards.Speed(game, isCarrying)
        + (isCarrying
        ? WornEffects.Sum(game, SpecType.WorkerTypeSecondaryMvSpd, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerSecondaryMvSpd, gardener.Id)
        : WornEffects.Sum(game, SpecType.WorkerTypePrimaryMvSpd, gardener.Category)
        + WornEffects.Sum(game, SpecType.GardenerPrimaryMvSpd, gardener.Id));

    /// <summary>The player's own bears; hearts make the partner quicker.</summary>
    internal static double SpeedOfAvatar(GardenGame game, Unit unit) =>
        (unit.unitState is UnitStateCarryHoney
            ? OfAvatars(game, SpecType.AvatarSecondaryMvSpd, SpecType.AvatarSecondaryMvSpdByChap)
            : OfAvatars(game, SpecType.AvatarPrimaryMvSpd, SpecType.AvatarPrimaryMvSpdByChap))
        + (unit.templateId == game.avatarManager.partner?.templateId ? HeartPerks.Of(game, SpecType.Perk_PartnersMvSpdMul) - 1 : 0);

    /// <summary>How much honey one of them carries at once.</summary>
    internal static double HoneyFactor(GardenGame game)
    {
        if (game.IsLucky(WornEffects.Sum(game, SpecType.AvatarPerfectTipChance)))
            return 3;
        return game.IsLucky(OfAvatars(game, SpecType.AvatarGoodTipChance, SpecType.AvatarGoodTipChanceByChap)) ? 2 : 1;
    }

    /// <summary>Asks chance only where there is one, so that everything else falls as it would have.</summary>
    internal static bool IsLucky(this BaseGame game, double chance) => chance > 0 && game.rng.Range(0f, 1f) < chance;

    private static double OfAvatars(GardenGame game, SpecType kind, SpecType byChapter) =>
        WornEffects.Sum(game, kind) + game.GetOutfitStats(byChapter, null, game.gardenLvl % Math.Max(1, ChapterTemplate.ChapterCount()))
            .Standard();
}
