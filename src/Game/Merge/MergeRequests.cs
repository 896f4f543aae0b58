namespace Tolvane.Merrowdale.EventsData;

public class ViewEventMergeEventViewOpenData : EventData;

public class ViewEventMergeOrderCompleteRequestedData : EventData
{
    public uint orderId;
}

public class ViewEventMergeDeleteItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

public class ViewEventMergeSellItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

public class ViewEventMergeClaimConsumableData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

public class ViewEventMergeEvolveItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

public class ViewEventMergeUnlockBubbleData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
    public SpecType costSpec;
}

public class ViewEventMergeResetGenCdData : EventData
{
    public MergeGenItem item = null!;
    public SpecType costType;
}

public partial class EventDataPool
{
    public ViewEventMergeEventViewOpenData GetViewEventMergeEventViewOpenData() => GetFromPool<ViewEventMergeEventViewOpenData>();

    public ViewEventMergeOrderCompleteRequestedData GetViewEventMergeOrderCompleteRequestedData(uint orderId)
    {
        ViewEventMergeOrderCompleteRequestedData data = GetFromPool<ViewEventMergeOrderCompleteRequestedData>();
        data.orderId = orderId;
        return data;
    }

    public ViewEventMergeDeleteItemData GetViewEventMergeDeleteItemRequestedData(int x, int y, MergeItem item)
    {
        ViewEventMergeDeleteItemData data = GetFromPool<ViewEventMergeDeleteItemData>();
        (data.x, data.y, data.item) = (x, y, item);
        return data;
    }

    public ViewEventMergeSellItemData GetViewEventMergeSellItemRequestedData(int x, int y, MergeItem item)
    {
        ViewEventMergeSellItemData data = GetFromPool<ViewEventMergeSellItemData>();
        (data.x, data.y, data.item) = (x, y, item);
        return data;
    }

    public ViewEventMergeClaimConsumableData GetViewEventMergeClaimConsumableRequestedData(int x, int y, MergeItem item)
    {
        ViewEventMergeClaimConsumableData data = GetFromPool<ViewEventMergeClaimConsumableData>();
        (data.x, data.y, data.item) = (x, y, item);
        return data;
    }

    public ViewEventMergeEvolveItemData GetViewEventMergeEvolveItemRequestedData(int x, int y, MergeItem item)
    {
        ViewEventMergeEvolveItemData data = GetFromPool<ViewEventMergeEvolveItemData>();
        (data.x, data.y, data.item) = (x, y, item);
        return data;
    }

    public ViewEventMergeUnlockBubbleData GetViewEventMergeUnlockBubbleRequestedData(int x, int y, MergeItem item, SpecType costSpec)
    {
        ViewEventMergeUnlockBubbleData data = GetFromPool<ViewEventMergeUnlockBubbleData>();
        (data.x, data.y, data.item, data.costSpec) = (x, y, item, costSpec);
        return data;
    }

    public ViewEventMergeResetGenCdData GetViewEventMergeResetGenCdRequestedData(MergeGenItem item, SpecType costType)
    {
        ViewEventMergeResetGenCdData data = GetFromPool<ViewEventMergeResetGenCdData>();
        (data.item, data.costType) = (item, costType);
        return data;
    }
}
