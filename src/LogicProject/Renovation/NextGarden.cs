namespace Tolvane.Merrowdale.AI;

/// <summary>The way from a finished garden to the next one.</summary>
internal static class NextGarden
{
    internal static void Go(GardenLogicContext context, LootChest[] rewards)
    {
        // On the disk with the next frame: a game that ends now must not come back to the finished garden.
        using var steps = new SaveLock("NEXT_GARDEN");
        GardenGame game = context.Game;
        int chapter = Stat(PlayerStat.GardenMainChapter), part = Stat(PlayerStat.GardenSubChapter);
        game.SetPrestigeRewardCache(Endings.Owed.Together([.. rewards, .. Endings.Owed.ByGarden(game)]));
        game.LeaveGarden();
        bool isMove = Stat(PlayerStat.GardenMainChapter) != chapter;
        TolAnalyticsSubManager.LogGardenPrestige(chapter, part, Stat(PlayerStat.GardenMainChapter), Stat(PlayerStat.GardenSubChapter));
        TolSceneManager.instance?.LoadingStart(isMove ? GardenGameAI.PRESTIGE_MOVE_LOCK : GardenGameAI.PRESTIGE_RENOVATE_LOCK);
        TolSceneManager.instance?.SetTolScene(TolScene.Renovating, allowSceneActivation: true);

        int Stat(PlayerStat stat) => game.playerStatsManager.GetPlayerStat(stat, 0);
    }
}
