using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Season;

/// <summary>
/// The season pass. Points unlock its tiers, each with a free reward and another one for players who have bought the pass.
/// </summary>
internal static class SeasonPass
{
    /// <summary>
    /// Number of gardens that the player must finish before the pass is unlocked, so that new players first concentrate on the garden.
    /// </summary>
    private const int FromGarden = 1;

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    /// <summary>The current season, if the player takes part in it; otherwise null.</summary>
    internal static BattlePassDef? Running(BaseGame game) =>
        BattlePassDef.GetActive() is { } season && season.id == game.battlePassManager.battlePassId ? season : null;

    /// <summary>
    /// Called at the end of a season: returns all rewards that the player has reached but not taken. Completed tasks are claimed first,
    /// since their points count.
    /// </summary>
    internal static LootChest[] TakeAll(GardenGame game)
    {
        BattlePassManager pass = game.battlePassManager;
        if (BattlePassDef.GetById(pass.battlePassId) is not { } season)
            return [];
        SeasonTasks.ClaimDone(game);
        int last = season.rewardTiers.Length - 1;
        return [.. Unpack(game, season, last, isPremium: false), .. Unpack(game, season, last, isPremium: true)];
    }

    /// <summary>The index of the highest tier that the player has reached.</summary>
    internal static int Reached(BattlePassManager pass, BattlePassDef season) =>
        season.GetRewardIndexByPoints(pass.GetBattlePassPoints(isCheckSeasonActive: false));

    /// <summary>
    /// The points that the player has collected for the next tier, and how many it takes. Once all tiers are reached, those of the last.
    /// </summary>
    internal static (int Have, int Need) Progress(BattlePassDef season, int points)
    {
        int next = Math.Min(season.GetRewardIndexByPoints(points) + 1, season.rewardTiers.Length - 1);
        int from = season.rewardTiers[next - 1].req, need = season.rewardTiers[next].req - from;
        return (Math.Min(points - from, need), need);
    }

    /// <summary>
    /// The price for skipping a tier, and the points that the player gets for it: as many as the whole tier takes, so that those already
    /// collected count for the next one. For the last tier the player gets and pays only the missing ones, since more would have no use.
    /// </summary>
    internal static (LootChest? Price, int Points) Skip(BattlePassDef season, int points)
    {
        int need = Progress(season, points).Need, skipped = Math.Min(need, season.rewardTiers[^1].req - points);
        return (season.tierUnlockCost is { } price && skipped < need
            ? new LootChest(price) { dropCount = new IdleNum(Math.Ceiling(price.dropCount.Standard() * skipped / need)) }
            : season.tierUnlockCost, skipped);
    }

    internal static bool HasPass(BattlePassManager pass) =>
        pass.GetPremiumLvl(isCheckSeasonActive: false) > BattlePassManager.PREMIUM_LVL_FREE;

    internal static int Taken(BattlePassManager pass, bool isPremium) =>
        isPremium ? pass.GetPremClaimed(isCheckSeasonActive: false) : pass.GetFreeClaimed(isCheckSeasonActive: false);

    internal static bool CanTake(BattlePassManager pass, BattlePassDef season, int step, bool isPremium) =>
        step > Taken(pass, isPremium) && step <= Reached(pass, season) && (!isPremium || HasPass(pass));

    internal static bool IsAnythingToTake(BaseGame game, BattlePassDef season)
    {
        BattlePassManager pass = game.battlePassManager;
        int reached = Reached(pass, season);
        return CanTake(pass, season, reached, isPremium: false) || CanTake(pass, season, reached, isPremium: true)
            || reached + 1 < season.rewardTiers.Length && pass.tasks.Exists(SeasonTasks.IsDone);
    }

    /// <summary>
    /// Grants the rewards up to this tier that the player has not taken yet: either the free ones or, with <paramref name="isPremium"/>,
    /// those of the bought pass.
    /// </summary>
    internal static List<LootResult> Take(GardenGame game, BattlePassDef season, int upTo, bool isPremium)
    {
        var got = new List<LootResult>();
        foreach (LootChest prize in Unpack(game, season, upTo, isPremium))
        {
            game.GrantLoot(prize, isPremium ? AnalyticsSource.BattlePass_PremTier : AnalyticsSource.BattlePass_FreeTier, season.id);
            got.Add(new LootResult(prize, [prize]));
        }
        return got;
    }

    private static List<LootChest> Unpack(GardenGame game, BattlePassDef season, int upTo, bool isPremium)
    {
        BattlePassManager pass = game.battlePassManager;
        List<LootChest> prizes = [];
        for (int step = Taken(pass, isPremium) + 1; step <= upTo && CanTake(pass, season, step, isPremium); step++)
        {
            if (isPremium)
                pass.premClaimed = step;
            else
                pass.freeClaimed = step;
            if ((isPremium ? season.rewardTiers[step].premItem : season.rewardTiers[step].freeItem) is { } prize)
                prizes.Add(prize);
        }
        return prizes;
    }

    /// <summary>
    /// Activates a bought pass. A second plain pass upgrades the first one to the elite pass. That also brings bonus rewards, which are
    /// granted only once.
    /// </summary>
    internal static void Grant(GardenGame game, int level)
    {
        BattlePassManager pass = game.battlePassManager;
        if (HasPass(pass))
            level = BattlePassManager.PREMIUM_LVL_ELITE;
        pass.premiumLvl = Math.Max(pass.premiumLvl, level);
        if (level < BattlePassManager.PREMIUM_LVL_ELITE || pass.isEliteClaimed)
            return;
        pass.isEliteClaimed = true;
        foreach (LootChest present in BattlePassDef.GetById(pass.battlePassId)?.elitePassBonus ?? [])
            game.GrantLoot(present, AnalyticsSource.BattlePass_PremTier, pass.battlePassId!);
    }
}
