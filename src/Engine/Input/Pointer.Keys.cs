using System.Numerics;

namespace Lantern;

/// <summary>Lets the arrow and page keys scroll what the mouse wheel would, for players who can neither turn a wheel nor drag.</summary>
public static partial class Pointer
{
    /// <summary>
    /// <see cref="Clock.UnscaledTime"/> of the last scroll by a key. A key that is held down scrolls by a page a second: systems repeat keys
    /// up to 30 times a second, and with a notch each, the picture would flicker.
    /// </summary>
    private static double scrolledByKeyAt;

    private static void ScrollBy(in InputEvent e)
    {
        Vector2 way = e.Key switch
        {
            Key.Up or Key.PageUp => Vector2.UnitY,
            Key.Down or Key.PageDown => -Vector2.UnitY,
            Key.Left => -Vector2.UnitX,
            Key.Right => Vector2.UnitX,
            _ => default,
        };
        if (way == default || TextField.IsAnyWriting)
            return;
        // Content may have moved and panels may have opened since the pointer last moved. If nothing scrolls under it, or if it has never
        // been in the window, scroll what is in the middle.
        Component? target = ScrollerAt(data.Position) ?? ScrollerAt(new Vector2(Camera.ScreenSize.X, Camera.ScreenSize.Y) / 2) ?? Ground;
        float page = (target as IScroll)?.Page ?? 1;
        if (e.IsRepeat)
            way *= Math.Min(1, page * (float)(Clock.UnscaledTime - scrolledByKeyAt));
        else if (e.Key is Key.PageUp or Key.PageDown)
            way *= page;
        scrolledByKeyAt = Clock.UnscaledTime;
        Scroll(target, way);
    }

    private static Component? ScrollerAt(Vector2 position) => FindHandler<IScroll>(HitAt(position, out _));
}
