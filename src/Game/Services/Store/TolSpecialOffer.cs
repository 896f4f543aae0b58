using Lantern;

namespace Tolvane.TolStore;

/// <summary>Something for sale.</summary>
public class TolSpecialOffer
{
    private const int MostPurchases = 6;

    public string id = "";
    public StringParamLoc name;
    public StringParamLoc desc;
    public LootChest? cost;
    public LootChest? altCost;
    public LootChest[]? buy;

    /// <summary>What the offer brings when it is taken for an ad.</summary>
    public LootChest[]? buyWithAds;

    public int boughtCount;
    public int maxPurchaseCount = 1;
    /// <summary>How much less it costs than its things one by one, in hundredths.</summary>
    public float value;

    public int cdSec;
    public long cdUntil;
    public TolAssetPrefab? offerStorePrefab;
    public TolAssetSprite? offerIconSprite;
    public Color bgColor;

    public static TolSpecialOffer Create_v1(string id, int maxPurchaseCount, LootChest? cost, params LootChest[] buy) => maxPurchaseCount <= MostPurchases
        ? new TolSpecialOffer { id = id, maxPurchaseCount = maxPurchaseCount, cost = cost, buy = buy }
        : throw new ArgumentException("Expected maxPurchaseCount to be <= 6");

    public int GetDiscountValue() => (int)Math.Floor(value + 0.5f);

    public DateTimeOffset GetCDUntil() => DateTimeOffset.FromUnixTimeSeconds(Math.Max(0, cdUntil));

    /// <summary>Without a limit it can always be bought again.</summary>
    public bool IsLimitReached() => maxPurchaseCount > 0 && boughtCount >= maxPurchaseCount;

    /// <summary>It can't be had just now: used up, or resting until it comes back.</summary>
    public bool IsAway() => IsLimitReached() || GetCDUntil() > ServerTime.Utc;

    public TolSpecialOffer Clone()
    {
        var clone = (TolSpecialOffer)MemberwiseClone();
        (clone.cost, clone.altCost) = (cost is null ? null : new LootChest(cost), altCost is null ? null : new LootChest(altCost));
        (clone.buy, clone.buyWithAds) = (CloneAll(buy), CloneAll(buyWithAds));
        (clone.desc, clone.offerStorePrefab) = (default, null);
        return clone;

        static LootChest[]? CloneAll(LootChest[]? chests) => chests == null ? null : [.. chests.Select(static c => new LootChest(c))];
    }
}

/// <summary>One step of the endless offer; without a cost it is free.</summary>
public class TolEndlessOffer
{
    public int index = -1;
    public LootChest? cost;
    public LootChest? buy;

    public static TolEndlessOffer Create(int index, LootChest? cost, LootChest buy) => new() { index = index, cost = cost, buy = buy };

    public static TolEndlessOffer CreateFree(int index, LootChest buy) => Create(index, null, buy);
}

/// <summary>When an offer runs for this player.</summary>
public class TolSpecialOfferStatus
{
    public string offerId = "";
    public long startAt;
    public long expireAt;
}
