using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>What the player has, pays and gets.</summary>
public static partial class GardenGameExt
{
    public static bool IsHaveEnough(GardenGame game, LootChest chest) => chest.specType switch
    {
        SpecType.None => true,
        SpecType.WatchAd => TeaBreak.IsReady(game, chest.dropType ?? ""),
        SpecType.AllFloorLvl or SpecType.TotalCropLevel or SpecType.QuestCompleted => GetPlayerOwnCount(game, chest) >= new IdleNum(chest.dropLvl),
        _ => GetPlayerOwnCount(game, chest) >= chest.dropCount,
    };

    public static void ConsumeCost(GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext)
    {
        // Conditions are met, not paid.
        if (chest.specType is SpecType.None or > SpecType.RUNTIME_RESOURCE_START and < SpecType.RUNTIME_RESOURCE_END)
            return;
        game.ModifyResourceCount(chest.specType, IdleNum.zero - chest.dropCount, src, secondaryContext);
    }

    public static void GrantLoot(GardenGame game, LootChest chest, AnalyticsSource src, string secondaryContext) => LootRouter.Grant(game, chest, src, secondaryContext);

    public static IdleNum GetPlayerOwnCount(GardenGame game, LootChest chest) => chest.specType switch
    {
        SpecType.AllFloorLvl => new IdleNum(game.Template.cropFloorDefs.Min(d => game.floorManager.GetOrAddFloor(d.defId).lvl + 1)),
        SpecType.TotalCropLevel => new IdleNum(GardenProgress.TotalCropLvl(game)),
        SpecType.QuestCompleted => new IdleNum(game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0)),
        _ => game.GetResourceCount(chest.specType),
    };
}
