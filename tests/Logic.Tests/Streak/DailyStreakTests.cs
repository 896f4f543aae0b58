/*
 * Lets days pass in an open game and checks how the streak grows, breaks, is mended or restarts.
 * Pass moves the clock and runs the game for a moment; the tests then read the streak manager and
 * the controller. Presence.Follow and PlayedGame.Touch decide whether the player counts as
 * present.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Streak;

namespace Merrowdale.Tests.Streak;

/// <summary>The game stays open for days. The clock starts on 13 October 2026.</summary>
public sealed class DailyStreakTests : IDisposable
{
    private readonly GameModes modes;
    private readonly DailyStreakGardenAISubController feature;
    /// <summary>
    /// Initialized before the constructor body runs, so the game already begins on this date.
    /// </summary>
    private readonly GameClock clock = new(new DateTimeOffset(2026, 10, 13, 9, 0, 0, TimeSpan.Zero));

    public DailyStreakTests()
    {
        modes = PlayedGame.Begin();
        modes.gardenGame.metaPerksManager.GetOrAddPerk("Renown").lvl = 9;
        feature = modes.gardenGameAI.GetAISubController<DailyStreakGardenAISubController>()!;
    }

    private DailyStreakManager Streak => modes.gardenGame.dailyStreakManager;

    private int SeasonPoints => modes.gardenGame.battlePassManager.battlePassPoints;

    public void Dispose()
    {
        // The player's absence is static state and would outlast the test that set it.
        PlayedGame.Touch();
        clock.Dispose();
    }

    [Fact]
    public void The_daily_streak_counts_only_days_with_player_input_and_can_be_repaired()
    {
        Pass(days: 0);
        Pass(days: 1);
        Assert.Equal((2, true), (Streak.curStreakDay, feature.isAdvancePopupPending));

        Presence.Follow(isAway: true);
        int points = SeasonPoints;
        for (int i = 0; i < 4; i++)
            Pass(days: 1);
        // Four days without input add neither a streak day nor season points.
        Assert.Equal((2, points), (Streak.curStreakDay, SeasonPoints));

        PlayedGame.Touch();
        Pass(days: 0);
        // Of the four days that passed, the last is the day of the return, so three count as
        // missed.
        Assert.Equal((true, 3), (DailyStreak.IsBroken(Streak), DailyStreak.DaysMissed(Streak)));
        Assert.Equal(DailyStreak.Tomorrow, feature.nextDayBoundaryUtcSec);
        // The player was already asked today about the broken streak: the question must not come again before tomorrow.
        feature.isBreakPopupShownThisSession = true;
        Pass(days: 0);
        Assert.True(feature.isBreakPopupShownThisSession);
        Pass(days: 1);
        Assert.False(feature.isBreakPopupShownThisSession);

        // The player's two repair charges aren't enough for three missed days. The day that was played without an answer isn't a fourth one.
        Assert.Equal(3, DailyStreak.DaysMissed(Streak));
        Assert.False(DailyStreak.UseCharge(modes.gardenGame));
        // A refused repair must not use up any charges.
        Assert.Equal(2, Streak.repairCharges);
        DailyStreak.Mend(modes.gardenGame);
        Pass(days: 1);
        // The streak goes from 2 to 4, so the three missed days themselves aren't added.
        Assert.Equal(4, Streak.curStreakDay);
        Assert.True(SeasonPoints > points);
    }

    [Fact]
    public void A_streak_of_one_day_restarts_after_a_gap_without_a_question()
    {
        Pass(days: 0);
        Pass(days: 7);
        Assert.Equal((1, DailyStreak.Today, false), (Streak.curStreakDay, Streak.lastOpenDayStart, feature.isAdvancePopupPending));
        // No charge is spent, since there is nothing to repair.
        Assert.Equal((false, 2), (DailyStreak.IsBroken(Streak), Streak.repairCharges));
        Pass(days: 1);
        Assert.Equal((2, true), (Streak.curStreakDay, feature.isAdvancePopupPending));
    }

    [Fact]
    public void A_start_on_a_computer_whose_date_is_weeks_behind_does_not_break_the_streak()
    {
        Pass(days: 0);
        Pass(days: 1);
        // From 14 October the clock goes to 23 September and then to 15 October, the day after the
        // last regular one.
        foreach (int days in new[] { -21, 22 })
        {
            // Makes the controller look at the day again, as after a start, instead of keeping a
            // boundary from the other date.
            feature.nextDayBoundaryUtcSec = 0;
            Pass(days);
            Assert.False(DailyStreak.IsBroken(Streak));
        }
        Assert.Equal((4, DailyStreak.Today), (Streak.curStreakDay, Streak.lastOpenDayStart));
    }

    /// <summary>
    /// Twenty updates of 0.05 seconds make one second of play. Zero days only runs the game, and a
    /// negative number turns the clock back.
    /// </summary>
    private void Pass(int days)
    {
        clock.Now = clock.Now.AddDays(days);
        for (int i = 0; i < 20; i++)
            modes.OnUpdate(0.05f);
    }
}
