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
