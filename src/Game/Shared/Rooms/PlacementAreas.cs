using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A line to stand on. Places drawn one after the other keep apart.</summary>
public class PlacementLine : PlacementPt
{
    private const float LeastGap = 0.15f;
    private const int Memory = 2, Tries = 10;

    public PlacementPt? start, end;

    private readonly List<float> randomRanges = [];

    public Vector2 GetRandomPosOnLineInWorldPos() => GetRandomPosOnLine(To2D(start!.GetPositionInWorldSpace()), To2D(end!.GetPositionInWorldSpace()));

    public Vector2 GetRandomPosOnLineInRoomSpace() => GetRandomPosOnLine(To2D(start!.GetPositionInRoomSpace()), To2D(end!.GetPositionInRoomSpace()));

    public Vector2 GetMidPosInRoomSpace() => GetPercentPosOnLineInRoomSpace(0.5f);

    public Vector2 GetPercentPosOnLineInWorldSpace(float percent) => GetPosOnLine(To2D(start!.GetPositionInWorldSpace()), To2D(end!.GetPositionInWorldSpace()), percent);

    public Vector2 GetPercentPosOnLineInRoomSpace(float percent) => GetPosOnLine(To2D(start!.GetPositionInRoomSpace()), To2D(end!.GetPositionInRoomSpace()), percent);

    public static Vector2 GetPosOnLine(Vector2 startPos, Vector2 endPos, float percent) => Vector2.Lerp(startPos, endPos, Math.Clamp(percent, 0, 1));

    public Vector2 GetRandomPosOnLine(Vector2 startPos, Vector2 endPos)
    {
        float place = GlobalRandom.Value;
        for (int i = 1; i < Tries && randomRanges.Exists(used => MathF.Abs(used - place) < LeastGap); i++)
            place = GlobalRandom.Value;
        randomRanges.Add(place);
        if (randomRanges.Count > Memory)
            randomRanges.RemoveAt(0);
        return GetPosOnLine(startPos, endPos, place);
    }

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, start, end);
    }

    private static Vector2 To2D(Vector3 point) => new(point.X, point.Y);
}

/// <summary>An area to stand in, drawn from like a line.</summary>
public class PlacementRect : PlacementPt
{
    private const int Memory = 2, Tries = 10;

    public Vector2 size = Vector2.One;

    /// <summary>In units of the room.</summary>
    public float minDistPercentFromPrevPos = 0.25f;

    private readonly List<Vector2> prevPos_ = [];

    public Vector2 GetRandomPosInRoomPos()
    {
        Vector3 centre = GetPositionInRoomSpace();
        Vector2 place = Draw(centre);
        for (int i = 1; i < Tries && prevPos_.Exists(used => Vector2.Distance(used, place) < minDistPercentFromPrevPos); i++)
            place = Draw(centre);
        prevPos_.Add(place);
        if (prevPos_.Count > Memory)
            prevPos_.RemoveAt(0);
        return place;
    }

    public Vector2 GetRandomPosInWorldPos()
    {
        Vector2 place = GetRandomPosInRoomPos();
        Vector3 world = RoomView?.RoomToWorldPosition(new Vector3(place, 0)) ?? new Vector3(place, 0);
        return new Vector2(world.X, world.Y);
    }

    private Vector2 Draw(Vector3 centre) => new(centre.X + size.X * (GlobalRandom.Value - 0.5f), centre.Y + size.Y * (GlobalRandom.Value - 0.5f));
}
