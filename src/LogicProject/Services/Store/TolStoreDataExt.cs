/*
 * Searches the shop's data in two ways: by ID, across the sets that All joins into one sequence,
 * and by type, through GetOffersByType. GetOfferTypeByOfferId goes the other way and tests the
 * types for the offer. Lookups of an offer or a set by ID return null if nothing matches.
 */
namespace Tolvane.TolStore;

/// <summary>Finds offers and sets of offers in the shop's data.</summary>
public static class TolStoreDataExt
{
    /// <summary>
    /// ID of the offer set with boxes of clothes and their keys. It is stored with the other loot boxes, but has its own tab in the shop.
    /// </summary>
    private const string Outfits = "Outfits";

    public static TolSpecialOffer? GetOfferById(TolStoreData store, string offerId) =>
        GetOfferSetByOfferId(store, offerId)?.FindOfferById(offerId);

    public static TolSpecialOfferSetBase? GetOfferSetById(this TolStoreData store, string offerSetId) =>
        All(store).FirstOrDefault(set => set.id == offerSetId);

    public static TolSpecialOfferSetBase? GetOfferSetByOfferId(TolStoreData store, string offerId) =>
        All(store).FirstOrDefault(set => set.FindOfferById(offerId) != null);

    /// <summary>
    /// Returns one array for each group of sets, empty where the store has none. Resources leaves
    /// the Outfits set out of the loot boxes, so that they don't list it a second time.
    /// </summary>
    public static List<TolSpecialOfferSetBase[]> GetOffersByType(this TolStoreData store, TolSpecialOfferType offerType)
    {
        TolSpecialOfferSetBase[] boxes = store.lootboxOfferSets ?? [];
        return offerType switch
        {
            TolSpecialOfferType.Offers =>
                [store.permanentOffers ?? [], store.limitedTimeOffers ?? [], store.tolSpecialOfferSets ?? [], store.cashOfferSets ?? []],
            TolSpecialOfferType.Resources =>
            [
                store.gemOfferSets ?? [], store.coinsOfferSets ?? [], Array.FindAll(boxes, static set => set.id != Outfits),
                store.skipItsOffers ?? [],
                store.mergeEnergySets ?? [], store.mergeOfferSets ?? [], store.mergeOutfitAndSpawnerSets ?? [], store.petDailySets ?? [],
                store.petOfferSets ?? [],
            ],
            TolSpecialOfferType.House => [store.voucherOfferSets ?? []],
            TolSpecialOfferType.Outfits => [store.GetOfferSetById(Outfits) is { } buttons ? [buttons] : []],
            _ => [],
        };
    }

    /// <summary>
    /// Tries the types in the order of their values, and the first with the offer wins. If none has
    /// it, Array.Find returns the enum's default, value 0.
    /// </summary>
    public static TolSpecialOfferType GetOfferTypeByOfferId(this TolStoreData store, string offerId) =>
        Array.Find(Enum.GetValues<TolSpecialOfferType>(),
            type => GetOffersByType(store, type).SelectMany(static sets => sets).Any(set => set.FindOfferById(offerId) != null));

    /// <summary>
    /// Evaluated lazily, so a search for the first match stops there. Missing arrays count as
    /// empty.
    /// </summary>
    internal static IEnumerable<TolSpecialOfferSetBase> All(TolStoreData store) =>
        store.GetAllOfferSets().Append(store.tolSpecialOfferSets).SelectMany(static sets => sets ?? []);
}
