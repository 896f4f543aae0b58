namespace Tolvane.Merrowdale.EventsData;

public class ViewEventItemPressedData : EventData
{
    public long itemInstanceId;
}

public class ViewEventItemBoxClaimData : EventData
{
    public string itemBoxId = "";
}
