using System.Numerics;
using Lantern;

namespace Tolvane.Util;

public static class BezierCurveUtil
{
    public static Vector3 GetPointAtDistance(BezierCurve? curve, float distance, int resolution) =>
        GetPointAtDistance(curve, 0, distance, resolution);

    /// <summary>Returns the world position at a distance along the curve, measured from startDistance.</summary>
    public static Vector3 GetPointAtDistance(BezierCurve? curve, float startDistance, float distance, int resolution) =>
        curve.IsAlive() ? curve.GetPointAtDistance(startDistance <= 0 ? distance : startDistance + distance, resolution) : Vector3.Zero;
}
