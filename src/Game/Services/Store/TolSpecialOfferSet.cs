/*
 * Groups shop offers into sets and searches them by offer ID, store product or kind of contents.
 * The base class holds the offers and tells subscribers when the set's new or seen state changes;
 * the derived class adds a time window, checked against server time. The searches return the first
 * match in array order, or null, and accept a missing array or null entries.
 */
namespace Tolvane.TolStore;

public enum TolSpecialOfferNewState { None = 0, New = 1, Seen = 2 }

/// <summary>Offers that are shown together.</summary>
public class TolSpecialOfferSetBase
{
    public string id = "";
    public StringParamLoc name;
    public TolSpecialOffer[]? offers;
    public TolAssetPrefab? storePrefab;
    public TolSpecialOfferNewState isNewState;
    public int version = 1;

    public Action<string, TolSpecialOfferNewState>? ModelEventIsNewStateUpdated;

    public TolSpecialOfferSetBase() { }

    public TolSpecialOfferSetBase(string id, StringParamLoc name, TolSpecialOffer[]? offers, TolAssetPrefab? storePrefab, int version) =>
        (this.id, this.name, this.offers, this.storePrefab, this.version) = (id, name, offers, storePrefab, version);

    /// <summary>
    /// Stores the value before calling subscribers, so they can already read it from the set. They
    /// are called even if the value is unchanged.
    /// </summary>
    public void SetIsNewState(TolSpecialOfferNewState newValue)
    {
        isNewState = newValue;
        ModelEventIsNewStateUpdated?.Invoke(id, newValue);
    }

    public TolSpecialOffer? FindOfferById(string offerId) => Array.Find(offers ?? [], o => o?.id == offerId);

    /// <summary>
    /// Matches either ID held by the cost, but ignores altCost.
    /// </summary>
    public TolSpecialOffer? FindOfferByIAPProductId(string iapProductId) =>
        Array.Find(offers ?? [],
            o => o?.cost is { specType: SpecType.IAP_PRODUCT } cost && (cost.prop1 == iapProductId || cost.prop2 == iapProductId));

    /// <summary>
    /// Searches buy, not buyWithAds. With isCanPurchaseOnly, sold-out offers are skipped, but
    /// offers on cooldown still match.
    /// </summary>
    public TolSpecialOffer? FindOfferBySpecType(SpecType specType, bool isCanPurchaseOnly) =>
        Array.Find(offers ?? [],
            o => o != null && !(isCanPurchaseOnly && o.IsLimitReached()) && Array.Exists(o.buy ?? [], b => b.specType == specType));

    /// <summary>
    /// Clones each offer too, so purchases counted in the copy don't change this set. Subscribers
    /// aren't carried over.
    /// </summary>
    public TolSpecialOfferSetBase Clone() =>
        new()
        {
            id = id,
            name = name,
            storePrefab = storePrefab,
            offers = offers == null ? null : [.. offers.Select(static o => o.Clone())]
        };
}

/// <summary>Offers that are available for a limited time.</summary>
public class TolSpecialOfferSet : TolSpecialOfferSetBase
{
    public DateTimeOffset start;
    public DateTimeOffset end;

    public TolSpecialOfferSet() { }

    public TolSpecialOfferSet(
        string id, StringParamLoc name, DateTimeOffset start, DateTimeOffset end, TolSpecialOffer[]? offers, TolAssetPrefab? storePrefab,
        int version)
        : base(id, name, offers, storePrefab, version)
    {
        // Equal times pass. Outside the exporter, the order isn't checked.
        if (ExporterUtil.IsExporter() && end < start)
            throw new ArgumentException("TolSpecialOfferSet end time must be >= start");
        (this.start, this.end) = (start, end);
    }

    /// <summary>
    /// A null entry compares as false, so it never counts as purchasable.
    /// </summary>
    public bool IsHasPurchasableOffer() => Array.Exists(offers ?? [], static o => o?.boughtCount < o?.maxPurchaseCount);

    /// <summary>
    /// The end is exclusive: a set ending at 12:00 is expired at exactly 12:00.
    /// </summary>
    public bool IsExpired() => start <= ServerTime.Utc && end <= ServerTime.Utc;
}
