/*
 * Defines the events that report changes to offers, the store, the endless offer and the decor
 * series.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventOfferShownData : EventData
{
    public string offerId = "";
}

public class ModelEventTolStoreUpdatedData : SharedEventData;

public class ModelEventTolStorePurchasedData : SharedEventData
{
    public string offerId = "";
    /// <summary>
    /// Null until whoever creates the event assigns it, unlike offerId, which starts as an empty
    /// string and can be read at once.
    /// </summary>
    public List<LootResult> lootResults = null!;
}

public class ModelEventEndlessOfferChangedData : EventData
{
    public string oldEventId = "";
    public string newEventId = "";
}

public class ModelEventEndlessOfferPurchasedData : EventData
{
    public string eventId = "";
    public int purchaseIndex;
    public List<LootResult> claimed = null!;
}

public class ModelEventDecorSeriesChangedData : EventData;

public class ModelEventDecorSeriesPurchasedData : EventData
{
    public List<LootResult> claimed = null!;
}
