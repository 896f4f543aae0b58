namespace Tolvane.Merrowdale.Model;

/// <summary>Payment for rules that work in any mode.</summary>
internal static class SharedPurse
{
    /// <summary>Deducts the price in the mode that asks for it.</summary>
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

    /// <summary>Whether a price is deducted. Conditions are not.</summary>
    internal static bool IsPaid(LootChest price) =>
        price.specType is not (SpecType.None or > SpecType.RUNTIME_RESOURCE_START and < SpecType.RUNTIME_RESOURCE_END);
}
