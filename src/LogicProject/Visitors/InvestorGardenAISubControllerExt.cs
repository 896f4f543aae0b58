/*
 * Runs the visits of the investor and of the two boost sellers, from arrival to payment or
 * departure. Each update first counts down the visits in progress and then, if nobody is there and
 * the waiting time is over, lets the next visitor in. An instance id of -1 in the feature means
 * that the visitor is absent, and the claim methods rely on it. Claims go through Payment.Pay, and
 * rewards, statistics and farewells happen only in its callback, when no error came back.
 */
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Visitors who stay for a minute: Aunt Truffle, who gives gold, and Wendel and Skipper, who sell boosts.</summary>
public static class InvestorGardenAISubControllerExt
{
    /// <summary>
    /// Claim states as the panels send them with their events. Changing a number here means
    /// changing it there too.
    /// </summary>
    private const int Free = 0, WithTea = 1, WithGems = 2;
    /// <summary>
    /// Numbers of finished quests from which the visitors come, and of ignored visits after which
    /// the wait doubles. One finished garden also unlocks the visitors, whatever the quest count.
    /// </summary>
    private const int InvestorFromQuest = 7, BoostsFromQuest = 12, PatienceWithNobody = 3;
    private const int Farewells = 4;
    private const float LeaveSec = 2.4f;
    /// <summary>
    /// Lower limit for the first wait. If EverySec were 300, a player who was away for 100 seconds
    /// would wait 200, and one who was away for 1000 would still wait 20.
    /// </summary>
    internal const double SoonSec = 20;
    /// <summary>
    /// Limit in seconds that is passed on when a boost is extended, and the factor of the gem
    /// present over the tea present. The panel doubles its trunk amount by the same factor.
    /// </summary>
    private const double LongestBoostSec = 1800, TrunkFactor = 2;

    /// <summary>
    /// Key of a flag in the save: whether the last visitor with a boost was Wendel, and not Skipper. Saving it makes them take turns even
    /// if the player only plays for a few minutes at a time.
    /// </summary>
    private const string LastSeenWendel = "LastSeenWendel";

    /// <summary>
    /// Shared by both boost visitors, so only one wait runs at a time. It starts at 60 seconds and
    /// is kept per game, not in the feature.
    /// </summary>
    private static readonly PerGame<double> secTillBoostVisitor = new(60);

    /// <summary>
    /// Sets the time until Aunt Truffle's first visit. It is short if the player was away for long, but restarting the game doesn't make it
    /// shorter.
    /// </summary>
    public static void Initialize(InvestorGardenAISubController feature, GardenLogicContext context) =>
        feature.secTillInvestor = (float)Math.Max(SoonSec, BoostRow.All["Investor"].EverySec - TimeAway.SecSinceSeen(context.Game));

    public static void OnUpdateFourFPS(InvestorGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        UpdateInvestor(feature, context, deltaTime);
        UpdateBoosts(feature, context, deltaTime);
    }

    public static LootChest? GetOrGenInvestorReward(this InvestorGardenAISubController feature)
    {
        GardenLogicContext context = feature.Garden;
        // Also returns null when the investor is there but her state has been replaced, as
        // TakeLeave does.
        if (context.Game.GetUnit(feature.investorInstanceId)?.unitState is not UnitStateInvestorReward visit)
            return null;
        // Calculate the reward only once per visit, so that it stays the same when the player opens the panel again.
        return visit.cachedReward ??= LootChest.ChestGold(IdleNumUtil.RoundBelow1K(
            LootRouter.GoldFor(context.Game, Rules.InvestorFreeSec * HeartPerks.Of(context.Game, SpecType.Perk_InvestorCoinMul))));
    }

    /// <summary>
    /// Takes the free amount from the cached reward of this visit, so the sum paid out is based on
    /// the one the panel got. Any claimState other than 1 or 2 counts as the free present, with no
    /// price and a factor of 1.
    /// </summary>
    public static void ClaimInvestorReward(this InvestorGardenAISubController feature, int claimState,
        Action<string?, LootChest?>? doneCallback)
    {
        GardenLogicContext context = feature.Garden;
        if (feature.GetOrGenInvestorReward() is not { } small)
        {
            doneCallback?.Invoke("Error/NobodyThere", null);
            return;
        }
        BoostRow purse = BoostRow.All["Investor"];
        (LootChest? price, double factor) = claimState switch
        {
            WithTea => (TeaBreak.Price("Investor"), purse.Value / Rules.InvestorFreeSec),
            WithGems => (LootChest.ChestGems(purse.GemCost), TrunkFactor * purse.Value / Rules.InvestorFreeSec),
            _ => ((LootChest?)null, 1),
        };
        Payment.Pay(context, price, AnalyticsSource.Investor_Payout, "", error =>
        {
            // The visit may have ended while the payment was running, so the id is checked again.
            // TakeLeave needs the unit to exist.
            if (error != null || feature.investorInstanceId < 0)
            {
                doneCallback?.Invoke(error ?? "Error/NobodyThere", null);
                return;
            }
            // With a cached amount of 500 and a factor of 10, this grants 5000 gold. Gems from
            // LookAtTheBottom are granted separately and aren't part of the reward that the
            // callback receives.
            LootChest reward = LootChest.ChestGold(small.dropCount * factor);
            context.Game.GrantLoot(reward, AnalyticsSource.Investor_Payout);
            LookAtTheBottom(context);
            context.Game.ModifyPlayerStatInt(PlayerStat.InvestorUsed, 1);
            TakeLeave(feature, context);
            doneCallback?.Invoke(null, reward);
        });
    }

    /// <summary>With some probability, adds gems to Aunt Truffle's present, whichever present the player has chosen.</summary>
    private static void LookAtTheBottom(GardenLogicContext context)
    {
        if (!context.Game.IsLucky(HeartPerks.Of(context.Game, SpecType.Perk_InvestorGemChance)))
            return;
        context.Game.GrantLoot(LootChest.ChestGems(Rules.InvestorGems), AnalyticsSource.Investor_Payout);
        if (context.View != null)
            Panel.Say("Investor/Gems", Rules.InvestorGems);
    }

    /// <summary>
    /// Ends Aunt Truffle's visit. She stays until the player has read her last line, but the player can't get another present.
    /// </summary>
    private static void TakeLeave(InvestorGardenAISubController feature, GardenLogicContext context)
    {
        Unit aunt = context.Game.GetUnit(feature.investorInstanceId)!;
        if (context.View != null)
        {
            // Without a view nobody could read the line, so this whole branch is skipped and
            // DismissInvestor sends her away at once.
            BearTalk.SayGoodbye(context, aunt, $"Investor/Bye{context.Game.rng.Range(0, Farewells)}");
            aunt.SetUnitState(null);
            // Must be cleared before DismissInvestor runs below. Otherwise Visit.End would send
            // her away immediately instead of after LeaveSec.
            feature.investorInstanceId = -1;
            context.View.CallLater(() => Arrivals.SendAway(context, aunt), LeaveSec);
        }
        // After a goodbye the id is already -1, and what remains for this call is to restart the
        // waiting time.
        feature.DismissInvestor();
    }

    public static void DismissInvestor(this InvestorGardenAISubController feature)
    {
        Visit.End(feature.Garden, ref feature.investorInstanceId);
        // The wait counts from her departure, not from her arrival.
        feature.secTillInvestor = (float)BoostRow.All["Investor"].EverySec;
    }

    public static void ClaimMvSpdBoost(this InvestorGardenAISubController feature, int claimState, Action<string?>? doneCallback) =>
        ClaimBoost(feature.Garden, Boosts.MvSpd, PlayerStat.AdMvSpdUsed, claimState, doneCallback, () =>
        {
            // A purchase ends the series of ignored visits, so the wait is no longer doubled
            // because of this visitor.
            feature.mvSpdNoUseCount = 0;
            Visit.End(feature.Garden, ref feature.mvSpdUnitInstanceId);
        });

    public static void ClaimHarvestSpdBoost(this InvestorGardenAISubController feature, int claimState, Action<string?>? doneCallback) =>
        ClaimBoost(feature.Garden, Boosts.HarvestSpd, PlayerStat.AdHarvestSpdUsed, claimState, doneCallback, () =>
        {
            feature.harvestSpdNoUseCount = 0;
            Visit.End(feature.Garden, ref feature.harvestSpdUnitInstanceId);
        });

    /// <summary>
    /// Gems are charged only for claim state 2; any other value costs a tea break. On an error the
    /// boost, the statistic and the visitor stay as they are, and done receives the error. On
    /// success onPaid ends the visit before done is called.
    /// </summary>
    private static void ClaimBoost(GardenLogicContext context, string boost, PlayerStat used, int claimState, Action<string?>? done,
        Action onPaid) =>
        Payment.Pay(context, claimState == WithGems ? LootChest.ChestGems(BoostRow.All[boost].GemCost) : TeaBreak.Price(boost),
            AnalyticsSource.Investor_GemClaim, boost, error =>
        {
            if (error == null)
            {
                Boosts.Extend(context.Game, boost, BoostRow.All[boost].DurationSec, LongestBoostSec);
                // Income worked out before the boost must not be used any longer.
                GardenIncome.Of(context.Game).Invalidate();
                context.Game.ModifyPlayerStatInt(used, 1);
                onPaid();
            }
            done?.Invoke(error);
        });

    private static void UpdateInvestor(InvestorGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        if (feature.investorInstanceId >= 0)
        {
            // IsOver also subtracts deltaTime, so it must be called only once per update. It
            // returns true as well when the unit or its state is gone, which cleans up a stale id.
            if (Visit.IsOver(context, feature.investorInstanceId, deltaTime))
                feature.DismissInvestor();
            return;
        }
        bool isKnown = GardenProgress.QuestsDone(context.Game) >= InvestorFromQuest || GardenProgress.GardensFinished(context.Game) > 0;
        // The order matters: the time runs only once she is known. If there is no room when it
        // reaches zero, it stays at or below zero and the next update tries again.
        if (!isKnown || (feature.secTillInvestor -= deltaTime) > 0 || !Arrivals.HasRoom(context))
            return;
        feature.investorInstanceId = context.Ai.CreateNewInvestor();
        context.Game.GetUnit(feature.investorInstanceId)!.SetUnitState(new UnitStateInvestorReward(Visit.StaySec));
    }

    private static void UpdateBoosts(InvestorGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        // The id is tested first because IsOver returns true for a missing unit; without the test
        // the counter would grow with each update.
        if (feature.harvestSpdUnitInstanceId >= 0 && Visit.IsOver(context, feature.harvestSpdUnitInstanceId, deltaTime))
        {
            feature.harvestSpdNoUseCount++;
            Visit.End(context, ref feature.harvestSpdUnitInstanceId);
        }
        if (feature.mvSpdUnitInstanceId >= 0 && Visit.IsOver(context, feature.mvSpdUnitInstanceId, deltaTime))
        {
            feature.mvSpdNoUseCount++;
            Visit.End(context, ref feature.mvSpdUnitInstanceId);
        }
        bool areKnown = GardenProgress.QuestsDone(context.Game) >= BoostsFromQuest || GardenProgress.GardensFinished(context.Game) > 0;
        // Stops before the countdown while either visitor is present, so the wait set at an
        // arrival only begins to run after that visitor has left.
        if (!areKnown || feature.harvestSpdUnitInstanceId >= 0 || feature.mvSpdUnitInstanceId >= 0
            || (secTillBoostVisitor[context.Game] -= deltaTime) > 0 || !Arrivals.HasRoom(context))
            return;
        // The flag is false in a new save, so Wendel comes first, then Skipper, and so on in turn.
        bool isWendel = !context.Game.persistVarsManager.GetVar(LastSeenWendel, false);
        context.Game.persistVarsManager.SetVar(LastSeenWendel, isWendel);
        // Counts the arriving visitor's own unpaid visits. After three that ran out, the fourth
        // arrival doubles the wait that follows, even though the other visitor comes next.
        int ignored = isWendel ? feature.harvestSpdNoUseCount : feature.mvSpdNoUseCount;
        // If the player has ignored this visitor several times in a row, wait twice as long until the next visit.
        secTillBoostVisitor[context.Game] = BoostRow.All[Boosts.HarvestSpd].EverySec * (ignored >= PatienceWithNobody ? 2 : 1);
        if (isWendel)
        {
            feature.harvestSpdUnitInstanceId = context.Ai.CreateNewHarvestSpd();
            context.Game.GetUnit(feature.harvestSpdUnitInstanceId)!.SetUnitState(new UnitStateBoostHarvestSpd(Visit.StaySec));
            return;
        }
        feature.mvSpdUnitInstanceId = Arrivals.Visit(context, "SkipperBoostUnitTemplate").instanceId;
        context.Game.GetUnit(feature.mvSpdUnitInstanceId)!.SetUnitState(new UnitStateBoostMvSpd(Visit.StaySec));
    }
}
