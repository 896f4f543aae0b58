/*
 * Defines the events that carry requests concerning loot boxes, the store and its offers; those
 * without fields say all by their type.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventLootBoxOpenRequestedData : EventData
{
    public List<LootChest> keys = null!;
}

public class ViewEventTolStoreUpdateRequestedData : EventData;

public class ViewEventTolStorePurchaseRequestedData : EventData
{
    public string offerId = "";
}

public class ViewEventGuaranteedKeysClaimClickedData : EventData;

public class ViewEventEndlessOfferPurchaseRequestedData : EventData
{
    /// <summary>
    /// Reads as 0 if never set, just like a request for index 0.
    /// </summary>
    public int offerIndex;
}

public class ViewEventDecorSeriesPurchaseRequestedData : EventData
{
    public int stepIndex;
}
