using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>What an event sells is counted by the event, so that the limits end with it.</summary>
internal static class SalesOfEvents
{
    internal static int Count(BaseGame game, string shelf, string offerId) => shelf switch
    {
        nameof(TolStoreData.festDailySets) or nameof(TolStoreData.festOfferSets) or nameof(TolStoreData.tolSpecialOfferSets) => game.festivalManager.GetPurchaseCount(offerId),
        nameof(TolStoreData.mergeOfferSets) or nameof(TolStoreData.mergeOutfitAndSpawnerSets) => game.mergeEventManager.GetMergeEventPurchaseCount(offerId),
        nameof(TolStoreData.petDailySets) or nameof(TolStoreData.petOfferSets) => game.petEventManager.GetPurchaseCount(offerId),
        _ => game.storeManager.GetPurchaseCount(offerId),
    };

    internal static void Note(BaseGame game, string offerId)
    {
        switch (OfferRow.Find(offerId)?.Shelf)
        {
            case nameof(TolStoreData.festDailySets) or nameof(TolStoreData.festOfferSets) or nameof(TolStoreData.tolSpecialOfferSets): game.festivalManager.IncPurchaseCount(offerId); break;
            case nameof(TolStoreData.mergeOfferSets) or nameof(TolStoreData.mergeOutfitAndSpawnerSets): game.mergeEventManager.IncMergeEventPurchaseCount(offerId); break;
            case nameof(TolStoreData.petDailySets) or nameof(TolStoreData.petOfferSets): game.petEventManager.IncPurchaseCount(offerId); break;
        }
    }
}
