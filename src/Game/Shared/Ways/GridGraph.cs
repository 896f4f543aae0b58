using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The navigation grid of a mode, centred on the object that has this component. Paths are found by A*. Each search reads the obstacles
/// again, so that furniture can be moved at any time.
/// </summary>
public sealed class GridGraph : Component
{
    private const float Diagonal = 1.41421356f;

    /// <summary>Half the width and depth of a bear: the distance that is kept from obstacles.</summary>
    private static readonly Vector2 body = new(0.2f, 0.05f);

    private static readonly List<GridGraph> all = [];

    public string graphName = "";
    public int width = 1, depth = 1;
    public float nodeSize = 0.1f;

    private readonly PriorityQueue<int, float> open = new();
    private readonly List<int> nodes = [];
    private bool[] isTaken = [], isDone = [];
    private float[] cost = [];
    private int[] cameFrom = [];

    internal static IReadOnlyList<GridGraph> All => all;

    /// <summary>This grid as a bit mask. Each active grid has a bit of its own.</summary>
    public uint Mask => 1u << all.IndexOf(this);

    private Vector2 Corner => new Vector2(Transform.Position.X, Transform.Position.Y) - new Vector2(width, depth) * nodeSize / 2;

    /// <summary>Changes the size of the cells by this factor; the grid still covers the same area.</summary>
    public void Scale(float scale) =>
        (width, depth, nodeSize) = ((int)MathF.Ceiling(width / scale), (int)MathF.Ceiling(depth / scale), nodeSize * scale);

    /// <summary>Whether a character could stand at this position.</summary>
    public bool IsFree(Vector2 place)
    {
        ReadObstacles();
        return new Rect(Corner.X, Corner.Y, width * nodeSize, depth * nodeSize).Contains(place) && !isTaken[NodeAt(place)];
    }

    /// <summary>
    /// Fills the list with the corners of the shortest path. If the target can't be reached, the path ends as near to it as possible.
    /// </summary>
    public void FindPath(Vector2 from, Vector2 to, List<Vector2> way)
    {
        ReadObstacles();
        int start = NodeAt(from), goal = NodeAt(to), end = Search(start, goal);
        nodes.Clear();
        for (int node = end; node != start; node = cameFrom[node])
            nodes.Add(node);
        nodes.Add(start);
        nodes.Reverse();

        way.Clear();
        way.Add(from);
        for (int corner = 0; corner < nodes.Count - 1;)
        {
            int next = nodes.Count - 1;
            while (next > corner + 1 && !IsOpenBetween(PlaceOf(nodes[corner]), PlaceOf(nodes[next])))
                next--;
            way.Add(PlaceOf(nodes[corner = next]));
        }
        if (end == goal)
            way[way.Count > 1 ? ^1 : 0] = to;
        if (way.Count == 1)
            way.Insert(0, from);
    }

    protected override void Activated() => all.Add(this);

    protected override void Deactivated() => all.Remove(this);

    private void ReadObstacles()
    {
        if (isTaken.Length != width * depth)
            (isTaken, isDone, cost, cameFrom) = (new bool[width * depth], new bool[width * depth], new float[width * depth],
                new int[width * depth]);
        Array.Clear(isTaken);
        Vector2 corner = Corner;
        foreach (Obstacle thing in Obstacle.All)
        {
            Rect foot = thing.Footprint;
            Vector2 min = (foot.Min - body - corner) / nodeSize, max = (foot.Max + body - corner) / nodeSize;
            for (int y = Math.Max(0, (int)MathF.Ceiling(min.Y - 0.5f)); y < depth && y + 0.5f < max.Y; y++)
                for (int x = Math.Max(0, (int)MathF.Ceiling(min.X - 0.5f)); x < width && x + 0.5f < max.X; x++)
                    isTaken[y * width + x] = true;
        }
    }

    /// <summary>Returns the goal or, if it can't be reached, the nearest cell that can.</summary>
    private int Search(int start, int goal)
    {
        Array.Clear(isDone);
        Array.Fill(cost, float.MaxValue);
        open.Clear();
        (cost[start], cameFrom[start]) = (0, start);
        open.Enqueue(start, 0);
        int nearest = start;
        while (open.TryDequeue(out int node, out _))
        {
            if (isDone[node])
                continue;
            isDone[node] = true;
            if (Distance(node, goal) < Distance(nearest, goal))
                nearest = node;
            if (node == goal)
                break;
            for (int dy = -1; dy <= 1; dy++)
                for (int dx = -1; dx <= 1; dx++)
                    if ((dx | dy) != 0 && Step(node, dx, dy) is >= 0 and var next && cost[node] + ((dx & dy) == 0 ? 1 : Diagonal) is var sum
                        && sum < cost[next])
                    {
                        (cost[next], cameFrom[next]) = (sum, node);
                        open.Enqueue(next, sum + Distance(next, goal));
                    }
        }
        return nearest;
    }

    /// <summary>
    /// Returns the neighbouring cell, or -1 if it is blocked. Diagonal steps need both cells beside them to be free. From a blocked cell
    /// all steps are allowed, so that a character can leave an obstacle.
    /// </summary>
    private int Step(int node, int dx, int dy)
    {
        int x = node % width + dx, y = node / width + dy;
        if (x < 0 || y < 0 || x >= width || y >= depth)
            return -1;
        bool isBlocked = isTaken[y * width + x] || isTaken[y * width + x - dx] || isTaken[(y - dy) * width + x];
        return isBlocked && !isTaken[node] ? -1 : y * width + x;
    }

    private float Distance(int a, int b)
    {
        int x = Math.Abs(a % width - b % width), y = Math.Abs(a / width - b / width);
        return Math.Max(x, y) + (Diagonal - 1) * Math.Min(x, y);
    }

    private bool IsOpenBetween(Vector2 a, Vector2 b)
    {
        int steps = (int)(Vector2.Distance(a, b) / nodeSize * 2) + 1;
        for (int i = 0; i <= steps; i++)
            if (isTaken[NodeAt(Vector2.Lerp(a, b, i / (float)steps))])
                return false;
        return true;
    }

    private int NodeAt(Vector2 place)
    {
        Vector2 step = (place - Corner) / nodeSize;
        return Math.Clamp((int)step.Y, 0, depth - 1) * width + Math.Clamp((int)step.X, 0, width - 1);
    }

    private Vector2 PlaceOf(int node) => Corner + new Vector2(node % width + 0.5f, node / width + 0.5f) * nodeSize;
}

public static class PathfindingUtil
{
    public static GridGraph? GetGraphByName(string graphName)
    {
        foreach (GridGraph graph in GridGraph.All)
            if (graph.graphName == graphName)
                return graph;
        return null;
    }

    public static GridGraph? GetGraphByMask(uint mask)
    {
        foreach (GridGraph graph in GridGraph.All)
            if ((graph.Mask & mask) != 0)
                return graph;
        return null;
    }
}
