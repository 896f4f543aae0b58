/*
 * Payloads for the events by which the merge views ask for something to be done, such as
 * completing an order or deleting, selling, evolving or unlocking an item. They hold data only and
 * check nothing, so whoever fills one that has an item must set it, as it starts out null.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventMergeEventViewOpenData : EventData;

public class ViewEventMergeOrderCompleteRequestedData : EventData
{
    public uint orderId;
}

[LentBy("GetViewEventMergeDeleteItemRequestedData")]
public class ViewEventMergeDeleteItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

[LentBy("GetViewEventMergeSellItemRequestedData")]
public class ViewEventMergeSellItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

[LentBy("GetViewEventMergeClaimConsumableRequestedData")]
public class ViewEventMergeClaimConsumableData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

[LentBy("GetViewEventMergeEvolveItemRequestedData")]
public class ViewEventMergeEvolveItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
}

[LentBy("GetViewEventMergeUnlockBubbleRequestedData")]
public class ViewEventMergeUnlockBubbleData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
    public SpecType costSpec;
}

[LentBy("GetViewEventMergeResetGenCdRequestedData")]
public class ViewEventMergeResetGenCdData : EventData
{
    /// <summary>
    /// Typed as a generator because the cooldown, cdUntil, exists on MergeGenItem and not on
    /// MergeItem.
    /// </summary>
    public MergeGenItem item = null!;
    public SpecType costType;
}
