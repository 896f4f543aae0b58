/*
 * Plays the season pass of one garden against a clock that the tests move by hand. The constructor
 * starts a run, sets the clock inside the active season, and only then loads the modes and gives
 * the sub-controller its first update. Tests act through garden methods and view events, or reach
 * the sub-controller's rules by name through hooks. A test that moves the clock then calls
 * OnUpdateFourFPS, which is where the feature takes in the new time.
 */
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;
using Tolvane.TolStore;

namespace Merrowdale.Tests;

/// <summary>The season pass, with the real calendar and the real rules.</summary>
public sealed class SeasonTests : IDisposable
{
    private readonly GameRun run = new();
    private readonly GameClock clock = new();
    private readonly GameModes modes;
    private readonly GardenGame garden;
    private readonly BattlePassGardenAISubController feature;

    public SeasonTests()
    {
        run.Start();
        // The second morning of the current season.
        DateTimeOffset begin = DateTimeOffset.FromUnixTimeSeconds(BattlePassDef.GetActive()!.startAt).Date.AddDays(1).AddHours(9);
        clock.Now = begin;
        // Set before Load, so that the garden is loaded from player data that already has the
        // perk.
        run.Save.playerData.metaSave.perksManager.GetOrAddPerk("Renown").lvl = 3;
        modes = new GameModes();
        modes.Load(run.Save.playerData);
        garden = modes.gardenGame;
        feature = modes.gardenGameAI.GetAISubController<BattlePassGardenAISubController>()!;
        feature.OnFirstUpdate();
    }

    private BattlePassManager Pass => garden.battlePassManager;

    public void Dispose()
    {
        clock.Dispose();
        run.Dispose();
    }

    [Fact]
    public void Season_tasks_give_points_once_and_are_replaced_each_day()
    {
        Assert.Equal(4, Pass.tasks.Count);
        CompleteTask(BPTaskType.Login);
        // The second call finds no login task left: the points stay at 40 and three of the four
        // tasks remain.
        CompleteTask(BPTaskType.Login);
        Assert.Equal((40, 3), (Pass.battlePassPoints, Pass.tasks.Count));

        // The target is reached, but CompleteTask is not called: the points come the next morning.
        BPTask task = Pass.tasks[0];
        garden.BattlePassProgressTask(task.taskType, task.target);
        // This task has not been progressed here, so completing it must add nothing to the 40
        // points.
        CompleteTask(Pass.tasks[1].taskType);
        Assert.Equal(40, Pass.battlePassPoints);
        clock.Now = clock.Now.AddDays(1);
        feature.OnUpdateFourFPS(0.25f);
        Assert.Equal(4, Pass.tasks.Count);
        Assert.Equal(40 + task.rewards![0].dropCount.Standard(), Pass.battlePassPoints);
    }

    [Fact]
    public void Season_rewards_are_claimed_once_and_premium_ones_only_with_the_pass()
    {
        double gems = Gems();
        // 450 points reach tier 4 but not tier 7. Both first claims must leave the markers at -1,
        // which means nothing claimed: one tier is too high, the other needs the pass.
        garden.BattlePassModifyPoints(450, "test");
        Claim(7, isPremium: false);
        Claim(4, isPremium: true);
        Assert.Equal((-1, -1), (Pass.freeClaimed, Pass.premClaimed));
        Claim(4, isPremium: false);
        Claim(4, isPremium: false);
        Assert.Equal((4, gems + 10), (Pass.freeClaimed, Gems()));

        Assert.False(feature.HandleIAPPurchase("something.else"));
        Assert.True(feature.HandleIAPPurchase(TolStoreTemplate.GetTemplate()!.battlePassHigh!.GetId()));
        // The purchase itself adds 500 points, from 450 to 950, which is what puts premium tier 9
        // within reach below.
        Assert.Equal((950, 2, BattlePassDef.GetActive()!.GetBattlePassEliteGuest()),
            (Pass.battlePassPoints, Pass.premiumLvl, Rule("GetAvailableLegendaryGardeners").Ask((string?)null, garden)));
        Claim(9, isPremium: true);
        Assert.Equal(9, Pass.premClaimed);
    }

    [Fact]
    public void The_elite_pass_costs_the_same_whether_or_not_the_plain_one_was_bought_first()
    {
        PennyLedger jar = run.Save.playerData.metaSave.storeManager.pennyJar;
        jar.balance = PennyJar.Most;
        run.Until(static () => TolStoreSubManager.instance!.IsInit());
        foreach (bool isElite in new[] { false, true })
        {
            modes.gardenGameAI.OnViewEventAIHandler(EventDataPool.instance.GetViewEventBattlePassPurchaseData(isElite));
            run.Until(() => Pass.premiumLvl == (isElite ? 2 : 1));
        }
        // Both payments together equal the price of the high pass, so the second one must charge
        // only what the plain pass left to pay.
        Assert.Equal((decimal)TolStoreTemplate.GetTemplate()!.battlePassHigh!.price, PennyJar.Most - jar.balance);
    }

    [Fact]
    public void Unclaimed_season_rewards_are_paid_when_the_next_season_begins()
    {
        string season = Pass.battlePassId!;
        double gems = Gems();
        garden.BattlePassModifyPoints(199, "test");
        // Fourteen days from the season's second morning lead into another season. The update then
        // pays the 5 gems earned with 199 points and resets points and claim marker.
        clock.Now = clock.Now.AddDays(14);
        feature.OnUpdateFourFPS(0.25f);
        Assert.NotEqual(season, Pass.battlePassId);
        Assert.Equal((0, -1, gems + 5), (Pass.battlePassPoints, Pass.freeClaimed, Gems()));
    }

    [Fact]
    public void The_season_guest_gives_points_after_finishing_tea_and_returns_hours_later()
    {
        AvatarManager visits = garden.avatarManager;
        Come(hours: 0);
        Assert.True(garden.IsHaveUnitByTemplateId(visits.bpGuestId!));
        Invite();
        Come(hours: 0);
        Invite();
        Assert.Equal(0, Pass.battlePassPoints);

        // The guest drank the tea while the game was closed.
        string guest = visits.bpGuestId!;
        // The guest's id is kept beforehand because bpGuestId is null once the guest has left. Two
        // clicks must still give 25 points only once.
        Come(hours: 1);
        Invite();
        Invite();
        Assert.Equal((25, null, false), (Pass.battlePassPoints, visits.bpGuestId, garden.IsHaveUnitByTemplateId(guest)));
        // Seven hours after leaving the guest is still away; two more, nine in all, bring the same
        // one back.
        Come(hours: 7);
        Assert.Null(visits.bpGuestId);
        Come(hours: 2);
        Assert.IsType<UnitStateBattlePassWaitForClick>(garden.GetUnit(garden.GetUnitIdByTemplateId(guest))!.unitState);

        void Come(int hours)
        {
            // With zero hours this is just one more update at the same time.
            clock.Now = clock.Now.AddHours(hours);
            feature.OnUpdateFourFPS(0.25f);
        }

        void Invite() => modes.gardenGameAI.OnViewEventAIHandler(
            EventDataPool.instance.GetViewEventUnitClickedData(garden.GetUnitIdByTemplateId(visits.bpGuestId!)));
    }

    [Fact]
    public void Every_reward_of_every_season_can_be_granted()
    {
        // There is no assertion: a reward that cannot be granted fails the test by throwing.
        foreach (BattlePassDef season in LoadedData.Get<BattlePassDefModel>().All)
            foreach (LootChest prize in season.rewardTiers.SelectMany(t => new[] { t.freeItem!, t.premItem! })
                .Concat(season.elitePassBonus))
                garden.GrantLoot(prize, AnalyticsSource.Cheat);
    }

    private static HookRef Rule(string name) => Hook.For<BattlePassGardenAISubController>(name);

    private void CompleteTask(BPTaskType task) => Rule("CompleteTask").Call(feature, task);

    /// <summary>
    /// Gives no result, so a refused claim shows only in the claim markers and the gems.
    /// </summary>
    private void Claim(int tier, bool isPremium) => Rule("ClaimTierRewards").Call(feature, tier, isPremium);

    private double Gems() => garden.GetResourceCount(SpecType.Gems).Standard();
}
