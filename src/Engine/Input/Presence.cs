namespace Lantern;

/// <summary>
/// Whether the player is at the computer: the window may stay open for weeks with nobody there. Starting the program, a click, a key and
/// <see cref="Call"/> count as presence. It ends when the window is minimized, the computer sleeps or nothing was pressed for ten minutes.
/// Without a window, the player always counts as present.
/// </summary>
public static class Presence
{
    private const double GoneAfterSec = 600;

    private static double cameAt;
    private static bool isCalled;

    public static bool IsAnybodyThere { get; private set; } = true;

    /// <summary>
    /// Lets the player count as present as soon as the window is shown. Called when the player asks for the window, such as by starting the
    /// program again.
    /// </summary>
    public static void Call() => isCalled = true;

    /// <summary>
    /// Updates whether the player is present. Called each frame, after the input was read. <paramref name="isAway"/> means that the window
    /// is minimized or the computer has just slept.
    /// </summary>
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
