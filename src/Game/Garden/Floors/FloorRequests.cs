namespace Tolvane.Merrowdale.EventsData;

public class ViewEventFloorUnlockRequestedData : EventData
{
    public string floorId = "";
}

public class ViewEventFloorLevelUpRequestedData : EventData
{
    public string floorId = "";
    public int lvlDelta;
}

public class ViewEventAutoUpgradeRequestedData : EventData;

public class ViewEventFloorRerollGardenerData : EventData
{
    public string floorId = "";
}

public partial class EventDataPool
{
    public ViewEventFloorUnlockRequestedData GetViewEventFloorUnlockRequestedData(string floorId)
    {
        ViewEventFloorUnlockRequestedData data = GetFromPool<ViewEventFloorUnlockRequestedData>();
        data.floorId = floorId;
        return data;
    }

    public ViewEventFloorLevelUpRequestedData GetViewEventFloorLevelUpRequestedData(string floorId, int lvlDelta)
    {
        ViewEventFloorLevelUpRequestedData data = GetFromPool<ViewEventFloorLevelUpRequestedData>();
        (data.floorId, data.lvlDelta) = (floorId, lvlDelta);
        return data;
    }

    public ViewEventAutoUpgradeRequestedData GetViewEventAutoUpgradeRequestedData() => GetFromPool<ViewEventAutoUpgradeRequestedData>();

    public ViewEventFloorRerollGardenerData GetViewEventFloorRerollGardenerData(string floorId)
    {
        ViewEventFloorRerollGardenerData data = GetFromPool<ViewEventFloorRerollGardenerData>();
        data.floorId = floorId;
        return data;
    }
}
