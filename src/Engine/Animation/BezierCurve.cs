using System.Numerics;

namespace Lantern;

/// <summary>A path of Bézier segments through anchor points. Positions on it are given as a fraction of its length, from 0 to 1.</summary>
public sealed class BezierCurve : Component
{
    /// <summary>A point of the path. Its handles are relative to the point; without them, the path has a corner here.</summary>
    public sealed class Anchor
    {
        public Vector3 place, handleIn, handleOut;
    }

    public Anchor[] points = [];

    /// <summary>Whether the path leads from the last point back to the first.</summary>
    public bool close;

    /// <summary>Into how many straight pieces each segment is divided to measure lengths along the path.</summary>
    public int resolution = 20;

    public int SegmentCount => points.Length < 2 ? 0 : close ? points.Length : points.Length - 1;

    public float Length
    {
        get
        {
            float length = 0;
            for (int i = 0; i < SegmentCount; i++)
                length += SegmentLength(i, resolution);
            return length;
        }
    }

    /// <summary>Returns the world position at a fraction of the path's length. The fraction is limited to 0 .. 1.</summary>
    public Vector3 GetPointAt(float percent) => GetPointAtDistance(Math.Clamp(percent, 0, 1) * Length, resolution);

    public Vector3 GetPointAtDistance(float distance, int steps)
    {
        if (points.Length == 0)
            return Transform.Position;
        for (int i = 0; i < SegmentCount; i++)
        {
            float length = SegmentLength(i, steps);
            if (distance < length || i == SegmentCount - 1)
                return PointInSegment(i, Math.Clamp(distance, 0, length), steps);
            distance -= length;
        }
        return Transform.TransformPoint(points[0].place);
    }

    private float SegmentLength(int segment, int steps)
    {
        float length = 0;
        Vector3 before = At(segment, 0);
        for (int i = 1; i <= steps; i++)
        {
            Vector3 next = At(segment, (float)i / steps);
            length += Vector3.Distance(before, next);
            before = next;
        }
        return length;
    }

    private Vector3 PointInSegment(int segment, float distance, int steps)
    {
        Vector3 before = At(segment, 0);
        for (int i = 1; i <= steps; i++)
        {
            Vector3 next = At(segment, (float)i / steps);
            float step = Vector3.Distance(before, next);
            if (distance <= step && step > 0)
                return Vector3.Lerp(before, next, distance / step);
            distance -= step;
            before = next;
        }
        return before;
    }

    private Vector3 At(int segment, float t)
    {
        Anchor from = points[segment], to = points[(segment + 1) % points.Length];
        Vector3 a = from.place, b = a + from.handleOut, d = to.place, c = d + to.handleIn;
        float s = 1 - t;
        return Transform.TransformPoint(a * (s * s * s) + b * (3 * s * s * t) + c * (3 * s * t * t) + d * (t * t * t));
    }
}
