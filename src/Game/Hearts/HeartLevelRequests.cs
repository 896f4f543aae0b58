namespace Tolvane.Merrowdale.EventsData;

public class ViewEventHeartLvlUpRequestedData : EventData;

public partial class EventDataPool
{
    public ViewEventHeartLvlUpRequestedData GetViewEventHeartLvlUpRequestedData() => GetFromPool<ViewEventHeartLvlUpRequestedData>();
}
