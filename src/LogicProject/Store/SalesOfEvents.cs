using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>
/// Counts purchases of offers that belong to an event. The counts are stored with the event, so that limits on purchases end with it.
/// </summary>
internal static class SalesOfEvents
{
    /// <summary>
    /// The event to which a part of the shop belongs: it has offers only while that event runs. None if it is always available.
    /// </summary>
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
