namespace Tolvane.Merrowdale.EventsData;

public class ViewEventInvestorRewardDialogOpenData : EventData;

public class ViewEventInvestorRewardClaimRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventHarvestSpdBoostRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventMvSpdBoostRequestedData : EventData
{
    public int claimState = -1;
}

public class ViewEventBoostDialogOpenData : EventData
{
    public BoostType boostType;
}

public partial class EventDataPool
{
    public ViewEventBoostDialogOpenData GetViewEventBoostDialogOpenData(BoostType boostType)
    {
        ViewEventBoostDialogOpenData data = GetFromPool<ViewEventBoostDialogOpenData>();
        data.boostType = boostType;
        return data;
    }

    public ViewEventInvestorRewardDialogOpenData GetViewEventInvestorRewardDialogOpenData() => GetFromPool<ViewEventInvestorRewardDialogOpenData>();

    public ViewEventInvestorRewardClaimRequestedData GetViewEventInvestorRewardClaimRequestedData(int claimState)
    {
        ViewEventInvestorRewardClaimRequestedData data = GetFromPool<ViewEventInvestorRewardClaimRequestedData>();
        data.claimState = claimState;
        return data;
    }

    public ViewEventHarvestSpdBoostRequestedData GetViewEventHarvestSpdBoostRequestedData(int claimState)
    {
        ViewEventHarvestSpdBoostRequestedData data = GetFromPool<ViewEventHarvestSpdBoostRequestedData>();
        data.claimState = claimState;
        return data;
    }

    public ViewEventMvSpdBoostRequestedData GetViewEventMvSpdBoostRequestedData(int claimState)
    {
        ViewEventMvSpdBoostRequestedData data = GetFromPool<ViewEventMvSpdBoostRequestedData>();
        data.claimState = claimState;
        return data;
    }
}
