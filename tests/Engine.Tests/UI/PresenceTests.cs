using Lantern;

namespace Merrowdale.Tests.UI;

public sealed class PresenceTests
{
    [Fact]
    public void Somebody_is_there_from_their_touch_until_the_window_is_put_away_or_left_alone_for_long()
    {
        Touch();
        Pass(minutes: 9);
        Assert.True(Presence.IsAnybodyThere);
        // A mouse on its way elsewhere is nobody who looks.
        Touch(InputKind.Move);
        Pass(minutes: 2);
        Assert.False(Presence.IsAnybodyThere);
        Touch(InputKind.Move);
        Assert.False(Presence.IsAnybodyThere);

        Touch();
        Assert.True(Presence.IsAnybodyThere);
        Presence.Follow(isAway: true);
        // To bring the window back is no touch yet.
        Pass(minutes: 0);
        Assert.False(Presence.IsAnybodyThere);
        Touch();
        Assert.True(Presence.IsAnybodyThere);

        // Who starts the program once more wants to see the window, which takes a moment to come back.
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
