namespace Tolvane.Merrowdale.EventsData;

public class ViewEventTolStoreUpdateRequestedData : EventData;

public class ViewEventTolStorePurchaseRequestedData : EventData
{
    public string offerId = "";

    /// <summary>The currency, if the player chose to pay with an alternative one; None for the offer's own price.</summary>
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
