using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>Purchases in an event are stored with the event, so that their limits end with it.</summary>
internal static class SalesOfEvents
{
    /// <summary>The event that must run for a shelf of the shop to have offers; None if it always has some.</summary>
    internal static Uses EventOf(string? shelf) => shelf switch
    {
        nameof(TolStoreData.festDailySets) or nameof(TolStoreData.festOfferSets) or nameof(TolStoreData.tolSpecialOfferSets) =>
            Uses.Festival,
        nameof(TolStoreData.mergeEnergySets) or nameof(TolStoreData.mergeOfferSets) or nameof(TolStoreData.mergeOutfitAndSpawnerSets) =>
            Uses.School,
        nameof(TolStoreData.petDailySets) or nameof(TolStoreData.petOfferSets) => Uses.Pet,
        _ => Uses.None,
    };

    internal static int Count(BaseGame game, string shelf, string offerId) => EventOf(shelf) switch
    {
        Uses.Festival => game.festivalManager.GetPurchaseCount(offerId),
        Uses.School => game.mergeEventManager.GetMergeEventPurchaseCount(offerId),
        Uses.Pet => game.petEventManager.GetPurchaseCount(offerId),
        _ => game.storeManager.GetPurchaseCount(offerId),
    };

    internal static void CountPurchase(BaseGame game, string offerId)
    {
        switch (EventOf(OfferRow.Find(offerId)?.Shelf))
        {
            case Uses.Festival: game.festivalManager.IncPurchaseCount(offerId); break;
            case Uses.School: game.mergeEventManager.IncMergeEventPurchaseCount(offerId); break;
            case Uses.Pet: game.petEventManager.IncPurchaseCount(offerId); break;
        }
    }
}
