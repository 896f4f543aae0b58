using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Season;

/// <summary>The pass of the season: points open steps, each with a prize for everybody and one for whoever has the pass.</summary>
internal static class SeasonPass
{
    /// <summary>Whoever is still busy with the first garden is left in peace.</summary>
    private const int FromGarden = 1;
    private const string LeftSeason = "LeftSeason";

    /// <summary>Paid, but not shown yet.</summary>
    private static readonly PerGame<List<LootChest>?> leftBehind = new(null);

    internal static bool IsKnown(BaseGame game) => GardenProgress.GardensFinished(game) >= FromGarden;

    /// <summary>The season that the player is in.</summary>
    internal static BattlePassDef? Running(BaseGame game) => BattlePassDef.GetActive() is { } season && season.id == game.battlePassManager.battlePassId ? season : null;

    /// <summary>
    /// Takes the player into a new season. What they had reached in the last one and never taken, they get now. Somebody who comes
    /// back to it, because the computer's date was wrong, finds it as it was left.
    /// </summary>
    internal static void Follow(GardenGame game)
    {
        BattlePassManager pass = game.battlePassManager;
        if (!IsKnown(game) || BattlePassDef.GetActive() is not { } season || season.id == pass.battlePassId)
            return;
        if (BattlePassDef.GetById(pass.battlePassId) is { } last)
        {
            foreach (LootResult prize in Take(game, last, last.rewardTiers.Length - 1, isPremium: false).Concat(Take(game, last, last.rewardTiers.Length - 1, isPremium: true)))
                Remember(game, prize.original);
        }
        Perk left = game.metaPerksManager.GetOrAddPerk(LeftSeason);
        bool wasHere = left.GetVar("Id", "") == season.id;
        int Kept(string name, int otherwise) => wasHere ? (int)left.GetVar(name, (double)otherwise) : otherwise;
        (int points, int free, int premium, int lvl, bool elite) = (Kept("Points", 0), Kept("Free", -1), Kept("Premium", -1), Kept("Lvl", BattlePassManager.PREMIUM_LVL_FREE), Kept("Elite", 0) > 0);
        left.SetVar("Id", pass.battlePassId ?? "");
        foreach ((string name, int value) in new[] { ("Points", pass.battlePassPoints), ("Free", pass.freeClaimed), ("Premium", pass.premClaimed), ("Lvl", pass.premiumLvl), ("Elite", pass.isEliteClaimed ? 1 : 0) })
            left.SetVar(name, (double)value);
        (pass.battlePassId, pass.battlePassPoints, pass.freeClaimed, pass.premClaimed) = (season.id, points, free, premium);
        (pass.premiumLvl, pass.isEliteClaimed, pass.wasEventOpened) = (lvl, elite, wasHere);
        if (wasHere)
            return;
        pass.taskGeneratedAt = 0;
        game.BattlePassClearTask();
    }

    /// <summary>Shows what the last season had still in store, as soon as the player looks.</summary>
    internal static void ShowLeftBehind(GardenLogicContext context)
    {
        if (leftBehind[context.Game] is not { } prizes || context.View is not { } view || !Panel.IsFreeToOpen)
            return;
        UIChestOpeningViewExt.Present(context.Game, view, [.. prizes], CommonUtil.LString("Season/LeftBehind"));
        leftBehind[context.Game] = null;
    }

    private static void Remember(GardenGame game, LootChest prize)
    {
        List<LootChest> prizes = leftBehind[game] ??= [];
        if (prizes.Find(other => other.specType == prize.specType && other.dropType == prize.dropType) is { } same)
            same.dropCount += prize.dropCount;
        else
            prizes.Add(new LootChest(prize));
    }

    /// <summary>The highest step that the player's points reach.</summary>
    internal static int Reached(BattlePassManager pass, BattlePassDef season) => season.GetRewardIndexByPoints(pass.battlePassPoints);

    internal static bool HasPass(BattlePassManager pass) => pass.premiumLvl > BattlePassManager.PREMIUM_LVL_FREE;

    internal static int Taken(BattlePassManager pass, bool isPremium) => isPremium ? pass.premClaimed : pass.freeClaimed;

    internal static bool CanTake(BattlePassManager pass, BattlePassDef season, int step, bool isPremium) =>
        step > Taken(pass, isPremium) && step <= Reached(pass, season) && (!isPremium || HasPass(pass));

    internal static bool IsAnythingToTake(BaseGame game, BattlePassDef season)
    {
        BattlePassManager pass = game.battlePassManager;
        int reached = Reached(pass, season);
        return CanTake(pass, season, reached, isPremium: false) || CanTake(pass, season, reached, isPremium: true) || pass.tasks.Exists(SeasonTasks.IsDone);
    }

    /// <summary>Hands over the prizes of all steps up to this one that are still there.</summary>
    internal static List<LootResult> Take(GardenGame game, BattlePassDef season, int upTo, bool isPremium)
    {
        BattlePassManager pass = game.battlePassManager;
        var got = new List<LootResult>();
        for (int step = Taken(pass, isPremium) + 1; step <= upTo && CanTake(pass, season, step, isPremium); step++)
        {
            BattlePassRewardTier tier = season.rewardTiers[step];
            if (isPremium)
                pass.premClaimed = step;
            else
                pass.freeClaimed = step;
            if ((isPremium ? tier.premItem : tier.freeItem) is not { } prize)
                continue;
            game.GrantLoot(prize, isPremium ? AnalyticsSource.BattlePass_PremTier : AnalyticsSource.BattlePass_FreeTier, season.id);
            got.Add(new LootResult(prize, [prize]));
        }
        return got;
    }

    /// <summary>The pass itself, or the one with company, which brings its presents at once.</summary>
    internal static void Grant(GardenGame game, int level)
    {
        BattlePassManager pass = game.battlePassManager;
        pass.premiumLvl = Math.Max(pass.premiumLvl, level);
        if (level < BattlePassManager.PREMIUM_LVL_ELITE || pass.isEliteClaimed)
            return;
        pass.isEliteClaimed = true;
        foreach (LootChest present in BattlePassDef.GetById(pass.battlePassId)?.elitePassBonus ?? [])
            game.GrantLoot(present, AnalyticsSource.BattlePass_PremTier, pass.battlePassId!);
    }

    /// <summary>The gardener who works for nothing as long as the season lasts.</summary>
    internal static string? Company(BaseGame game) => game.battlePassManager.isEliteClaimed ? Running(game)?.GetBattlePassEliteGuest() : null;
}
