namespace Tolvane.Merrowdale.EventsData;

public class ViewEventItemPressedData : EventData
{
    public long itemInstanceId;
}

public class ViewEventItemBoxClaimData : EventData
{
    public string itemBoxId = "";
}

/// <summary>Reports that a dropped item has landed or reached a counter. The shipped logic module doesn't raise this event.</summary>
public class ViewEventItemDropCompleteData : EventData
{
    public long itemInstanceId;
    public bool isSingleFlyUp;
}
