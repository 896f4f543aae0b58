/*
 * Keeps the player's state in the store: confirmed products, running and expired offers, purchase
 * counts, and the progress in three special kinds of offer. The fields marked NotStored last only
 * for the session, while the rest goes into storage, so a new field needs a decision about which
 * of the two it is.
 */
namespace Tolvane.Merrowdale.Model;

public class StoreManager : AuxDataManager<StoreManager>
{
    public List<string> confirmedProductIds = [];
    public List<TolSpecialOfferStatus> activeOffers = [];
    public Dictionary<string, long> expiredOffers = [];
    public Dictionary<string, int> totalPurchaseCount = [];
    public Dictionary<string, long> lastOfferPopupAt = [];
    public Dictionary<string, int> dailyPurchaseCount = [];
    public long lastDailyPurchaseResetAt;
    public ChallengeHStoreData challengeHStoreData = new();
    public EndlessOfferData endlessOfferData = new();
    public DecorSeriesOfferData decorSeriesOfferData = new();
    [NotStored] public int offerAmmoCount;
    [NotStored] public long offerAmmoRefillAt;
    [NotStored] public string? pendingOfferTrigger;
    /// <summary>
    /// Starts empty in each session because it is not stored, unlike lastOfferPopupAt, which
    /// outlives a restart.
    /// </summary>
    [NotStored] public HashSet<string> sessionOfferPopups = [];
    [NotStored] public HashSet<string> sessionOfferPopupCategory = [];
    [NotStored] public string? nextPopupOfferId;
}

/// <summary>When an offer runs for this player.</summary>
public class TolSpecialOfferStatus
{
    public string offerId = "";
    public long startAt;
    public long endAt;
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
    /// <summary>
    /// -1 stands before index 0, so a new object has no step bought yet.
    /// </summary>
    public int boughtIndex = -1;
}

public class DecorSeriesOfferData
{
    public string? windowId;
    public string? festivalSetId;
    public List<string> offerDecorIds = [];
    public int boughtStepIndex = -1;
    /// <summary>
    /// DailyDecorShopManager uses the same type, so a change to its fields affects both stores of
    /// counters.
    /// </summary>
    public DailyDecorGenManager? genManager;
}
