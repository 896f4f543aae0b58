namespace Lantern;

/// <summary>
/// Finds backdrops, such as the ground, hills or bars, that don't reach the left and right edges of the window. A backdrop may consist of
/// several pieces side by side.
/// </summary>
public static class BackdropCheck
{
    /// <summary>How wide a gap may be without being noticed, in canvas units.</summary>
    private const float Tolerance = 1;

    /// <summary>
    /// The minimum width of a backdrop; anything narrower may be a house or a room. It is <see cref="WidestShare"/> of the window's width,
    /// but at least <see cref="WidestHouse"/> and at most <see cref="WidestRoom"/> canvas units.
    /// </summary>
    private const float WidestHouse = 1450, WidestRoom = 2100, WidestShare = 0.8f;

    /// <summary>
    /// The smallest ratio of width to height at which something counts as a backdrop and not as a panel or a ray of light.
    /// </summary>
    private const float LeastLength = 2;

    private record struct Strip(float Left, float Right, string First, string Last);

    public static List<string> FindFaults()
    {
        var faults = new List<string>();
        foreach (Camera camera in Camera.All.Where(static c => c.Target == null))
        {
            Rect window = camera.WorldRect;
            float unit = Canvas.UnitIn(camera.WorldSize);
            float least = Math.Max(WidestHouse, Math.Min(WidestRoom, window.Width / unit * WidestShare)) * unit;
            foreach (Strip strip in DrawList.Shared.For(camera).Where(IsSeen).Select(static d => (Drawable: d, Area: AreaOf(d)))
                .Where(d => d.Area.Overlaps(window))
                .GroupBy(d => (MathF.Round(d.Area.Y / unit), Height: MathF.Round(d.Area.Height / unit)))
                .SelectMany(row => Join(row.OrderBy(static d => d.Area.X), unit)
                    .Where(strip => strip.Right - strip.Left >= Math.Max(least, row.Key.Height * unit * LeastLength))))
            {
                if (strip.Left - window.X > Tolerance * unit)
                    faults.Add($"{(strip.Left - window.X) / unit:0} bare at the left: {strip.First}");
                if (window.XMax - strip.Right > Tolerance * unit)
                    faults.Add($"{(window.XMax - strip.Right) / unit:0} bare at the right: {strip.Last}");
            }
        }
        return faults;
    }

    private static IEnumerable<Strip> Join(IEnumerable<(Drawable Drawable, Rect Area)> row, float unit)
    {
        Strip? joined = null;
        foreach ((Drawable piece, Rect area) in row)
        {
            if (joined is { } strip && area.X <= strip.Right + Tolerance * unit)
            {
                if (area.XMax > strip.Right)
                    joined = strip with { Right = area.XMax, Last = piece.GameObject.Path };
                continue;
            }
            if (joined is { } whole)
                yield return whole;
            joined = new Strip(area.X, area.XMax, piece.GameObject.Path, piece.GameObject.Path);
        }
        if (joined is { } last)
            yield return last;
    }

    private static bool IsSeen(Drawable drawable) => drawable.Color.A * (drawable.Group?.AlphaInTree ?? 1) > 0.05f && drawable is not Label;

    private static Rect AreaOf(Drawable drawable) =>
        drawable is Graphic graphic ? graphic.Rect.Rect.Transformed(graphic.Transform.WorldMatrix) : drawable.WorldBounds ?? default;
}
