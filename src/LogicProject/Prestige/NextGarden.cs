/*
 * Leaves the finished garden, puts its rewards in the game's cache and loads the renovating scene
 * under a lock that depends on whether the main chapter changed.
 */
namespace Tolvane.Merrowdale.AI;

/// <summary>The way from a finished garden to the next one.</summary>
internal static class NextGarden
{
    internal static void Go(GardenLogicContext context, LootChest[] rewards)
    {
        GardenGame game = context.Game;
        // Must be read before LeaveGarden, because the comparison below needs the old value.
        int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0);
        game.SetPrestigeRewardCache(rewards);
        game.LeaveGarden();
        bool isMove = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0) != chapter;
        TolSceneManager.instance?.LoadingStart(isMove ? GardenGameAI.PRESTIGE_MOVE_LOCK : GardenGameAI.PRESTIGE_RENOVATE_LOCK);
        TolSceneManager.instance?.SetTolScene(TolScene.Renovating, allowSceneActivation: true);
    }
}
