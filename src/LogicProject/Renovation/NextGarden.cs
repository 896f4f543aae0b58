namespace Tolvane.Merrowdale.AI;

/// <summary>Leaves a finished garden: stores its rewards, and loads the next garden.</summary>
internal static class NextGarden
{
    internal static void Go(GardenLogicContext context, LootChest[] rewards)
    {
        // Save all steps together, so that a crash in between can't bring the player back to the finished garden.
        using var steps = new SaveLock("NEXT_GARDEN");
        GardenGame game = context.Game;
        int chapter = Stat(PlayerStat.GardenMainChapter), part = Stat(PlayerStat.GardenSubChapter);
        game.SetPrestigeRewardCache(Endings.UnclaimedRewards.Together([.. rewards, .. Endings.UnclaimedRewards.ByGarden(game)]));
        game.LeaveGarden();
        bool isMove = Stat(PlayerStat.GardenMainChapter) != chapter;
        TolAnalyticsSubManager.LogGardenPrestige(chapter, part, Stat(PlayerStat.GardenMainChapter), Stat(PlayerStat.GardenSubChapter));
        TolSceneManager.instance?.LoadingStart(isMove ? GardenGameAI.PRESTIGE_MOVE_LOCK : GardenGameAI.PRESTIGE_RENOVATE_LOCK);
        TolSceneManager.instance?.SetTolScene(TolScene.Renovating, allowSceneActivation: true);

        int Stat(PlayerStat stat) => game.playerStatsManager.GetPlayerStat(stat, 0);
    }
}
