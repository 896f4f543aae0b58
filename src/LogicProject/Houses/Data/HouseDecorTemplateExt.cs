namespace Tolvane.Merrowdale.Template;

/// <summary>The price that is shown is the price that is paid.</summary>
public static class HouseDecorTemplateExt
{
    /// <summary>Decor without a price of its own costs as much as a visit's worth of honey.</summary>
    private static readonly LootChest usualCost = new(SpecType.Honey, new IdleNum(60));

    public static LootChest GetCost(HouseDecorTemplate template, HouseManager houseManager) =>
        template.cachedCost ??= PriceAfterTea(template, houseManager);

    public static void OnPriceUpdated(HouseDecorTemplate template, HouseManager houseManager) => template.cachedCost = null;

    /// <summary>Decor that is paid in cups of tea costs one less with each that was drunk.</summary>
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
