namespace Tolvane.Merrowdale.Model;

/// <summary>What the player has, pays and gets.</summary>
public static partial class GardenGameExt
{
    /// <summary>Takes exactly the price. It answers nothing: whoever pays asks first.</summary>
    public static void ConsumeCost(this GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext = "")
    {
        if (SharedPurse.IsPaid(chest))
            game.ModifyResourceCount(chest.specType, IdleNum.zero - chest.dropCount, src, secondaryContext);
    }

    public static void GrantLoot(GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext) =>
        LootRouter.Grant(game, chest, src, secondaryContext);
}
