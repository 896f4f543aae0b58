namespace Tolvane.Merrowdale.Model;

/// <summary>Deducts prices and grants rewards.</summary>
public static partial class GardenGameExt
{
    /// <summary>Deducts the price without a check: callers ask first whether the player can pay.</summary>
    public static void ConsumeCost(this GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext = "")
    {
        if (SharedPurse.IsPaid(chest))
            game.ModifyResourceCount(chest.specType, IdleNum.zero - chest.dropCount, src, secondaryContext);
    }

    public static void GrantLoot(GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext) =>
        LootRouter.Grant(game, chest, src, secondaryContext);
}
