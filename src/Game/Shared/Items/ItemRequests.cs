namespace Tolvane.Merrowdale.EventsData;

public class ViewEventItemPressedData : EventData
{
    public long itemInstanceId;
}

public class ViewEventItemBoxClaimData : EventData
{
    public string itemBoxId = "";
}

/// <summary>A thing has come to rest where it fell, or was seen on its way to a counter.</summary>
public class ViewEventItemDropCompleteData : EventData
{
    public long itemInstanceId;
    public bool isSingleFlyUp;
}
