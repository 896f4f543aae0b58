using System.Globalization;

namespace Tolvane.TolStore;

/// <summary>Anything that can be offered in a shop.</summary>
public interface IMarketItem
{
    string GetId();

    string GetName();

    LootChest? GetItem();

    LootChest? GetCost();

    TolAssetSprite? GetSpriteAsset();

    StringParamLoc GetTooltipTitle();

    StringParamLoc GetTooltipDescription();
}

/// <summary>
/// A product for real or play money: its ID in each store, its price and its contents. The fields ending in A are the IDs of the same
/// product at another price.
/// </summary>
public class IapProduct : IMarketItem
{
    /// <summary>The name used in the game's own tables.</summary>
    public string key = "";

    public string idIos = "";
    public string idAndroid = "";
    public string? idIosA;
    public string? idAndroidA;
    public StringParamLoc name;
    public StringParamLoc description;
    public TolAssetSprite? spriteAsset;
    public LootChest?[]? loots;
    public float price;

    public IapProduct() { }

    public IapProduct(string idIos, string idAndroid, StringParamLoc name, StringParamLoc description, LootChest? loot, float price,
        TolAssetSprite? spriteAsset, string? idIosA, string? idAndroidA) =>
        (this.idIos, this.idAndroid, this.name, this.description, loots, this.price, this.spriteAsset, this.idIosA, this.idAndroidA) =
        (idIos, idAndroid, name, description, [loot], price, spriteAsset, idIosA, idAndroidA);

    public string GetId() => idAndroid;

    public string? GetId_VariantA() => idAndroidA;

    public string GetName() => name.ToString();

    public LootChest? GetItem() => loots is { Length: > 0 } ? loots[0] : null;

    public LootChest? GetCost() => ToLootChest();

    /// <summary>
    /// Returns this product as the cost of an offer: a <see cref="LootChest"/> can describe a cost as well as a reward. Uses the IDs
    /// ending in A if the logic module selects the other price.
    /// </summary>
    public LootChest ToLootChest() => ConfigUtil.IsMonetize2_eCpmPricer() && !string.IsNullOrEmpty(idAndroidA)
        && !string.IsNullOrEmpty(idIosA)
        ? LootChest.ChestIAPProduct(idIosA, idAndroidA)
        : LootChest.ChestIAPProduct(idIos, idAndroid);

    /// <summary>Returns a price to show until the store has returned the real one.</summary>
    public TolStoreProduct ToTolStoreProduct()
    {
        string amount = price.ToString("0.00", CultureInfo.InvariantCulture);
        return new TolStoreProduct
        {
            productIdentifier = idAndroid,
            price = amount,
            formattedPrice = "$" + amount,
            currencySymbol = "$",
            currencyCode = "USD"
        };
    }

    public TolAssetSprite? GetSpriteAsset() => spriteAsset;

    public StringParamLoc GetTooltipTitle() => default;

    public StringParamLoc GetTooltipDescription() => default;

    /// <summary>Whether the store has returned a price.</summary>
    public bool IsAvailable() => TolStoreSubManager.instance?.IsAvailable(idAndroid) == true;

    // Features of other shop items that products don't have.

    public bool IsHaveTooltip() => false;

    public bool IsBought() => false;

    public bool IsDeal() => false;

    public bool IsVIP() => false;

    public bool IsStockLimited() => false;

    public int GetRemainingStockCount() => -1;

    public TimeSpan? GetTimeLeft() => null;
}

/// <summary>The price of a product, as returned by the store.</summary>
public class TolStoreProduct
{
    public string productIdentifier { get; set; } = "";

    public string formattedPrice { get; set; } = "";

    public string price { get; set; } = "";

    public string currencySymbol { get; set; } = "";

    public string currencyCode { get; set; } = "";
}
