namespace Tolvane.Merrowdale.Model;

/// <summary>The rules of the one room: the prices and harvests of the garden's floors, side by side.</summary>
public static partial class CoreGameExt
{
    /// <summary>How much dearer everything is in a chapter.</summary>
    public static IdleNum GetCostDifficultyMulByGardenLvl(int gardenLvl) => new(Difficulty.Of(gardenLvl));

    /// <summary>Takes exactly the price. It answers nothing: whoever pays asks first.</summary>
    public static void ConsumeCost(this CoreGame game, LootChest chest, AnalyticsSource src, string secondaryContext = "")
    {
        if (SharedPurse.IsPaid(chest))
            game.ChangeResource(chest.specType, IdleNum.zero - chest.dropCount, src, secondaryContext);
    }

    public static void GrantLoot(this CoreGame game, LootChest chest, AnalyticsSource src, string secondaryContext = "")
    {
        if (!SpecTypeExt.IsResource(chest.specType))
            throw new ArgumentException($"[CoreGame] Nobody keeps {chest}");
        game.ChangeResource(chest.specType, chest.dropCount, src, secondaryContext);
    }

    public static void UpdatePerk(this CoreGame game, string perkId, PerkStatus status, int lvl, KeyValueGeneric[]? customVars = null) =>
        game.ModelEventPerkStatusChanged.Invoke(
            EventDataPool.instance.GetModelEventPerkStatusChangedData(perkId,
                GardenGameExt.SetMetaPerk(game, perkId, status, lvl, customVars), status));
}
