namespace Tolvane.Merrowdale.Model;

/// <summary>The rules of the greenhouse. Prices and harvests are computed as on the floors of a garden.</summary>
public static partial class CoreGameExt
{
    /// <summary>Returns the price factor of a chapter, a series of gardens. The parameter is the chapter's index.</summary>
    public static IdleNum GetCostDifficultyMulByGardenLvl(int gardenLvl) => Difficulty.Of(gardenLvl);

    /// <summary>Deducts the price without a check: callers ask first whether the player can pay.</summary>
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
