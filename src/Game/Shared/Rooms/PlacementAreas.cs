/*
 * Chooses random positions on a line or in a rectangle, avoiding recent ones. Both shapes hand
 * their draws to a RecentDraws of their own, which remembers the last two results and redraws when
 * a new one is too close. PlacementLine compares fractions of its length, while PlacementRect
 * compares distances in room units.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A line on which random positions are chosen, each at some distance from the last two.</summary>
public class PlacementLine : PlacementPt
{
    private const float MinGap = 0.15f;

    public PlacementPt? start, end;

    private readonly RecentDraws<float> randomRanges = new(static (a, b) => MathF.Abs(a - b));

    public static Vector2 GetPosOnLine(Vector2 startPos, Vector2 endPos, float percent) =>
        Vector2.Lerp(startPos, endPos, Math.Clamp(percent, 0, 1));

    public Vector2 GetRandomPosOnLine(Vector2 startPos, Vector2 endPos) => GetPosOnLine(startPos, endPos, DrawPercent());

    public Vector2 GetRandomPosOnLineInRoomSpace() => GetPercentPosOnLineInRoomSpace(DrawPercent());

    public Vector2 GetRandomPosOnLineInWorldPos() => GetPercentPosOnLineInWorldSpace(DrawPercent());

    public Vector2 GetMidPosInRoomSpace() => GetPercentPosOnLineInRoomSpace(0.5f);

    /// <summary>
    /// Both ends must be assigned. A percent outside 0 to 1 is clamped, so 1.3 gives the end point.
    /// </summary>
    public Vector2 GetPercentPosOnLineInRoomSpace(float percent) =>
        GetPosOnLine(Flat(start!.GetPositionInRoomSpace()), Flat(end!.GetPositionInRoomSpace()), percent);

    public Vector2 GetPercentPosOnLineInWorldSpace(float percent) =>
        GetPosOnLine(Flat(start!.GetPositionInWorldSpace()), Flat(end!.GetPositionInWorldSpace()), percent);

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        // Entering the ends in the map also lets the room initialize them, which their room
        // positions depend on.
        AddAllPlacements(map, start, end);
    }

    private float DrawPercent() => randomRanges.Draw(static () => GlobalRandom.Range(0f, 1f), MinGap);

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
}

/// <summary>An area in which characters walk to random positions.</summary>
public class PlacementRect : PlacementPt
{
    public Vector2 size = Vector2.One;

    /// <summary>Minimum distance to the last two positions, in room units (not a percentage).</summary>
    public float minDistPercentFromPrevPos = 0.25f;

    private readonly RecentDraws<Vector2> prevPos_ = new(Vector2.Distance);

    public Vector2 GetRandomPosInRoomPos()
    {
        Vector3 middle = GetPositionInRoomSpace();
        // The point is the centre: with X at 3 and a width of 2, results lie between 2 and 4.
        return prevPos_.Draw(
            () => new Vector2(middle.X + size.X * GlobalRandom.Range(-0.5f, 0.5f), middle.Y + size.Y * GlobalRandom.Range(-0.5f, 0.5f)),
            minDistPercentFromPrevPos);
    }

    public Vector2 GetRandomPosInWorldPos()
    {
        // Draws in room space first, so that both methods share one history in the same units.
        var place = new Vector3(GetRandomPosInRoomPos(), 0);
        Vector3 world = RoomView?.RoomToWorldPosition(place) ?? place;
        return new Vector2(world.X, world.Y);
    }
}

/// <summary>Chooses random values that differ from the last two, so that characters don't all go to the same spot.</summary>
internal sealed class RecentDraws<T>(Func<T, T, float> distance)
{
    private const int Kept = 2, MostTries = 10;

    private readonly List<T> last = [];

    internal T Draw(Func<T> draw, float minDistance)
    {
        T drawn = draw();
        // The first draw counts as a try, so there are at most ten; the tenth is accepted even if
        // too close, which ends the loop in small areas. With 0.3 and 0.5 remembered and a gap of
        // 0.15, 0.4 is redrawn and 0.7 is kept.
        for (int i = 1; i < MostTries && last.Exists(old => distance(old, drawn) < minDistance); i++)
            drawn = draw();
        last.Add(drawn);
        if (last.Count > Kept)
            last.RemoveAt(0);
        return drawn;
    }
}
