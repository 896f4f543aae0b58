namespace Tolvane.Merrowdale.EventsData;

public class ViewEventTolStoreUpdateRequestedData : EventData;

public class ViewEventTolStorePurchaseRequestedData : EventData
{
    public string offerId = "";

    /// <summary>The other way to pay, where there is one; none for the offer's own price.</summary>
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
