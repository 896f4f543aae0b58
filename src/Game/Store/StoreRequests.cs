namespace Tolvane.Merrowdale.EventsData;

public class ViewEventTolStoreUpdateRequestedData : EventData;

public class ViewEventTolStorePurchaseRequestedData : EventData
{
    public string offerId = "";

    /// <summary>
    /// An alternative currency for the payment; None for the offer's own price. The caller sets it after taking the event from its pool.
    /// </summary>
    public SpecType payWith;
}

public class ViewEventEndlessOfferPurchaseRequestedData : EventData
{
    public int offerIndex;
}

public class ViewEventDecorSeriesPurchaseRequestedData : EventData
{
    public int stepIndex;
}

public partial class EventDataPool
{
    public ViewEventTolStorePurchaseRequestedData GetViewEventTolStorePurchaseRequestedData(string offerId)
    {
        ViewEventTolStorePurchaseRequestedData data = GetFromPool<ViewEventTolStorePurchaseRequestedData>();
        (data.offerId, data.payWith) = (offerId, SpecType.None);
        return data;
    }
}
