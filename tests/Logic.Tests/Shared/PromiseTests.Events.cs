/*
 * Each method that returns a pair prepares one promise and gives back an action and the change
 * that it must cause. Promised_rewards_are_granted_exactly_once runs the action twice and compares
 * the player's belongings with that change. The expected amounts are read during preparation,
 * before the action can alter them. BeginSeason and BeginSchool set up what several promises need.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Season;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests;

/// <summary>Prepares rewards of the season, the school and the daily challenge for these tests.</summary>
public sealed partial class PromiseTests
{
    private BattlePassDef BeginSeason()
    {
        BattlePassDef season = BattlePassDef.GetActive()!;
        Game.battlePassManager.battlePassId = season.id;
        return season;
    }

    /// <summary>
    /// The task needs a single login, so the first call completes it. The second call finds it done
    /// and must give no points.
    /// </summary>
    private (Action, (string, double)[]) SeasonTask()
    {
        BeginSeason();
        Game.BattlePassAddTask(new BPTask
        {
            taskType = BPTaskType.Login,
            target = 1,
            count = 1,
            rewards = [LootChest.ChestBattlePassPts(15)]
        });
        return (() => run.Ai.GetAISubController<BattlePassGardenAISubController>()!.CompleteTask(BPTaskType.Login), [(Points, 15)]);
    }

    /// <summary>Prepares a season guest whose tea break is over, so that the reward is due.</summary>
    private (Action, (string, double)[]) SeasonVisitor()
    {
        BeginSeason();
        // The first call comes before the timer is replaced by one that has run out. The second
        // lets the guest notice this, and only then can the invitation be rewarded.
        SeasonGuest.Follow(run.Ai.context);
        Game.avatarManager.invBPGuestUntil = IdleTimer.Create(ServerTime.Unix - 1, 1);
        SeasonGuest.Follow(run.Ai.context);
        return (() => SeasonGuest.Invite(run.Ai.context), [(Points, SeasonGuest.Points)]);
    }

    /// <summary>
    /// Prepares a season pass with one free reward to claim. The action also claims a step that isn't reached yet and a reward of the paid
    /// pass, which the player doesn't have: neither grants anything.
    /// </summary>
    private (Action, (string, double)[]) Pass()
    {
        // Points are one short of tier 4, so tier 3 is the highest one reached. Two free tiers
        // count as claimed, which leaves tier 3 as the only one due.
        const int reached = 3;
        BattlePassDef season = BeginSeason();
        BattlePassManager pass = Game.battlePassManager;
        (pass.battlePassPoints, pass.freeClaimed) = (season.rewardTiers[reached + 1].req - 1, reached - 1);
        BattlePassGardenAISubController counter = run.Ai.GetAISubController<BattlePassGardenAISubController>()!;
        return (() =>
        {
            counter.ClaimTierRewards(reached + 1, false);
            counter.ClaimTierRewards(reached, false);
            counter.ClaimTierRewards(reached, true);
        }, Of([season.rewardTiers[reached].freeItem!]));
    }

    private (Action, (string, double)[]) Step()
    {
        BattlePassDef season = BeginSeason();
        // Enough for three tiers, so a second purchase would not fail for lack of gems and would
        // show up in the result.
        Game.GrantLoot(new LootChest(season.tierUnlockCost!) { dropCount = season.tierUnlockCost!.dropCount * 3 }, AnalyticsSource.Cheat);
        // Fixed before the action runs. The second request therefore asks for a tier that is
        // already reached, not for the one after it.
        int next = SeasonPass.Reached(Game.battlePassManager, season) + 1;
        return (() => run.Ai.GetAISubController<BattlePassGardenAISubController>()!.UnlockTierWithGems(next),
            [
                (season.tierUnlockCost.specType.ToString(), -season.tierUnlockCost.dropCount.Standard()),
                (Points, season.rewardTiers[next].req - Game.battlePassManager.battlePassPoints)
            ]);
    }

    private (Action, (string, double)[]) SchoolWish()
    {
        BeginSchool();
        MergeOrder order = Houses.mergeEventManager.orders.orders[0];
        // Puts everything that the order asks for on the board, each item on a free place of its
        // own, so that the order can be completed.
        foreach (string item in order.itemIds)
            MergeTable.Put(Houses, new MergeSpawnContextBoard(Houses.mergeEventManager.board.FindClosestVacantLoc(Houses, default)), item);
        return (() => OrderRules.Complete(Houses, order.orderId), Of(order.rewards!));
    }

    private (Action, (string, double)[]) SchoolPiece()
    {
        BeginSchool();
        string piece = SchoolShop.Pieces(SchoolShop.Room(Houses))[0].key;
        LootChest price = HouseDecorTemplate.GetById(piece)!.cost!;
        // Three times the price, so that only the rule against buying a piece again can stop the
        // second purchase, not an empty purse.
        Houses.GrantLoot(new LootChest(price) { dropCount = price.dropCount * 3 }, AnalyticsSource.Cheat);
        return (() => SchoolShop.Buy(Houses, piece),
            [
                (price.specType.ToString(), -price.dropCount.Standard()), (Furniture, 1),
                (nameof(SpecType.Heart), Houses.GetHouseDecorUnlockHearts(piece))
            ]);
    }

    /// <summary>
    /// The order matters: the reset comes first, or it would clear the new board. The orders are
    /// filled last, and the callers read them only after that.
    /// </summary>
    private void BeginSchool()
    {
        Houses.mergeEventManager.ResetToNewEvent("Test");
        MergeTable.LayOut(Houses);
        OrderRules.Fill(Houses);
    }

    private (Action, (string, double)[]) SchoolPresent()
    {
        BeginSchool();
        string purse = MergeTable.Id("ManyCoins");
        // The action keeps this very item, so the second claim is for one that was already taken
        // from the board.
        MergeItem item = MergeTable.Put(Houses,
            new MergeSpawnContextBoard(Houses.mergeEventManager.board.FindClosestVacantLoc(Houses, default)), purse);
        return (() => MergeItemActions.Claim(Houses, item), Of([((MBLootItemTemplate)MBItemTemplate.GetById(purse)!).drop!]));
    }

    private (Action, (string, double)[]) Verdict()
    {
        const float liked = 0.8f;
        // Needs a challenge and an active event on the day at which the clock stands. The same
        // rating goes into the verdict and into Ratings.Reward, so both speak of the same amount.
        HouseChallengeDef task = Challenges.Today!;
        var verdict = new ChallengeHouseResult
        {
            eventId = HouseChallengeEventDef.GetCurActive()!.id,
            challengeHouseId = task.GetChallengeHouseId(),
            normalizedRating = liked
        };
        return (() => ChallengeHouseAISubControllerExt.Reward(Houses, verdict), Of(Ratings.Reward(task, liked)));
    }
}
