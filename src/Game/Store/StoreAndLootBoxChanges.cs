/*
 * Defines the events that report changes in loot boxes, offers and the store, and the pool methods
 * that prepare them. A caller asks EventDataPool for an event, and the matching method takes an
 * instance from the pool, writes its arguments into the fields and returns it. Sending the event
 * is left to the caller. Because instances come from a pool, each method has to set every field
 * that its event declares, or a value from earlier use could remain.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventLootBoxOpenedData : EventData
{
    /// <summary>
    /// Both lists stay null until GetModelEventLootBoxOpenedData assigns them, so an event created
    /// in another way must set them itself.
    /// </summary>
    public List<LootChest> keys = null!;
    public List<LootChest> rewards = null!;
}

public class ModelEventLootBoxOpenedOnlyData : EventData
{
    public string lootboxTemplateId = "";
}

public class ModelEventFeaturedLootBoxOpenedGuaranteedProgressData : EventData
{
    public int oldCount;
    public int newCount;
}

public class ModelEventOfferShownData : EventData
{
    public string offerId = "";
}

public class ModelEventTolStoreUpdatedData : SharedEventData;

public class ModelEventTolStorePurchasedData : SharedEventData
{
    public string offerId = "";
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

public partial class EventDataPool
{
    /// <summary>
    /// Stores the caller's lists themselves, not copies, so changes that the caller makes to them
    /// later also show in the event.
    /// </summary>
    public ModelEventLootBoxOpenedData GetModelEventLootBoxOpenedData(List<LootChest> keys, List<LootChest> rewards)
    {
        ModelEventLootBoxOpenedData data = GetFromPool<ModelEventLootBoxOpenedData>();
        (data.keys, data.rewards) = (keys, rewards);
        return data;
    }

    public ModelEventLootBoxOpenedOnlyData GetModelEventLootBoxOpenedOnlyData(string lootboxTemplateId)
    {
        ModelEventLootBoxOpenedOnlyData data = GetFromPool<ModelEventLootBoxOpenedOnlyData>();
        data.lootboxTemplateId = lootboxTemplateId;
        return data;
    }

    /// <summary>
    /// Takes both counts as they are: neither their order nor their range is checked, and the
    /// difference is left to the receiver.
    /// </summary>
    public ModelEventFeaturedLootBoxOpenedGuaranteedProgressData GetModelEventFeaturedLootBoxOpenedGuaranteedProgressData(int oldCount, int newCount)
    {
        ModelEventFeaturedLootBoxOpenedGuaranteedProgressData data = GetFromPool<ModelEventFeaturedLootBoxOpenedGuaranteedProgressData>();
        (data.oldCount, data.newCount) = (oldCount, newCount);
        return data;
    }

    public ModelEventOfferShownData GetModelEventOfferShownData(string offerId)
    {
        ModelEventOfferShownData data = GetFromPool<ModelEventOfferShownData>();
        data.offerId = offerId;
        return data;
    }

    /// <summary>
    /// Has no fields of its own to fill, but sets the inherited src to None, so that no other value
    /// remains from earlier use.
    /// </summary>
    public ModelEventTolStoreUpdatedData GetModelEventTolStoreUpdatedData()
    {
        ModelEventTolStoreUpdatedData data = GetFromPool<ModelEventTolStoreUpdatedData>();
        data.src = CoreGameType.None;
        return data;
    }

    /// <summary>
    /// Sets src as well as the declared fields, and shares the lootResults list with the caller.
    /// </summary>
    public ModelEventTolStorePurchasedData GetModelEventTolStorePurchasedData(string offerId, List<LootResult> lootResults)
    {
        ModelEventTolStorePurchasedData data = GetFromPool<ModelEventTolStorePurchasedData>();
        (data.offerId, data.lootResults) = (offerId, lootResults);
        data.src = CoreGameType.None;
        return data;
    }

    public ModelEventEndlessOfferChangedData GetModelEventEndlessOfferChangedData(string oldEventId, string newEventId)
    {
        ModelEventEndlessOfferChangedData data = GetFromPool<ModelEventEndlessOfferChangedData>();
        (data.oldEventId, data.newEventId) = (oldEventId, newEventId);
        return data;
    }

    /// <summary>
    /// Keeps a reference to the claimed list, so the caller should not clear or reuse it while the
    /// event is still being read.
    /// </summary>
    public ModelEventEndlessOfferPurchasedData GetModelEventEndlessOfferPurchasedData(string eventId, int purchaseIndex, List<LootResult> claimed)
    {
        ModelEventEndlessOfferPurchasedData data = GetFromPool<ModelEventEndlessOfferPurchasedData>();
        (data.eventId, data.purchaseIndex, data.claimed) = (eventId, purchaseIndex, claimed);
        return data;
    }

    /// <summary>
    /// Needs no assignments, since the event declares no fields.
    /// </summary>
    public ModelEventDecorSeriesChangedData GetModelEventDecorSeriesChangedData() => GetFromPool<ModelEventDecorSeriesChangedData>();

    public ModelEventDecorSeriesPurchasedData GetModelEventDecorSeriesPurchasedData(List<LootResult> claimed)
    {
        ModelEventDecorSeriesPurchasedData data = GetFromPool<ModelEventDecorSeriesPurchasedData>();
        data.claimed = claimed;
        return data;
    }
}
