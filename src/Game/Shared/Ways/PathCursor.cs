/*
 * Tracks how far a unit has walked along a line of points. Advance moves the cursor, which stores
 * only a segment index and the distance covered in that segment; position and remainingDistance
 * are worked out from these. Check valid first, since a cursor without a path has no points to
 * read.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.AI;

/// <summary>A path that leads through several points.</summary>
public sealed class WalkPath(params Vector2[] points)
{
    public Vector2[] vectorPath = points;
    public string? error;
}

/// <summary>The current position of a unit on its path. The default value stands for no path.</summary>
public struct PathCursor
{
    private readonly Vector2[]? points;
    private int segment;
    private float along;

    public PathCursor(WalkPath path) => points = path.vectorPath;

    public readonly bool valid => points != null;

    public readonly Vector2 position
    {
        get
        {
            if (segment >= points!.Length - 1)
                return points[^1];
            float length = Vector2.Distance(points[segment], points[segment + 1]);
            // Two equal neighbouring points give length 0, and dividing by it would yield NaN.
            return length <= 0 ? points[segment + 1] : Vector2.Lerp(points[segment], points[segment + 1], along / length);
        }
    }

    public readonly float remainingDistance
    {
        get
        {
            float rest = -along;
            for (int i = segment; i < points!.Length - 1; i++)
                rest += Vector2.Distance(points[i], points[i + 1]);
            return Math.Max(0, rest);
        }
    }

    public void Advance(float distance)
    {
        along += distance;
        // With points (0,0), (3,0), (3,4), advancing 5 uses up the first 3, leaving segment 1,
        // along 2, position (3,2).
        while (segment < points!.Length - 1 && Vector2.Distance(points[segment], points[segment + 1]) is var length && along >= length)
        {
            along -= length;
            segment++;
        }
    }
}
