using Lantern;

namespace Merrowdale.Tests.UI;

public sealed class PresenceTests
{
    [Fact]
    public void The_player_counts_as_present_from_a_touch_until_ten_idle_minutes_or_a_minimized_window()
    {
        Touch();
        Pass(minutes: 9);
        Assert.True(Presence.IsAnybodyThere);
        // Moving the mouse doesn't count as playing: it may be on its way to another window.
        Touch(InputKind.Move);
        Pass(minutes: 2);
        Assert.False(Presence.IsAnybodyThere);
        Touch(InputKind.Move);
        Assert.False(Presence.IsAnybodyThere);

        Touch();
        Assert.True(Presence.IsAnybodyThere);
        Presence.Follow(isAway: true);
        // The computer wakes up. That alone doesn't count as playing.
        Pass(minutes: 0);
        Assert.False(Presence.IsAnybodyThere);
        Touch();
        Assert.True(Presence.IsAnybodyThere);

        // The player starts the program again, which restores the running window. This takes a moment; then the player counts as present.
        Presence.Follow(isAway: true);
        Presence.Call();
        Presence.Follow(isAway: true);
        Assert.False(Presence.IsAnybodyThere);
        Pass(minutes: 9);
        Assert.True(Presence.IsAnybodyThere);
        Pass(minutes: 11);
        Assert.False(Presence.IsAnybodyThere);
    }

    private static void Touch(InputKind kind = InputKind.Wheel)
    {
        InputState.Post(new InputEvent(kind, default));
        InputState.BeginFrame();
        Presence.Follow(isAway: false);
    }

    private static void Pass(int minutes)
    {
        InputState.BeginFrame();
        for (int i = 0; i < minutes * 600; i++)
            FrameLoop.Run(Clock.LongestFrame);
        Presence.Follow(isAway: false);
    }
}
