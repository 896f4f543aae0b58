namespace Tolvane.Merrowdale.EventsData;

public class ViewEventPerkUnlockRequestedData : EventData
{
    public string perkId = "";
}

/// <summary>One of the things that a perk can become.</summary>
public class ViewEventPerkSelectedData : EventData
{
    public string perkId = "";
    public int perkIndex;
}

public class ViewEventWatchAdBoostRequestedData : EventData;

public class ViewEventManualPerkPurchaseRequestedData : EventData
{
    public AutoUpgradeOption perk;
}
