namespace Lantern;

/// <summary>
/// Is anybody there? A window stays open for weeks. Who has started the program is there, and who touches it later. They are gone when
/// the window is put away, when the computer sleeps, and when nothing was touched for a while: a mouse on its way to another window touches
/// nothing. Without a window somebody always is.
/// </summary>
public static class Presence
{
    private const double GoneAfterSec = 600;

    public static bool IsAnybodyThere { get; private set; } = true;

    /// <summary>Each frame, after the input.</summary>
    public static void Follow(bool isAway)
    {
        if (isAway)
            IsAnybodyThere = false;
        else if (InputState.HasActed)
            IsAnybodyThere = true;
        else if (Clock.UnscaledTime - Math.Max(0, InputState.LastActAt) > GoneAfterSec)
            IsAnybodyThere = false;
    }
}
