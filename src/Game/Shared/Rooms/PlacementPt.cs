using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A named point of a room. Its id is the name of its object.</summary>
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

    public PlacementSettings ToPlacementSettings() =>
        new(isFaceRight, GetPositionInRoomSpace(), GetScale(), RoomView?.GetSortingOrder() ?? 0);

    /// <summary>Adds the point and the points that belong to it to the map, by id. If an id occurs twice, the first point stays.</summary>
    public virtual void AddAllPlacements(Dictionary<string, PlacementPt> map) => AddPlacement(map, this);

    /// <summary>Adds a single point, without those that belong to it.</summary>
    protected static void AddPlacement(Dictionary<string, PlacementPt> map, PlacementPt point)
    {
        if (point.placementId == "")
            throw new InvalidOperationException("[PlacementPt].AddAllPlacements placementId cannot be null or empty!");
        map.TryAdd(point.placementId, point);
    }

    protected static void AddAllPlacements(Dictionary<string, PlacementPt> map, params ReadOnlySpan<PlacementPt?> points)
    {
        foreach (PlacementPt? point in points)
            point?.AddAllPlacements(map);
    }
}

public class PlacementObject : PlacementPt;

public class PlacementSeat : PlacementPt;

/// <summary>The ids of a seat at a table and of the point from which it is served.</summary>
public readonly record struct TableIds(string seatPlacementId, string servePlacementId);

/// <summary>A table with its seats, and the points from which they are served.</summary>
public abstract class PlacementTable : PlacementObject
{
    public abstract TableIds[] GetAllTableIds();
}

/// <summary>A table for one guest.</summary>
public class PlacementTableSingle : PlacementTable
{
    public PlacementSeat? guestPt;
    public PlacementPt? servePt;

    public override TableIds[] GetAllTableIds() => [new TableIds(guestPt!.placementId, servePt!.placementId)];

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, guestPt, servePt);
    }
}

/// <summary>A planter. Gardeners harvest in front of it. The shipped logic module doesn't use <see cref="harvestLine"/>.</summary>
public class PlacementCrop : PlacementObject
{
    [MayBeMissing] public PlacementLine? harvestLine;

    public override void AddAllPlacements(Dictionary<string, PlacementPt> map)
    {
        base.AddAllPlacements(map);
        AddAllPlacements(map, harvestLine);
    }
}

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
        foreach (PlacementPt point in staffSpawnPoints)
            AddPlacement(map, point);
    }
}

/// <summary>A connection between two points of a room. The shipped logic module doesn't use it.</summary>
public class PlacementConnectorSet : PlacementPt
{
    public PlacementPt? from, to;
}
