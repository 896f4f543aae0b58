using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Finds the paths of one character on the navigation grid of its mode.</summary>
public sealed class Seeker : Component
{
    private static readonly List<Vector2> way = [];

    /// <summary>Mask of the navigation grid; without a grid, paths are straight lines.</summary>
    [RuntimeOnly] public uint graphMask;

    /// <summary>Finds a path between two positions in a room. The path is calculated once; the walk then follows its corners.</summary>
    public WalkPath StartPath(BaseRoomView room, Vector2 from, Vector2 to)
    {
        if (PathfindingUtil.GetGraphByMask(graphMask) is not { } ground)
            return new WalkPath(from, to);
        ground.FindPath(World(from), World(to), way);
        var corners = new Vector2[way.Count];
        for (int i = 0; i < corners.Length; i++)
        {
            Vector3 corner = room.WorldToRoomPosition(new Vector3(way[i], 0));
            corners[i] = new Vector2(corner.X, corner.Y);
        }
        return new WalkPath(corners);

        Vector2 World(Vector2 place) =>
            room.RoomToWorldPosition(new Vector3(place, 0)) is var world ? new Vector2(world.X, world.Y) : default;
    }
}
