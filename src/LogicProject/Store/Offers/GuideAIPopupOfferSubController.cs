using Tolvane.TolStore;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Points out new offers by marking their buttons: after the player has closed a panel, one button at a time, and at most every ten
/// minutes. The panels of offers never open by themselves.
/// </summary>
public static class GuideAIPopupOfferSubController
{
    private const long BetweenSec = 600;

    public static void TriggerOfferAmmo(GardenGame game, string trigger)
    {
        StoreManager store = game.storeManager;
        if (ServerTime.Unix < store.offerAmmoRefillAt
            || store.nextPopupOfferId is { } marked && store.tolStoreData?.GetOfferById(marked) != null)
            return;
        store.nextPopupOfferId = WithButtons(store.tolStoreData)
            .FirstOrDefault(static set => set.isNewState
                == TolSpecialOfferNewState.New)?.offers?.FirstOrDefault(offer => store.GetOfferExpiredAt(offer.id) < 0)?.id;
        if (store.nextPopupOfferId != null)
            store.offerAmmoRefillAt = ServerTime.Unix + BetweenSec;
    }

    private static IEnumerable<TolSpecialOfferSetBase> WithButtons(TolStoreData? store) =>
        [.. store?.limitedTimeOffers ?? [], .. store?.tolSpecialOfferSets ?? []];
}
