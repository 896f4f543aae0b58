using System.Numerics;

namespace Lantern;

/// <summary>
/// What has just come under the pointer takes no press: nobody has seen it yet, and the tap was meant for what was there before.
/// </summary>
public static partial class Pointer
{
    /// <summary>Nobody has seen and meant within this time what has just come under the finger.</summary>
    private const double SeeingSeconds = 1 / 3.0;

    /// <summary>
    /// Looking what lies under the pointer goes through all that is drawn: too much for frames in which the player does nothing.
    /// </summary>
    private const double LookEverySeconds = 0.1;

    /// <summary>Two taps of a finger on one place are so far apart at most, on the 1080 wide design.</summary>
    private const float SamePlace = 50;

    /// <summary>What was under the pointer when it was last looked at, what takes a press there, and what that would do.</summary>
    private static (Component? Hit, Component? Taker, int Meaning) seen;

    private static double lookedAt;

    /// <summary>Until then no press counts, unless the pointer is moved away from the place.</summary>
    private static double heldUntil;
    private static Vector2 heldPlace;

    /// <summary>Until then none counts, wherever the pointer goes.</summary>
    private static double allHeldUntil;

    private static bool IsHeldBack => Clock.UnscaledTime < Math.Max(heldUntil, allHeldUntil);

    /// <summary>
    /// For so long taps at this place still mean what was there until now, such as a talk that one taps through. Zero lets them go again.
    /// </summary>
    public static void HoldBack(double seconds) => (heldUntil, heldPlace) = (Clock.UnscaledTime + seconds, data.Position);

    /// <summary>
    /// For so long no tap counts anywhere: somebody in the middle of many taps has not seen yet what has come over all of it.
    /// </summary>
    public static void HoldBackAll(double seconds) => allHeldUntil = Clock.UnscaledTime + seconds;

    private static void LetGoElsewhere()
    {
        if ((data.Position - heldPlace).Length() > SamePlace * Canvas.PixelsPerUnit)
            heldUntil = 0;
    }

    /// <summary>Looks whether something has come into view, moved or changed its meaning under the resting pointer.</summary>
    private static void NoticeChange()
    {
        (Component? Hit, Component? Taker, int Meaning) now = See(HitAt(data.Position, out _));
        // In the world things walk and fly by, and are there to be caught.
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
