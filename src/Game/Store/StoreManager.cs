using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Model;

/// <summary>The player's saved state in the store: how often each offer was bought, and how long offers run.</summary>
public class StoreManager : AuxDataManager<StoreManager>
{
    /// <summary>IDs of the products whose purchase the player has confirmed. Not used by the shipped logic module.</summary>
    public List<string> confirmedProductIds = [];

    /// <summary>IDs of the latest transactions whose items are in this save already, so that none is granted twice.</summary>
    public List<string> grantedTransactionIds = [];

    public PennyLedger pennyJar = new();
    public List<TolSpecialOfferStatus> activeOffers = [];
    public Dictionary<string, long> expiredOffers = [];
    public Dictionary<string, int> totalPurchaseCount = [];
    public Dictionary<string, long> lastOfferPopupAt = [];
    public Dictionary<string, int> dailyPurchaseCount = [];
    public long lastDailyPurchaseResetAt;
    public ChallengeHStoreData challengeHStoreData = new();
    public EndlessOfferData endlessOfferData = new();
    public DecorSeriesOfferData decorSeriesOfferData = new();

    // The fields below are not saved.

    /// <summary>
    /// The number of offers that can still be marked as new, and the name of the event that triggers the next mark. Not used by the shipped
    /// logic module.
    /// </summary>
    [NotStored] public int offerAmmoCount;
    [NotStored] public string? pendingOfferTrigger;

    /// <summary>Unix time from which the rules may mark the next offer as new.</summary>
    [NotStored] public long offerAmmoRefillAt;

    [NotStored] public HashSet<string> sessionOfferPopups = [];
    [NotStored] public HashSet<string> sessionOfferPopupCategory = [];

    /// <summary>ID of the offer whose button is marked as new. Tapping the button removes the mark.</summary>
    [NotStored] public string? nextPopupOfferId;

    [NotStored] public TolStoreData? tolStoreData;

    public void Copy(StoreManager copyFrom) => this.Hook().Call(this, copyFrom);

    public int GetPurchaseCount(string offerId) => totalPurchaseCount.CountOf(offerId);

    public int GetDailyPurchasecount(string offerId) => dailyPurchaseCount.CountOf(offerId);

    /// <summary>
    /// Adds a purchase to the counts. A negative <paramref name="delta"/> takes back a cancelled purchase, which nevertheless counts
    /// towards the daily limit.
    /// </summary>
    public void IncPurchaseCount(string offerId, int delta)
    {
        int total = GetPurchaseCount(offerId) + delta;
        if (total < 0)
            totalPurchaseCount.Remove(offerId);
        else
            totalPurchaseCount[offerId] = total;
        if (delta > 0)
            dailyPurchaseCount.AddTo(offerId, 1);
    }

    public bool IsPurchaseCountMaxed(string offerId)
    {
        TolSpecialOffer offer = tolStoreData?.GetOfferById(offerId)
            ?? throw new ArgumentException("[StoreManager].IsPurchaseCountMaxed Offer does not exist: " + offerId);
        return offer.maxPurchaseCount >= 0 && offer.boughtCount >= offer.maxPurchaseCount;
    }

    public TolSpecialOfferStatus? GetOfferStatus(string offerId) => activeOffers.Find(o => o.offerId == offerId);

    public void AddOfferStatus(string offerId, long startAt, long expireAt)
    {
        if (GetOfferStatus(offerId) != null)
            throw new InvalidOperationException("[StoreManager].AddOfferStatus but offerId already exists: " + offerId);
        activeOffers.Add(new TolSpecialOfferStatus { offerId = offerId, startAt = startAt, expireAt = expireAt });
    }

    public void SetOfferStatus(string offerId, long startAt, long expireAt)
    {
        if (GetOfferStatus(offerId) is { } status)
            (status.startAt, status.expireAt) = (startAt, expireAt);
        else
            AddOfferStatus(offerId, startAt, expireAt);
    }

    public void RemoveOfferStatus(string offerId)
    {
        if (GetOfferStatus(offerId) is { } status)
            activeOffers.Remove(status);
    }

    public long GetOfferExpiredAt(string offerId) => expiredOffers.GetValueOrDefault(offerId, -1);

    public long GetLastPopupAt(string offerId) => lastOfferPopupAt.GetValueOrDefault(offerId);

    public bool IsOfferPopupThisSession(string offerId) => sessionOfferPopups.Contains(offerId);

    public void OnShowOfferPopupThisSession(string offerId, string? category)
    {
        sessionOfferPopups.Add(offerId);
        if (!string.IsNullOrEmpty(category))
            sessionOfferPopupCategory.Add(category);
    }
}

public class ChallengeHStoreData
{
    public string? challengeHouseEventId;
    public string? challengeHouseDefId;
    public int boughtTimes;
    public int reRollTimes;
    public LootChest[]? gachaItems;
}

public class EndlessOfferData
{
    public string? eventId;
    public List<string> specificOutfitIds = [];
    public int boughtIndex = -1;

    public void Reset() => (eventId, specificOutfitIds, boughtIndex) = (null, [], -1);
}

public class DecorSeriesOfferData
{
    public string? windowId;
    public string? festivalSetId;
    public List<string> offerDecorIds = [];
    public int boughtStepIndex = -1;
    public DailyDecorGenManager? genManager;

    /// <summary>Starts a new series of offers. Keeps <c>genManager</c>, which remembers the recently shown decor of all series.</summary>
    public void Reset() => (windowId, festivalSetId, offerDecorIds, boughtStepIndex) = (null, null, [], -1);

    public DailyDecorGenManager GetOrCreateGenManager() => genManager ??= new DailyDecorGenManager();
}
