using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The path of an item that is thrown or falls.</summary>
public class ItemDropCurve : Component
{
    private const float HandleOfTop = 4f / 3;

    public BezierCurve? curve;

    /// <summary>Sets an arc between two positions in the world. Its top is <paramref name="height"/> above the higher of the two.</summary>
    public void Lead(Vector3 from, Vector3 to, float height)
    {
        float top = Math.Max(from.Y, to.Y) + height;
        (BezierCurve.Anchor start, BezierCurve.Anchor end) = (curve!.points[0], curve.points[1]);
        (start.place, start.handleOut) = (from, new Vector3(0, (top - from.Y) * HandleOfTop, 0));
        (end.place, end.handleIn) = (to, new Vector3(0, (top - to.Y) * HandleOfTop, 0));
    }
}
