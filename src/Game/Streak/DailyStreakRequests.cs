namespace Tolvane.Merrowdale.EventsData;

public class ViewEventDailyStreakRepairRequestedData : EventData;

public class ViewEventDailyStreakStartOverRequestedData : EventData;

public class ViewEventDailyStreakRepairWithChargeRequestedData : EventData;

public partial class EventDataPool
{
    public ViewEventDailyStreakRepairRequestedData GetViewEventDailyStreakRepairRequestedData() => GetFromPool<ViewEventDailyStreakRepairRequestedData>();

    public ViewEventDailyStreakStartOverRequestedData GetViewEventDailyStreakStartOverRequestedData() => GetFromPool<ViewEventDailyStreakStartOverRequestedData>();

    public ViewEventDailyStreakRepairWithChargeRequestedData GetViewEventDailyStreakRepairWithChargeRequestedData() => GetFromPool<ViewEventDailyStreakRepairWithChargeRequestedData>();
}
