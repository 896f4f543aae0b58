using System.Numerics;

namespace Lantern;

/// <summary>
/// Ignores a press on something that has just appeared under the pointer: the player hasn't seen it yet and meant to tap what was there
/// before.
/// </summary>
public static partial class Pointer
{
    /// <summary>How long a player needs to notice what has just appeared under the pointer.</summary>
    private const double SeeingSeconds = 1 / 3.0;

    /// <summary>
    /// Seconds between two checks of what lies under a resting pointer. Each check goes through everything that is drawn: too much for
    /// every frame.
    /// </summary>
    private const double LookEverySeconds = 0.1;

    /// <summary>How far the pointer may move and still count as being in the same place, in canvas units.</summary>
    private const float SamePlace = 50;

    /// <summary>
    /// The same for a finger on a control that costs the player something: the second tap of a double tap often lands nearly a centimetre
    /// beside the first. Two quick taps on other neighbouring controls both count.
    /// </summary>
    private const float SameCostlyPlace = 125;

    /// <summary>
    /// The result of the last check: the component under the pointer, the one that takes a press there, and its
    /// <see cref="IChangingMeaning.Meaning"/>.
    /// </summary>
    private static (Component? Hit, Component? Taker, int Meaning) seen;

    private static double lookedAt;

    /// <summary>
    /// The <see cref="Clock.UnscaledTime"/> until which presses near <see cref="heldPlace"/> are ignored; 0 once the pointer has left.
    /// </summary>
    private static double heldUntil;
    private static Vector2 heldPlace;

    /// <summary>Time until which presses are ignored, wherever the pointer is.</summary>
    private static double allHeldUntil;

    private static bool IsHeldBack => Clock.UnscaledTime < Math.Max(heldUntil, allHeldUntil);

    /// <summary>
    /// Ignores taps at the pointer's present position for some seconds: they are still meant for what was there before, such as a dialogue
    /// that the player taps through. With 0, taps count again at once.
    /// </summary>
    public static void HoldBack(double seconds) => (heldUntil, heldPlace) = (Clock.UnscaledTime + seconds, data.Position);

    /// <summary>Ignores all taps for some seconds: a player who taps quickly hasn't yet seen what has just covered the screen.</summary>
    public static void HoldBackAll(double seconds) => allHeldUntil = Clock.UnscaledTime + seconds;

    private static void LetGoElsewhere()
    {
        float near = data.IsTouch && FindHandler<ICostly>(data.Over) != null ? SameCostlyPlace : SamePlace;
        if ((data.Position - heldPlace).Length() > near * Canvas.PixelsPerUnit)
            heldUntil = 0;
    }

    /// <summary>
    /// If something has appeared, moved or changed its meaning under the resting pointer, ignores presses there for a moment.
    /// </summary>
    private static void NoticeChange()
    {
        (Component? Hit, Component? Taker, int Meaning) now = See(HitAt(data.Position, out _));
        // Changes in the world don't count: objects move there all the time, and the player is meant to catch them.
        bool isNews = (now.Taker != seen.Taker || now.Meaning != seen.Meaning) && (now.Hit is Graphic || seen.Hit is Graphic);
        if (isNews && heldUntil < Clock.UnscaledTime + SeeingSeconds)
            HoldBack(SeeingSeconds);
        KeepPressOn(now.Hit);
        (seen, lookedAt) = (now, Clock.UnscaledTime);
    }

    private static (Component? Hit, Component? Taker, int Meaning) See(Component? hit)
    {
        Component? taker = FindHandler<IPointerClick>(hit) ?? FindHandler<IPointerDown>(hit);
        return (hit, taker, (taker as IChangingMeaning)?.Meaning ?? 0);
    }
}
