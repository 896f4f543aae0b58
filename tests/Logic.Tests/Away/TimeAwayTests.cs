using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Away;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Streak;

namespace Merrowdale.Tests;

/// <summary>What the bears earn while nobody looks, however the player went.</summary>
public sealed class TimeAwayTests : IDisposable
{
    private const int Hour = 3600, FirstFrames = 8;
    private const string SlowTea = "AfkDouble";

    private readonly PlayerData player = new();
    private DateTimeOffset now = new(2026, 3, 1, 9, 0, 0, TimeSpan.Zero);
    private GameModes modes;

    public TimeAwayTests()
    {
        // Seasons are laid out around the time at which the catalogue is loaded.
        ServerTime.Source = () => now;
        GameContent.Open(GameContent.FindFolder());
        GameContent.OpenRules(Lantern.Assets.Folder);
        modes = Open();
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ConsumeCostUnlockFloor(Garden.Template.cropFloorDefs[0].defId);
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(Garden.Template.cropFloorDefs[0].defId, 0, 0, static _ => { });
        Play(60);
    }

    private GardenGame Garden => modes.gardenGame;

    private AFKGardenAISubController Away => modes.gardenGameAI.GetAISubController<AFKGardenAISubController>()!;

    public void Dispose()
    {
        ServerTime.Source = static () => DateTimeOffset.UtcNow;
        Uptime.Source = static () => null;
    }

    [Fact]
    public void A_long_absence_fills_a_chest_that_waits_until_it_is_opened()
    {
        IdleNum before = Garden.GetResourceCount(SpecType.Gold);
        ComeBackAfter(2 * Hour);
        IdleNum content = Away.cachedAfkGold;
        Assert.True(content > IdleNum.zero);
        Assert.Equal(before, Garden.GetResourceCount(SpecType.Gold));

        // Closed without a look at it: nothing of it is lost, nothing counts twice.
        ComeBackAfter(1);
        Assert.InRange(Away.cachedAfkSec, 2 * Hour, 2 * Hour + 10);
        Assert.InRange((Away.cachedAfkGold / content).Standard(), 0.99, 1.02);

        Away.ClaimAFKGold(0, static (_, _) => { });
        Away.ClaimAFKGold(0, static (_, _) => { });
        Assert.InRange(((Garden.GetResourceCount(SpecType.Gold) - before) / content).Standard(), 0.99, 1.02);
        ComeBackAfter(1);
        Assert.True(Away.cachedAfkSec <= 1);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(-5 * Hour, false)]
    public void A_short_absence_is_paid_at_once_and_a_clock_set_back_not_at_all(int seconds, bool isPaid)
    {
        IdleNum before = Garden.GetResourceCount(SpecType.Gold);
        ComeBackAfter(seconds);
        Assert.Equal(isPaid, Garden.GetResourceCount(SpecType.Gold) > before);
        Assert.True(Away.cachedAfkSec < 0);
        Play(5);
    }

    /// <summary>
    /// Forward, take all there is, back, and again. What came the first time came early; from then on the clock pays nothing, however
    /// far it is turned.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(8)]
    [InlineData(24)]
    [InlineData(49)]
    [InlineData(24 * 400)]
    public void A_clock_that_is_turned_pays_once(int hours)
    {
        Garden.metaPerksManager.GetOrAddPerk(Renown.PerkId).lvl = 2;
        TurnTheClock(hours);
        (IdleNum gold, IdleNum honey, IdleNum gems) = (Garden.GetResourceCount(SpecType.Gold), Garden.GetResourceCount(SpecType.Honey), Garden.GetResourceCount(SpecType.Gems));
        (int streak, int points) = (Garden.dailyStreakManager.curStreakDay, Garden.battlePassManager.battlePassPoints);
        Assert.True(points > 0 && honey > IdleNum.zero && gems > IdleNum.zero);
        for (int i = 0; i < 10; i++)
            TurnTheClock(hours);

        // A minute or two of honest play lies between.
        Assert.InRange((Garden.GetResourceCount(SpecType.Gold) / gold).Standard(), 1, 1.3);
        Assert.InRange((Garden.GetResourceCount(SpecType.Honey) - honey).Standard(), 0, 10);
        Assert.Equal(gems, Garden.GetResourceCount(SpecType.Gems));
        Assert.Equal(streak, Garden.dailyStreakManager.curStreakDay);
        Assert.Equal(points, Garden.battlePassManager.battlePassPoints);
        Assert.False(TeaBreak.IsReady(Garden, SlowTea));
    }

    /// <summary>The computer has been on all the time, and knows for how long.</summary>
    [Fact]
    public void A_clock_that_is_set_forward_again_and_again_pays_nothing()
    {
        double on = 1000;
        Uptime.Source = () => ("boot", on);
        ComeBackAfter(1);
        Take();
        (IdleNum gold, IdleNum gems) = (Garden.GetResourceCount(SpecType.Gold), Garden.GetResourceCount(SpecType.Gems));
        for (int i = 0; i < 5; i++)
        {
            on += 60;
            ComeBackAfter(30 * Hour);
            Assert.True(Away.cachedAfkSec <= 60);
            Take();
        }
        Assert.Equal(gems, Garden.GetResourceCount(SpecType.Gems));
        Assert.False(TeaBreak.IsReady(Garden, SlowTea));

        // A real night is paid, and so is one after the computer was started anew.
        on += 8 * Hour;
        ComeBackAfter(8 * Hour);
        Assert.InRange(Away.cachedAfkSec, 8 * Hour - 10, 8 * Hour + 10);
        Take();
        Uptime.Source = static () => ("next", 5);
        ComeBackAfter(8 * Hour);
        Assert.InRange(Away.cachedAfkSec, 8 * Hour - 10, 8 * Hour + 10);
    }

    /// <summary>The date was wrong for two days, by hours or by years. It costs one chest and one day's presents, and then all is as ever.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(24 * 400)]
    public void Who_sets_a_wrong_clock_right_loses_one_chest(int hoursAhead)
    {
        ComeBackAfter(hoursAhead * Hour);
        Take();
        ComeBackAfter(-hoursAhead * Hour);
        Take();
        int streak = Garden.dailyStreakManager.curStreakDay;
        bool hadTea = false;
        long[] chests = new long[3];
        for (int day = 0; day < chests.Length; day++)
        {
            ComeBackAfter(24 * Hour);
            hadTea = TeaBreak.IsReady(Garden, SlowTea);
            chests[day] = Math.Max(0, Away.cachedAfkSec);
            Take();
            Assert.Equal(streak + day + 1, Garden.dailyStreakManager.curStreakDay);
        }
        double full = TimeAway.LongestPaidSec(Garden);
        Assert.InRange(chests[0], 0, Math.Max(0, full - hoursAhead * Hour) + 10);
        Assert.True(chests[1] >= full && chests[2] >= full);
        Assert.True(hadTea);
    }

    /// <summary>What was taken ahead of time is only missing until that time has come.</summary>
    [Fact]
    public void Hours_that_are_played_are_held_against_nobody()
    {
        TurnTheClock(1);
        Play(Hour);
        ComeBackAfter(2 * Hour);
        Assert.InRange(Away.cachedAfkSec, 2 * Hour - 10, 2 * Hour + 10);
    }

    private void TurnTheClock(int hours)
    {
        ComeBackAfter(hours * Hour);
        Take();
        ComeBackAfter(-hours * Hour);
        Take();
    }

    /// <summary>All that a greedy player takes at once.</summary>
    private void Take()
    {
        if (DailyStreak.IsBroken(Garden.dailyStreakManager))
            DailyStreak.StartOver(Garden);
        if (TeaBreak.IsReady(Garden, SlowTea))
            TeaBreak.Spend(Garden, SlowTea);
        Away.ClaimAFKGold(0, static (_, _) => { });
        foreach (BPTask task in Garden.battlePassManager.tasks.ToArray())
            modes.gardenGameAI.GetAISubController<BattlePassGardenAISubController>()!.CompleteTask(task.taskType);
        Play(3);
    }

    private void ComeBackAfter(int seconds)
    {
        now = now.AddSeconds(seconds);
        modes = Open();
        for (int i = 0; i < FirstFrames; i++)
            modes.OnUpdate(0.001f);
    }

    private GameModes Open()
    {
        var opened = new GameModes();
        opened.Load(player);
        opened.PostInitialize();
        return opened;
    }

    private void Play(int seconds)
    {
        for (int i = 0; i < seconds * 20; i++)
        {
            now = now.AddSeconds(0.05);
            modes.OnUpdate(0.05f);
        }
    }
}
