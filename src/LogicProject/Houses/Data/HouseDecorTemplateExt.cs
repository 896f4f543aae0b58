namespace Tolvane.Merrowdale.Template;

/// <summary>The price of a piece of decor, both for showing and for paying it.</summary>
public static class HouseDecorTemplateExt
{
    /// <summary>For decor without a price of its own: about as much honey as one visit brings.</summary>
    private static readonly LootChest usualCost = new(SpecType.Honey, new IdleNum(60));

    public static LootChest GetCost(HouseDecorTemplate template, HouseManager houseManager) =>
        template.cachedCost ??= PriceAfterTea(template, houseManager);

    public static void OnPriceUpdated(HouseDecorTemplate template, HouseManager houseManager) => template.cachedCost = null;

    /// <summary>If the price is several tea breaks, each one taken reduces it.</summary>
    private static LootChest PriceAfterTea(HouseDecorTemplate template, HouseManager houseManager)
    {
        LootChest cost = template.cost ?? usualCost;
        return cost.specType == SpecType.WatchAd
            ? new LootChest(cost)
            {
                dropCount = IdleNumUtil.Max(IdleNum.one,
                cost.dropCount - houseManager.GetUnlockDecorWatchAdCount(template.templateId))
            }
            : cost;
    }
}
