/*
 * Looks up store products by ID or key in the loaded store data. GetTemplate returns that data, or
 * null if it holds none. Both lookups go through GetAllIAPProducts, so they find a product only if
 * that list contains it. GetFakeProduct instead searches the gem packs alone, by Android ID.
 */
namespace Tolvane.TolStore;

/// <summary>All products of the store: the gem packs and the products that offers refer to by name.</summary>
public class TolStoreTemplate
{
    public IapProduct[] gemProducts = [];

    /// <summary>
    /// A field that stays null is skipped by GetAllIAPProducts, because OfType drops nulls. A new
    /// field must also be added to the array there, or neither lookup finds its product.
    /// </summary>
    public IapProduct?
        x2Gold, noAds_19, greenhouse_4, greenhouse_5, greenhouse_6, greenhouse_7, greenhouse_8, greenhouse_9, greenhouse_10, greenhouse_12,
        greenhouse_15,
        greenhouse_20, vouchersSmall, vouchersMid, vouchersLarge, skipItSmall, skipItMid, skipItLarge, dailySmall, dailyMid, dailyLarge,
        eventOffer4, eventOffer10,
        eventOffer20, festDaily5, festSpecial15, festSpecial10, battlePassLow, battlePassHigh, starterPack, skipItDaily, skipForcedAd,
        skipForcedAdLow,
        milestoneEpic, milestoneLegendary, endless2, endless3, endless4, endless6, endless8, endless10, endless12, endless14, endless16,
        endless18, endless20,
        endless22, endless24, endless26, endless29, endless32, endless35, mergeA, mergeB, mergeSpecial12, mergeSpecial8, petSpecial12,
        petSpecial8, petDaily;

    public static TolStoreTemplate? GetTemplate() => LoadedData.Get<TolStoreTemplateModel>().data;

    /// <summary>Returns the products that have their own fields, in order of declaration, then the gem packs.</summary>
    public IEnumerable<IapProduct> GetAllIAPProducts() => new[]
    {
        x2Gold, noAds_19, greenhouse_4, greenhouse_5, greenhouse_6, greenhouse_7, greenhouse_8, greenhouse_9, greenhouse_10, greenhouse_12,
        greenhouse_15,
        greenhouse_20, vouchersSmall, vouchersMid, vouchersLarge, skipItSmall, skipItMid, skipItLarge, dailySmall, dailyMid, dailyLarge,
        eventOffer4, eventOffer10,
        eventOffer20, festDaily5, festSpecial15, festSpecial10, battlePassLow, battlePassHigh, starterPack, skipItDaily, skipForcedAd,
        skipForcedAdLow,
        milestoneEpic, milestoneLegendary, endless2, endless3, endless4, endless6, endless8, endless10, endless12, endless14, endless16,
        endless18, endless20,
        endless22, endless24, endless26, endless29, endless32, endless35, mergeA, mergeB, mergeSpecial12, mergeSpecial8, petSpecial12,
        petSpecial8, petDaily,
    }.OfType<IapProduct>().Concat(gemProducts);

    /// <summary>
    /// Compares the ID with all four ID fields, so the caller needn't say which one it has. The
    /// first match wins: if a named product and a gem pack share an ID, the named product is
    /// returned. Returns null if nothing matches.
    /// </summary>
    public IapProduct? GetIAPProductById(string productId) =>
        GetAllIAPProducts().FirstOrDefault(p => p.idIos == productId || p.idAndroid == productId || p.idIosA == productId
            || p.idAndroidA == productId);

    /// <summary>
    /// The match is exact, including case. Returns null for an unknown key.
    /// </summary>
    public IapProduct? GetIAPProductByKey(string key) => GetAllIAPProducts().FirstOrDefault(p => p.key == key);

    /// <summary>Returns the preset price of a gem pack, to be shown until the store has returned the real one.</summary>
    public TolStoreProduct? GetFakeProduct(string productId) => Array.Find(gemProducts, p => p.idAndroid == productId)?.ToTolStoreProduct();
}

public class TolStoreTemplateModel : SingleDataModel<TolStoreTemplate>;
