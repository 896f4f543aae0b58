namespace Lantern;

/// <summary>
/// Whether the player is there: a window may stay open for weeks. Players are there once they start the program, press something or call
/// for the window. They are gone when the window is minimized, when the computer sleeps and when they have pressed nothing for ten minutes;
/// only moving the mouse doesn't count. Without a window there always is a player.
/// </summary>
public static class Presence
{
    private const double GoneAfterSec = 600;

    private static double cameAt;
    private static bool isCalled;

    public static bool IsAnybodyThere { get; private set; } = true;

    /// <summary>The player has asked for the window, and counts as there as soon as it is shown.</summary>
    public static void Call() => isCalled = true;

    /// <summary>Called each frame, after the input was read.</summary>
    public static void Follow(bool isAway)
    {
        if (isAway)
            IsAnybodyThere = false;
        else if (InputState.HasActed || isCalled)
            (IsAnybodyThere, isCalled, cameAt) = (true, false, Clock.UnscaledTime);
        else if (Clock.UnscaledTime - cameAt > GoneAfterSec)
            IsAnybodyThere = false;
    }
}
