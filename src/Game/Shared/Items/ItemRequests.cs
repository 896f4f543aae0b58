namespace Tolvane.Merrowdale.EventsData;

public class ViewEventItemPressedData : EventData
{
    public long itemInstanceId;
}

public class ViewEventItemBoxClaimData : EventData
{
    public string itemBoxId = "";
}

public class ViewEventItemDropCompleteData : EventData
{
    public long itemInstanceId;
    public bool isSingleFlyUp;
}

public partial class EventDataPool
{
    public ViewEventItemPressedData GetViewEventItemPressedData(long itemInstanceId)
    {
        ViewEventItemPressedData data = GetFromPool<ViewEventItemPressedData>();
        data.itemInstanceId = itemInstanceId;
        return data;
    }

    public ViewEventItemBoxClaimData GetViewEventItemBoxClaimData(string itemBoxId)
    {
        ViewEventItemBoxClaimData data = GetFromPool<ViewEventItemBoxClaimData>();
        data.itemBoxId = itemBoxId;
        return data;
    }

    public ViewEventItemDropCompleteData GetViewEventItemDropCompleteData(long itemInstanceId, bool isSingleFlyUp)
    {
        ViewEventItemDropCompleteData data = GetFromPool<ViewEventItemDropCompleteData>();
        (data.itemInstanceId, data.isSingleFlyUp) = (itemInstanceId, isSingleFlyUp);
        return data;
    }
}
