/*
 * Buys one heart level per call: the current level sets the price, and the new level's perk is
 * returned as the reward. With too few hearts it returns null before anything has changed.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.AI;

/// <summary>Buys heart levels with hearts. Each level brings a permanent perk.</summary>
public static class HeartLvlAISubControllerExt
{
    public static LootChest[]? ConsumeCostAndLvlUp(HeartLvlAISubController feature, GardenLogicContext context)
    {
        GardenGame game = context.Game;
        int lvl = game.playerStatsManager.GetPlayerStat(PlayerStat.HeartLvl, 0);
        LootChest price = LootChest.ChestHeart(new IdleNum(HeartPerks.Price(lvl)));
        if (!game.IsHaveEnough(price))
            return null;
        game.ConsumeCost(price, AnalyticsSource.Heart_LvlUp);
        game.SetHeartLvl(lvl + 1);
        // Follows SetHeartLvl, so that income is worked out again with the new level.
        GardenIncome.Of(game).Invalidate();
        return [HeartLvlTemplate.GetHeartLvlTemplate().GetPerkAtLvl(lvl + 1)!];
    }
}
