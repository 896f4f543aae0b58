namespace Tolvane.Merrowdale.EventsData;

public class ViewEventAfkRewardsClaimRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventGardenPrestigeRequestedData : EventData;

public class ViewEventYardPrestigeRequestedData : EventData;

public partial class EventDataPool
{
    public ViewEventAfkRewardsClaimRequestedData GetViewEventAfkRewardsClaimRequestedData(int claimState)
    {
        ViewEventAfkRewardsClaimRequestedData data = GetFromPool<ViewEventAfkRewardsClaimRequestedData>();
        data.claimState = claimState;
        return data;
    }

    public ViewEventGardenPrestigeRequestedData GetViewEventPrestigeRequestedData() => GetFromPool<ViewEventGardenPrestigeRequestedData>();

    public ViewEventYardPrestigeRequestedData GetViewEventYardPrestigeRequestedData() => GetFromPool<ViewEventYardPrestigeRequestedData>();
}
