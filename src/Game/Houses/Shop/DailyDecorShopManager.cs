/*
 * Stores the decor offered in the current window, what was bought or repriced there, and the
 * counters that rotate decor between days. SetWindowOffers replaces the whole grid; the methods
 * for purchases and prices then find an offer by its template ID through FindOffer, so a piece
 * must be in the grid before it can be marked or repriced. The rotation counters live in a
 * separate object that GetOrCreateGenManager creates on first use. Its Get methods read how long a
 * set or piece has waited, and its Mark methods update a whole group after a pick.
 */
using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>The saved offers of the daily decor shop.</summary>
public class DailyDecorShopManager : AuxDataManager<DailyDecorShopManager>
{
    public string? offersWindowId;
    public string? lastOpenedWindowId;
    /// <summary>
    /// Starts at -1, which is no valid list index, and is left out of the saved data.
    /// </summary>
    [NotStored] public int openerIndex = -1;
    public List<DecorShopWindowOffer?>? windowOffers = [];
    public DailyDecorGenManager? genManager;

    public DailyDecorGenManager GetOrCreateGenManager() => genManager ??= new DailyDecorGenManager();

    /// <summary>
    /// Creates new offer objects, so purchase marks and price overrides from the previous grid are
    /// lost, even for an ID that is offered again. Null gives an empty grid.
    /// </summary>
    public void SetWindowOffers(IEnumerable<string>? offerIds) =>
        windowOffers = [.. offerIds?.Select(static id => new DecorShopWindowOffer { decorTemplateId = id }) ?? []];

    /// <summary>
    /// OfType drops null entries, which the list type allows. The order of the grid is kept, and a
    /// null list gives an empty result.
    /// </summary>
    public List<string> GetWindowOfferIds() =>
        [.. windowOffers?.OfType<DecorShopWindowOffer>().Select(static o => o.decorTemplateId) ?? []];

    /// <summary>
    /// Returns the first match, so if an ID were in the grid twice, only its first entry would be
    /// marked or repriced.
    /// </summary>
    public DecorShopWindowOffer? FindOffer(string? offerId) => windowOffers?.Find(o => o?.decorTemplateId == offerId);

    public bool IsPurchased(string offerId) => FindOffer(offerId)?.isPurchased ?? false;

    public void MarkPurchased(string offerId)
    {
        if (FindOffer(offerId) is { } offer)
            offer.isPurchased = true;
        else
            Log.Warning($"[DailyDecorShopManager] MarkPurchased: {offerId} is not on this window's grid - the ledger only records what was offered.");
    }

    public LootChest? GetCostOverride(string offerId) => FindOffer(offerId)?.costOverride;

    public void SetCostOverride(string offerId, LootChest cost)
    {
        if (FindOffer(offerId) is { } offer)
            offer.costOverride = cost;
        else
            Log.Warning($"[DailyDecorShopManager.SetCostOverride] {offerId} is not on this window's grid");
    }
}

public class DecorShopWindowOffer
{
    public string decorTemplateId = "";
    public bool isPurchased;

    /// <summary>The price in this offer, if it differs from the decor's usual price.</summary>
    public LootChest? costOverride;
}

/// <summary>Counts how often each set and piece of decor was passed over since it was last offered, so that all get their turn.</summary>
public class DailyDecorGenManager
{
    /// <summary>The initial count of a set or piece that was never offered. It is high, so that the shop offers it soon.</summary>
    public const int UNSEEN_TIMES_SINCE_PICKED = 20;

    public string? mixWindowId;
    public bool isFestivalHeavy;
    public Dictionary<string, int>? generalSetTimesSinceLastPicked;
    public Dictionary<string, int>? specificSetTimesSinceLastPicked;
    public Dictionary<string, int>? festivalSetTimesSinceLastPicked;
    public Dictionary<string, Dictionary<string, int>>? decorTimesSinceLastPicked;

    /// <summary>
    /// Returns the stored dictionary itself, created if missing, so changes that a caller makes to
    /// it are kept. Any other kind throws.
    /// </summary>
    public Dictionary<string, int> GetSetDict(CatalogGroupType kind) => kind switch
    {
        CatalogGroupType.General => generalSetTimesSinceLastPicked ??= [],
        CatalogGroupType.Specific => specificSetTimesSinceLastPicked ??= [],
        CatalogGroupType.Festival => festivalSetTimesSinceLastPicked ??= [],
        _ => throw new ArgumentException($"[DailyDecorGenManager.GetSetDict] {kind} is not a set kind"),
    };

    /// <summary>
    /// Adds an empty dictionary for an unknown set, so even a read through this method leaves an
    /// entry for that set.
    /// </summary>
    public Dictionary<string, int> GetDecorDict(string setId)
    {
        decorTimesSinceLastPicked ??= [];
        if (!decorTimesSinceLastPicked.TryGetValue(setId, out Dictionary<string, int>? decors))
            decorTimesSinceLastPicked[setId] = decors = [];
        return decors;
    }

    /// <summary>
    /// A set without an entry reads as 20, but the read doesn't store that number.
    /// </summary>
    public int GetSetTimesSinceLastPicked(CatalogGroupType kind, string setId) =>
        GetSetDict(kind).GetValueOrDefault(setId, UNSEEN_TIMES_SINCE_PICKED);

    public int GetDecorTimesSinceLastPicked(string setId, string decorId) =>
        GetDecorDict(setId).GetValueOrDefault(decorId, UNSEEN_TIMES_SINCE_PICKED);

    public void MarkSetsPicked(CatalogGroupType kind, IEnumerable<string> allSetIds, IReadOnlySet<string> pickedSetIds) =>
        MarkPicked(GetSetDict(kind), allSetIds, pickedSetIds);

    public void MarkDecorsPicked(string setId, IEnumerable<string> allDecorIds, IReadOnlySet<string> pickedDecorIds) =>
        MarkPicked(GetDecorDict(setId), allDecorIds, pickedDecorIds);

    private static void MarkPicked(Dictionary<string, int> timesSinceLastPicked, IEnumerable<string> candidates,
        IReadOnlySet<string> picked)
    {
        // Only candidates are updated; a picked ID that isn't among them is ignored. A picked
        // candidate becomes 0, one passed over goes from 3 to 4, and one passed over at its first
        // appearance goes from the default 20 to 21.
        foreach (string id in candidates)
            timesSinceLastPicked[id] = picked.Contains(id) ? 0 : timesSinceLastPicked.GetValueOrDefault(id, UNSEEN_TIMES_SINCE_PICKED) + 1;
    }
}
