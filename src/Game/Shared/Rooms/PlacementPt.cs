using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A point of a room, called like its object.</summary>
public class PlacementPt : Component
{
    public bool isFaceRight = true;

    public BaseRoomView? RoomView { get; private set; }

    public string placementId => GameObject.Name;

    public void Initialize(BaseRoomView roomView) => RoomView = roomView;

    public Transform GetPlacementTransform() => Transform;

    public Vector3 GetPositionInWorldSpace() => Transform.Position;

    public Vector3 GetPositionInRoomSpace() => RoomView?.WorldToRoomPosition(Transform.Position) ?? Transform.Position;

    public Vector3 GetScale() => Transform.LocalScale;

    public PlacementSettings ToPlacementSettings() => new(isFaceRight, GetPositionInRoomSpace(), GetScale(), RoomView?.GetSortingOrder() ?? 0);

    /// <summary>Enters the point, and those that belong to it, under their names. The first of a name stays.</summary>
    public virtual void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        if (placementId == "")
            throw new InvalidOperationException("[PlacementPt].AddAllPlacements placementId cannot be null or empty!");
        map.TryAdd(placementId, this);
    }

    protected static void AddAllPlacements(Dictionary<string, PlacementPt> map, params ReadOnlySpan<PlacementPt?> points)
    {
        foreach (PlacementPt? point in points)
            point?.AddAllPlacements(map);
    }
}

public class PlacementObject : PlacementPt;

public class PlacementSeat : PlacementPt;

/// <summary>A table for one guest, and where whoever serves it stands.</summary>
public class PlacementTableSingle : PlacementObject
{
    public PlacementSeat? guestPt;
    public PlacementPt? servePt;

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, guestPt, servePt);
    }
}

/// <summary>A planter; whoever harvests stands before it.</summary>
public class PlacementCrop : PlacementObject;

public class PlacementCropSet : PlacementPt
{
    public PlacementCrop[] crops = [];

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, crops);
    }
}

public class PlacementSet : PlacementPt
{
    public PlacementPt[] setPlacements = [];

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, setPlacements);
    }
}

public class PlacementStaffSet : PlacementPt
{
    public PlacementPt[] staffSpawnPoints = [];

    public PlacementPt? GetPlacementPtByIndex(int i) => ArrayUtil.IsValidIndex(i, staffSpawnPoints.Length) ? staffSpawnPoints[i] : null;

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, staffSpawnPoints);
    }
}

/// <summary>Anywhere between two points, but not where the last ones were.</summary>
public class PlacementLine : PlacementPt
{
    private const float MinGap = 0.15f;

    public PlacementPt? start, end;

    private readonly RecentDraws<float> randomRanges = new(static (a, b) => MathF.Abs(a - b));

    public Vector2 GetRandomPosOnLineInRoomSpace() => GetPercentPosOnLineInRoomSpace(randomRanges.Draw(static () => GlobalRandom.Range(0f, 1f), MinGap));

    public Vector2 GetPercentPosOnLineInRoomSpace(float percent)
    {
        Vector3 place = Vector3.Lerp(start!.GetPositionInRoomSpace(), end!.GetPositionInRoomSpace(), Math.Clamp(percent, 0, 1));
        return new Vector2(place.X, place.Y);
    }

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, start, end);
    }
}

/// <summary>Somewhere to stroll.</summary>
public class PlacementRect : PlacementPt
{
    public Vector2 size = Vector2.One;

    /// <summary>In units of the room.</summary>
    public float minDistPercentFromPrevPos = 0.25f;

    private readonly RecentDraws<Vector2> prevPos_ = new(Vector2.Distance);

    public Vector2 GetRandomPosInRoomPos()
    {
        Vector3 middle = GetPositionInRoomSpace();
        return prevPos_.Draw(() => new Vector2(middle.X + size.X * GlobalRandom.Range(-0.5f, 0.5f), middle.Y + size.Y * GlobalRandom.Range(-0.5f, 0.5f)), minDistPercentFromPrevPos);
    }
}

/// <summary>Remembers the last two draws, so that nobody goes where somebody has just gone.</summary>
internal sealed class RecentDraws<T>(Func<T, T, float> distance)
{
    private const int Kept = 2, MostTries = 10;

    private readonly List<T> last = [];

    internal T Draw(Func<T> draw, float minDistance)
    {
        T drawn = draw();
        for (int i = 1; i < MostTries && last.Exists(old => distance(old, drawn) < minDistance); i++)
            drawn = draw();
        last.Add(drawn);
        if (last.Count > Kept)
            last.RemoveAt(0);
        return drawn;
    }
}
