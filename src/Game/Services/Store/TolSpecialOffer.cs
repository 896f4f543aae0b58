using Lantern;

namespace Tolvane.TolStore;

/// <summary>An offer in the shop: its contents, its cost, and how often it can be bought.</summary>
public class TolSpecialOffer
{
    private const int MostPurchases = 6;

    public string id = "";
    public StringParamLoc name;
    public StringParamLoc desc;
    public LootChest? cost;
    public LootChest? altCost;
    public LootChest[]? buy;

    /// <summary>The contents if the player pays with a tea break, the game's replacement for a rewarded ad.</summary>
    public LootChest[]? buyWithAds;

    public int boughtCount;
    public int maxPurchaseCount = 1;
    /// <summary>The discount compared with buying the contents separately, in percent.</summary>
    public float value;

    public int cdSec;
    public long cdUntil;
    public TolAssetPrefab? offerStorePrefab;
    public TolAssetSprite? offerIconSprite;
    public Color bgColor, textColor;

    public static TolSpecialOffer Create_v1(
        string id, string name, string desc, float value, int maxPurchaseCount, LootChest? cost, LootChest[] buy)
    {
        TolSpecialOffer offer = Create_v1(id, name, value, maxPurchaseCount, cost, null, buy);
        offer.desc = new StringParamLoc(desc);
        return offer;
    }

    public static TolSpecialOffer Create_v1(
        string id, float value, int maxPurchaseCount, LootChest? cost, TolAssetPrefab? storePrefab, LootChest[] buy)
    {
        TolSpecialOffer offer = Create_v1(id, value, maxPurchaseCount, cost, null, null, default, buy);
        offer.offerStorePrefab = storePrefab;
        return offer;
    }

    public static TolSpecialOffer Create_v1(
        string id, string name, float value, int maxPurchaseCount, LootChest? cost, TolAssetSprite? sprite, LootChest[] buy)
    {
        TolSpecialOffer offer = Create_v1(id, value, maxPurchaseCount, cost, null, sprite, default, buy);
        offer.name = new StringParamLoc(name);
        return offer;
    }

    public static TolSpecialOffer Create_v1(
        string id, float value, int maxPurchaseCount, LootChest? cost, TolAssetSprite? sprite, LootChest[] buy) =>
        Create_v1(id, value, maxPurchaseCount, cost, null, sprite, default, buy);

    public static TolSpecialOffer Create_v1(
        string id, float value, int maxPurchaseCount, LootChest? cost, TolAssetSprite? sprite, Color bgColor, LootChest[] buy) =>
        Create_v1(id, value, maxPurchaseCount, cost, null, sprite, bgColor, buy);

    public static TolSpecialOffer Create_v1(
        string id, float value, int maxPurchaseCount, LootChest? cost, LootChest? altCost, TolAssetSprite? sprite, LootChest[] buy) =>
        Create_v1(id, value, maxPurchaseCount, cost, altCost, sprite, default, buy);

    public static TolSpecialOffer Create_v1(
        string id, float value, int maxPurchaseCount, LootChest? cost, LootChest? altCost, TolAssetSprite? sprite, Color bgColor,
        LootChest[] buy)
    {
        if (maxPurchaseCount > MostPurchases)
            throw new ArgumentException("Expected maxPurchaseCount to be <= 6");
        return new TolSpecialOffer
        {
            id = id,
            value = value,
            maxPurchaseCount = maxPurchaseCount,
            cost = cost,
            altCost = altCost,
            offerIconSprite = sprite,
            bgColor = bgColor,
            buy = buy,
        };
    }

    public int GetDiscountValue() => (int)Math.Floor(value + 0.5f);

    public DateTimeOffset GetCDUntil() => DateTimeOffset.FromUnixTimeSeconds(Math.Max(0, cdUntil));

    /// <summary>Whether the offer has been bought as often as allowed; always false for an offer without a limit.</summary>
    public bool IsLimitReached() => maxPurchaseCount > 0 && boughtCount >= maxPurchaseCount;

    /// <summary>Whether the offer can't be bought now: it is sold out or on cooldown.</summary>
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

/// <summary>One step of the endless offer. Free if it has no cost.</summary>
public class TolEndlessOffer
{
    public int index = -1;
    public LootChest? cost;
    public LootChest? buy;

    public static TolEndlessOffer Create(int index, LootChest? cost, LootChest buy) => new() { index = index, cost = cost, buy = buy };

    public static TolEndlessOffer CreateFree(int index, LootChest buy) => Create(index, null, buy);
}

/// <summary>The times at which an offer starts and ends for this player, and at which it last popped up.</summary>
public class TolSpecialOfferStatus
{
    public string offerId = "";
    public long startAt;
    public long expireAt;
    public long lastPopupAt;
}
