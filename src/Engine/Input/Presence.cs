namespace Lantern;

/// <summary>
/// Is anybody there? A window stays open for weeks. Who has started the program is there, and who touches it later or calls for it. They
/// are gone when the window is put away, when the computer sleeps, and when nothing was touched for a while: a mouse on its way to another
/// window touches nothing. Without a window somebody always is.
/// </summary>
public static class Presence
{
    private const double GoneAfterSec = 600;

    private static double cameAt;
    private static bool isCalled;

    public static bool IsAnybodyThere { get; private set; } = true;

    /// <summary>Somebody wants to see the window, and is there as soon as it is.</summary>
    public static void Call() => isCalled = true;

    /// <summary>Each frame, after the input.</summary>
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
