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

public partial class EventDataPool
{
    public ModelEventStaffUnlockedData GetModelEventStaffUnlockedData(string newStaffUnitTemplateId)
    {
        ModelEventStaffUnlockedData data = GetFromPool<ModelEventStaffUnlockedData>();
        data.newStaffUnitTemplateId = newStaffUnitTemplateId;
        return data;
    }

    public ModelEventStaffCountChangedData GetModelEventStaffCountChangedData(string floorId)
    {
        ModelEventStaffCountChangedData data = GetFromPool<ModelEventStaffCountChangedData>();
        data.floorId = floorId;
        return data;
    }

    public ModelEventUnitEnteredData GetModelEventUnitEnteredData(int updateFrame, Unit unit, string roomId, PlacementSettings placementSettings)
    {
        ModelEventUnitEnteredData data = GetFromPool<ModelEventUnitEnteredData>();
        (data.updateFrame, data.unit, data.roomId, data.placementSettings) = (updateFrame, unit, roomId, placementSettings);
        return data;
    }

    public ModelEventUnitExitedData GetModelEventUnitExitedData(Unit unit)
    {
        ModelEventUnitExitedData data = GetFromPool<ModelEventUnitExitedData>();
        data.unit = unit;
        return data;
    }

    public ModelEventUnitMovedData GetModelEventUnitMovedData(Unit unit, Vector2 from, Vector2 to)
    {
        ModelEventUnitMovedData data = GetFromPool<ModelEventUnitMovedData>();
        (data.unit, data.from, data.to) = (unit, from, to);
        return data;
    }

    public ModelEventUnitStateChangedData GetModelEventUnitStateChangedData(Unit unit, UnitState unitStateOld, UnitState unitStateNew)
    {
        ModelEventUnitStateChangedData data = GetFromPool<ModelEventUnitStateChangedData>();
        (data.unit, data.unitStateOld, data.unitStateNew) = (unit, unitStateOld, unitStateNew);
        return data;
    }

    public ModelEventUnitMoveStateChangedData GetModelEventUnitMoveStateChangedData(Unit unit, MoveState moveStateOld, MoveState moveStateNew)
    {
        ModelEventUnitMoveStateChangedData data = GetFromPool<ModelEventUnitMoveStateChangedData>();
        (data.unit, data.moveStateOld, data.moveStateNew) = (unit, moveStateOld, moveStateNew);
        return data;
    }

    public ModelEventUnitFaceDirectionData GetModelEventUnitFaceDirectionData(Unit unit, bool isLeft)
    {
        ModelEventUnitFaceDirectionData data = GetFromPool<ModelEventUnitFaceDirectionData>();
        (data.unit, data.isLeft) = (unit, isLeft);
        return data;
    }
}
