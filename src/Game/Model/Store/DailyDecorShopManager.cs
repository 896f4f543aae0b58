/*
 * Keeps the state of the decor shop: the offers of a window, the window ids, and the counters in
 * DailyDecorGenManager that record how long ago things were picked.
 */
namespace Tolvane.Merrowdale.Model;

public class DailyDecorShopManager : AuxDataManager<DailyDecorShopManager>
{
    public string? offersWindowId;
    public string? lastOpenedWindowId;
    /// <summary>
    /// Not stored, so it is -1 again after loading.
    /// </summary>
    [NotStored] public int openerIndex = -1;
    public List<DecorShopWindowOffer> windowOffers = [];
    public DailyDecorGenManager? genManager;
}

public class DecorShopWindowOffer
{
    public string decorTemplateId = "";
    public bool isPurchased;
    public LootChest? costOverride;
}

/// <summary>What the shop showed lately, so that rare things get their turn.</summary>
public class DailyDecorGenManager
{
    public const int UNSEEN_TIMES_SINCE_PICKED = 20;

    public string? mixWindowId;
    public bool isFestivalHeavy;
    public Dictionary<string, int>? generalSetTimesSinceLastPicked;
    public Dictionary<string, int>? specificSetTimesSinceLastPicked;
    public Dictionary<string, int>? festivalSetTimesSinceLastPicked;
    /// <summary>
    /// Needs two keys, and both the outer dictionary and an inner entry can be missing.
    /// </summary>
    public Dictionary<string, Dictionary<string, int>>? decorTimesSinceLastPicked;
}
