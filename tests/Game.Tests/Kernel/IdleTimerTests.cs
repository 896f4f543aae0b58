/*
 * Checks that a timer's remaining time comes from its deadline and the game clock, held between 0
 * and a maximum. The tests set the clock by hand, and Dispose ends its use after each test.
 */
using Tolvane;

namespace Merrowdale.Tests.Time;

public sealed class IdleTimerTests : IDisposable
{
    private static readonly DateTimeOffset start = new(2026, 5, 1, 12, 0, 0, TimeSpan.Zero);
    private readonly GameClock clock = new(start);

    public void Dispose() => clock.Dispose();

    [Fact]
    public void The_time_left_on_a_timer_is_the_time_to_its_deadline_up_to_a_maximum()
    {
        IdleTimer timer = IdleTimer.Create(start.ToUnixTimeSeconds() + 100, maxSec: 60);
        Assert.Equal(60, timer.secLeft);
        timer.TickDown(10);
        SetSeconds(10);
        Assert.Equal(60, timer.GetSecLeft());
        SetSeconds(70);
        timer.TickDown(35);
        // The ticks add up to 45 seconds, which would leave 15 of 60. The expected 30 is the
        // deadline at 100 less the clock at 70.
        Assert.Equal(30, timer.GetSecLeft());
        SetSeconds(200);
        timer.TickDown(30);
        Assert.Equal(0, timer.GetSecLeft());
    }

    [Fact]
    public void A_timer_with_a_deadline_in_the_past_has_no_time_left() =>
        Assert.Equal(0, IdleTimer.Create(start.ToUnixTimeSeconds() - 5, maxSec: 60).secLeft);

    private void SetSeconds(int seconds) => clock.Now = start.AddSeconds(seconds);
}
