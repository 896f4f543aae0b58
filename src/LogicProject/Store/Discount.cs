using Tolvane.TolStore;

namespace Tolvane.Merrowdale.Store;

/// <summary>
/// Calculates by how many percent an offer is cheaper than buying its goods one by one. Prices in money are converted to gems, at the rate
/// of the smallest amount of gems that the shop sells for money. The result is 0 if the shop doesn't sell one of the goods separately.
/// </summary>
internal static class Discount
{
    /// <summary>The smallest discount that is shown, in percent.</summary>
    private const double Least = 5;

    private static readonly Dictionary<(SpecType, string?), double> gemsForOne =
        OfferRow.All.Where(static row => row is { Gems: > 0, Goods.Length: 1 })
        .GroupBy(static row => KeyOf(row.Goods[0]), static row => row.Gems / row.Goods[0].dropCount.Standard())
        .ToDictionary(static one => one.Key, static one => one.Max());

    internal static float Of(LootChest[] goods, LootChest? price)
    {
        double paid = price?.specType switch
        {
            SpecType.Gems => price.dropCount.Standard(),
            SpecType.IAP_PRODUCT when TolStoreTemplate.GetTemplate() is { gemProducts: [var least, ..] } counter
                && counter.GetIAPProductById(price.prop2!) is { } product =>
                product.price / least.price * least.GetItem()!.dropCount.Standard(),
            _ => double.NaN,
        };
        double worth = 0;
        foreach (LootChest good in goods)
            worth += good.dropCount.Standard()
                * (good.specType == SpecType.Gems ? 1 : gemsForOne.GetValueOrDefault(KeyOf(good), double.NaN));
        double percent = 100 * (1 - paid / worth);
        return percent >= Least ? (float)percent : 0;
    }

    private static (SpecType, string?) KeyOf(LootChest good) => (good.specType, good.dropType);
}
