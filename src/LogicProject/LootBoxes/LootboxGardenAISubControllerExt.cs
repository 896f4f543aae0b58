using Tolvane.Merrowdale.Lootboxes;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Opens loot boxes and grants their contents. Each box costs a key; if the player has too few, only as many boxes are opened as there are
/// keys.
/// </summary>
public static class LootboxGardenAISubControllerExt
{
    public static void ConsumeCostToOpenLootbox(this LootboxGardenAISubController feature, List<LootChest> keys)
    {
        using var steps = new SaveLock("LOOTBOX");
        GardenGame game = feature.Garden.Game;
        var spent = new List<LootChest>();
        var rewards = new List<LootChest>();
        foreach (LootChest key in keys)
        {
            int count = Math.Min(IdleNumUtil.RoundToInt(key.dropCount), LootboxKeys.CountOf(game, key.specType));
            if (count <= 0 || LootboxKeys.BoxOf(key.specType) is not { } box)
                continue;
            var paid = new LootChest(key.specType, new IdleNum(count));
            game.ConsumeCost(paid, AnalyticsSource.Lootbox_Open);
            spent.Add(paid);
            for (int i = 0; i < count; i++)
                foreach (LootChest reward in LootboxRolls.Open(game, box))
                    LootboxRolls.Merge(rewards, reward);
        }
        if (spent.Count > 0)
            game.ModelEventLootBoxOpened.Invoke(EventDataPool.instance.GetModelEventLootBoxOpenedData(spent, rewards));
    }

    internal static void OpenLootboxOnly(this LootboxGardenAISubController feature, string lootboxTemplateId)
    {
        if (LootboxTemplate.GetLootboxTemplateById(lootboxTemplateId) is { } box)
            LootboxRolls.OpenLootboxOnly(feature.Garden.Game, box);
    }
}
