/*
 * Carries player input about a unit, identified by its instance ID.
 */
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
