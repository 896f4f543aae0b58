namespace Tolvane.Merrowdale.EventsData;

public class ViewEventFestivalEventViewOpenData : EventData
{
    public bool isLastChance;
}

public class ViewEventFestivalAFKRewardClaimRequestedData : EventData;

public class ViewEventFestivalBearDropRequestedData : EventData;

public partial class EventDataPool
{
    public ViewEventFestivalEventViewOpenData GetViewEventFestivalEventViewOpenData(bool isLastChance)
    {
        ViewEventFestivalEventViewOpenData data = GetFromPool<ViewEventFestivalEventViewOpenData>();
        data.isLastChance = isLastChance;
        return data;
    }

    public ViewEventFestivalAFKRewardClaimRequestedData GetViewEventFestivalAFKRewardClaimRequestedData() => GetFromPool<ViewEventFestivalAFKRewardClaimRequestedData>();

    public ViewEventFestivalBearDropRequestedData GetViewEventFestivalBearDropRequestedData() => GetFromPool<ViewEventFestivalBearDropRequestedData>();
}
