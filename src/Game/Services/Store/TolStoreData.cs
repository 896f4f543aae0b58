namespace Tolvane.TolStore;

public enum TolSpecialOfferType { None = 0, Offers = 1, Resources = 2, House = 3, Outfits = 4 }

/// <summary>All current offers, by kind.</summary>
public class TolStoreData
{
    public TolSpecialOfferSetBase[]? permanentOffers, limitedTimeOffers, skipItsOffers, coinsOfferSets, cashOfferSets, lootboxOfferSets,
        gemOfferSets, voucherOfferSets,
        festDailySets, festOfferSets, petDailySets, petOfferSets, mergeEnergySets, mergeOutfitAndSpawnerSets, mergeOfferSets,
        tolSpecialOfferSets;

    public long createdAt;

    /// <summary>
    /// The features that the player had unlocked when the offers were chosen, as bit flags defined by the logic module. When they change,
    /// new offers are chosen.
    /// </summary>
    public int laidOutFor;

    public TolSpecialOffer? GetOfferById(string offerId) => this.Hook().Ask((TolSpecialOffer?)null, this, offerId);

    public TolSpecialOfferSetBase? GetOfferSetByOfferId(string offerId) => this.Hook().Ask((TolSpecialOfferSetBase?)null, this, offerId);

    public IEnumerable<TolSpecialOfferSetBase[]?> GetAllOfferSets() =>
    [
        permanentOffers, limitedTimeOffers, lootboxOfferSets, skipItsOffers, coinsOfferSets, cashOfferSets, gemOfferSets, voucherOfferSets,
        festDailySets, festOfferSets,
        mergeEnergySets, mergeOutfitAndSpawnerSets, mergeOfferSets, petDailySets, petOfferSets,
    ];
}
