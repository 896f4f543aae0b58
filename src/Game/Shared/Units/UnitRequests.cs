namespace Tolvane.Merrowdale.EventsData;

public class ViewEventUnitClickedData : EventData
{
    public long unitInstanceId;
}

public class ViewEventMamaBearRewardSelectedData : EventData
{
    public long unitInstanceId;
    public int selectIndex;
}

public partial class EventDataPool
{
    public ViewEventUnitClickedData GetViewEventUnitClickedData(long unitInstanceId)
    {
        ViewEventUnitClickedData data = GetFromPool<ViewEventUnitClickedData>();
        data.unitInstanceId = unitInstanceId;
        return data;
    }

    public ViewEventMamaBearRewardSelectedData GetViewEventMamaBearRewardSelectedData(long unitInstanceId, int selectIndex)
    {
        ViewEventMamaBearRewardSelectedData data = GetFromPool<ViewEventMamaBearRewardSelectedData>();
        (data.unitInstanceId, data.selectIndex) = (unitInstanceId, selectIndex);
        return data;
    }
}
