namespace Tolvane.Merrowdale.EventsData;

public class ViewEventPerkUnlockRequestedData : EventData
{
    public string perkId = "";
}

public class ViewEventWatchAdBoostRequestedData : EventData;

public class ViewEventPerkSelectedData : EventData
{
    public string perkId = "";
    public int perkIndex;
}

public class ViewEventManualPerkPurchaseRequestedData : EventData
{
    public AutoUpgradeOption perk;
}

public partial class EventDataPool
{
    public ViewEventPerkUnlockRequestedData GetViewEventPerkUnlockRequestedData(string perkId)
    {
        ViewEventPerkUnlockRequestedData data = GetFromPool<ViewEventPerkUnlockRequestedData>();
        data.perkId = perkId;
        return data;
    }

    public ViewEventWatchAdBoostRequestedData GetViewEventWatchAdBoostRequestedData() => GetFromPool<ViewEventWatchAdBoostRequestedData>();

    public ViewEventPerkSelectedData GetViewEventPerkSelectedData(string perkId, int perkIndex)
    {
        ViewEventPerkSelectedData data = GetFromPool<ViewEventPerkSelectedData>();
        (data.perkId, data.perkIndex) = (perkId, perkIndex);
        return data;
    }

    public ViewEventManualPerkPurchaseRequestedData GetViewEventManualPerkPurchaseRequestedData(AutoUpgradeOption perk)
    {
        ViewEventManualPerkPurchaseRequestedData data = GetFromPool<ViewEventManualPerkPurchaseRequestedData>();
        data.perk = perk;
        return data;
    }
}
