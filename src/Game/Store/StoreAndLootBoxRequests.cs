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
    public int offerIndex;
}

public class ViewEventDecorSeriesPurchaseRequestedData : EventData
{
    public int stepIndex;
}

public partial class EventDataPool
{
    public ViewEventLootBoxOpenRequestedData GetViewEventLootBoxOpenRequestedData(List<LootChest> keys)
    {
        ViewEventLootBoxOpenRequestedData data = GetFromPool<ViewEventLootBoxOpenRequestedData>();
        data.keys = keys;
        return data;
    }

    public ViewEventTolStoreUpdateRequestedData GetViewEventTolStoreUpdateRequestedData() => GetFromPool<ViewEventTolStoreUpdateRequestedData>();

    public ViewEventTolStorePurchaseRequestedData GetViewEventTolStorePurchaseRequestedData(string offerId)
    {
        ViewEventTolStorePurchaseRequestedData data = GetFromPool<ViewEventTolStorePurchaseRequestedData>();
        data.offerId = offerId;
        return data;
    }

    public ViewEventGuaranteedKeysClaimClickedData GetViewEventGuaranteedKeysClaimClickedData() => GetFromPool<ViewEventGuaranteedKeysClaimClickedData>();

    public ViewEventEndlessOfferPurchaseRequestedData GetViewEventEndlessOfferPurchaseRequestedData(int offerIndex)
    {
        ViewEventEndlessOfferPurchaseRequestedData data = GetFromPool<ViewEventEndlessOfferPurchaseRequestedData>();
        data.offerIndex = offerIndex;
        return data;
    }

    public ViewEventDecorSeriesPurchaseRequestedData GetViewEventDecorSeriesPurchaseRequestedData(int stepIndex)
    {
        ViewEventDecorSeriesPurchaseRequestedData data = GetFromPool<ViewEventDecorSeriesPurchaseRequestedData>();
        data.stepIndex = stepIndex;
        return data;
    }
}
