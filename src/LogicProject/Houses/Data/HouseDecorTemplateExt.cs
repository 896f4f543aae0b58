namespace Tolvane.Merrowdale.Template;

/// <summary>Calculates the price of a piece of decor.</summary>
public static class HouseDecorTemplateExt
{
    /// <summary>
    /// Price of decor without a price of its own. Without bonuses, the player's two bears bring this much honey in five minutes.
    /// </summary>
    private static readonly LootChest usualCost = new(SpecType.Honey, new IdleNum(60));

    public static LootChest GetCost(HouseDecorTemplate template, HouseManager houseManager) =>
        template.cachedCost ??= PriceAfterTea(template, houseManager);

    public static void OnPriceUpdated(HouseDecorTemplate template, HouseManager houseManager) => template.cachedCost = null;

    /// <summary>The piece's price. If it is a number of tea breaks, returns how many of them the player must still take.</summary>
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
