/*
 * Carries the details of changes to staff and units to the listeners of the matching events. Unit
 * and UnitRoom get the unit events from EventDataPool, already filled, just before they raise
 * them.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventStaffUnlockedData : EventData
{
    public string newStaffUnitTemplateId = "";
}

public class ModelEventStaffCountChangedData : EventData
{
    public string floorId = "";
}

public class ModelEventUnitEnteredData : EventData
{
    public int updateFrame;
    public Unit unit = null!;
    /// <summary>
    /// UnitRoom passes its templateId here, not an instance ID.
    /// </summary>
    public string roomId = "";
    public PlacementSettings placementSettings;
}

public class ModelEventUnitExitedData : EventData
{
    public Unit unit = null!;
}

public class ModelEventUnitMovedData : EventData
{
    public Unit unit = null!;
    public Vector2 from;
    public Vector2 to;
}

public class ModelEventUnitStateChangedData : EventData
{
    public Unit unit = null!;
    /// <summary>
    /// Null when the unit had no state before. The new state is null when the unit leaves its room.
    /// </summary>
    public UnitState unitStateOld = null!;
    public UnitState unitStateNew = null!;
}

public class ModelEventUnitMoveStateChangedData : EventData
{
    public Unit unit = null!;
    public MoveState moveStateOld = null!;
    public MoveState moveStateNew = null!;
}

public class ModelEventUnitFaceDirectionData : EventData
{
    public Unit unit = null!;
    public bool isLeft;
}
