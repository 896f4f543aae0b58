namespace Tolvane.Merrowdale.EventsData;

public class ViewEventPerkUnlockRequestedData : EventData
{
    public string perkId = "";
}

/// <summary>Raised when the player chooses one of the variants of a perk.</summary>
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
