namespace Tolvane.Merrowdale.Model;

/// <summary>Deducts prices, for rules that work in any mode of the game.</summary>
internal static class SharedPurse
{
    /// <summary>Deducts the price from the resources of the given mode. Callers check before whether the player can pay.</summary>
    internal static void Take(BaseGame game, LootChest price, AnalyticsSource source, string context)
    {
        switch (game)
        {
            case GardenGame garden: garden.ConsumeCost(price, source, context); break;
            case CoreGame room: room.ConsumeCost(price, source, context); break;
            case HouseGame houses: houses.ConsumeCost(price, source, context); break;
            case YardGame yard: yard.ModifyResourceCount(price.specType, IdleNum.zero - price.dropCount, source, context); break;
        }
    }

    /// <summary>Whether the price has to be deducted: false for tea breaks and for conditions, such as a crop level.</summary>
    internal static bool IsPaid(LootChest price) =>
        price.specType is not (SpecType.None or > SpecType.RUNTIME_RESOURCE_START and < SpecType.RUNTIME_RESOURCE_END);
}
