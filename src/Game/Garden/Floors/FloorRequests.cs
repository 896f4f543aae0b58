/*
 * Defines event payloads that identify a floor by its id, except the auto-upgrade request, which
 * carries no data of its own.
 */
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
