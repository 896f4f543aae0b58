namespace Tolvane.Merrowdale.EventsData;

public class ViewEventItemPressedData : EventData
{
    public long itemInstanceId;
}

public class ViewEventItemBoxClaimData : EventData
{
    public string itemBoxId = "";
}

/// <summary>Raised when an item has landed, or has been shown flying to a counter.</summary>
public class ViewEventItemDropCompleteData : EventData
{
    public long itemInstanceId;
    public bool isSingleFlyUp;
}
