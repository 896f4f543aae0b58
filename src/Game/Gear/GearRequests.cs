namespace Tolvane.Merrowdale.EventsData;

public class ViewEventGearLvlUpRequestedData : EventData
{
    public long targetGid;
    public List<long> feederGids = null!;
}

public class ViewEventBlueprintCraftRequestedData : EventData
{
    public long targetGid;
    public List<long> feederGids = null!;
}

public partial class EventDataPool
{
    public ViewEventGearLvlUpRequestedData GetViewEventGearLvlUpRequestedData(long targetGid, List<long> feederGids)
    {
        ViewEventGearLvlUpRequestedData data = GetFromPool<ViewEventGearLvlUpRequestedData>();
        (data.targetGid, data.feederGids) = (targetGid, feederGids);
        return data;
    }

    public ViewEventBlueprintCraftRequestedData GetViewEventBlueprintCraftRequestedData(long targetGid, List<long> feederGids)
    {
        ViewEventBlueprintCraftRequestedData data = GetFromPool<ViewEventBlueprintCraftRequestedData>();
        (data.targetGid, data.feederGids) = (targetGid, feederGids);
        return data;
    }
}
