namespace Tolvane.Merrowdale.EventsData;

public class ViewEventPerkUnlockRequestedData : EventData
{
    public string perkId = "";
}

public class ViewEventWatchAdBoostRequestedData : EventData;

public class ViewEventManualPerkPurchaseRequestedData : EventData
{
    public AutoUpgradeOption perk;
}
