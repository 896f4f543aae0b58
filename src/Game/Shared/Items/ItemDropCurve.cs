using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The way of one thing that is thrown or falls.</summary>
public class ItemDropCurve : Component
{
    private const float HandleOfTop = 4f / 3;

    public BezierCurve? curve;

    /// <summary>From place to place of the world, in a bow that rises that high over the higher one.</summary>
    public void Lead(Vector3 from, Vector3 to, float height)
    {
        float top = Math.Max(from.Y, to.Y) + height;
        (BezierCurve.Anchor start, BezierCurve.Anchor end) = (curve!.points[0], curve.points[1]);
        (start.place, start.handleOut) = (from, new Vector3(0, (top - from.Y) * HandleOfTop, 0));
        (end.place, end.handleIn) = (to, new Vector3(0, (top - to.Y) * HandleOfTop, 0));
    }
}
