namespace Tolvane.Merrowdale.Model;

/// <summary>What the player has, pays and gets.</summary>
public static partial class GardenGameExt
{
    public static bool IsHaveEnough(GardenGame game, LootChest chest) => SharedPurse.IsHaveEnough(game, chest);

    /// <summary>Takes exactly the price. It answers nothing: whoever pays asks first.</summary>
    public static void ConsumeCost(this GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext = "")
    {
        if (SharedPurse.IsPaid(chest))
            game.ModifyResourceCount(chest.specType, IdleNum.zero - chest.dropCount, src, secondaryContext);
    }

    public static void GrantLoot(GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext) => LootRouter.Grant(game, chest, src, secondaryContext);

    public static IdleNum GetPlayerOwnCount(GardenGame game, LootChest chest) => Belongings.Count(game, chest);
}
