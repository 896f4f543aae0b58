using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>Which garden a player is in, settled before its model is made.</summary>
public partial class GardenGameAI
{
    /// <summary>Keeps the saved garden when it is the one the player's statistics name; else starts that one with enough for its first floor.</summary>
    public static void PreInitialization(PlayerData playerData)
    {
        PlayerStatsManager stats = playerData.metaSave.playerStatsManager;
        (int main, int sub) = GetChapter(stats);
        if (playerData.gardenSave is { } saved && saved.gardenLvl == main && saved.status >= 0 && GardenTemplate.GetGardenTemplateById(saved.gardenTemplateId) != null)
        {
            Log.Info("[CoreGameAI].PreInitialization Valid State");
            return;
        }
        sub = Math.Max(0, sub);
        if (sub >= Chapter(main).GetNumSubChaps())
        {
            UpgradeFromCurGarden(playerData.metaSave, playerData.gardenSave);
            (main, sub) = GetChapter(stats);
        }
        string gardenId = Chapter(main).GetSubChapterByIndex(sub)!;
        var garden = new GardenSaveGame { gardenLvl = main, gardenTemplateId = gardenId, status = 0 };
        garden.floorManager.Reset();
        garden.resourceManager.Reset();
        playerData.gardenSave = garden;
        FloorDef firstFloor = GardenTemplate.GetGardenTemplateById(gardenId)!.GetFloorByIndex(1)!;
        garden.resourceManager.Modify(SpecType.Gold, GardenGame.GetFloorUnlockCost(gardenId, firstFloor.defId, main) + IdleNum.one);
        Log.Info($"[CoreGameAI].PreInitialization Garden has been set to: {main} subChapter: {sub}");
    }

    /// <summary>Moves the player's statistics to the next garden, and marks the given one as left.</summary>
    public static void UpgradeFromCurGarden(MetaSaveGame metaSaveGame, GardenSaveGame? gardenSaveGame)
    {
        if (UpgradeFromCurGardenCheck(metaSaveGame, gardenSaveGame) is { term: { Length: > 0 } } reason)
            throw new InvalidOperationException(reason.ToString());
        PlayerStatsManager stats = metaSaveGame.playerStatsManager;
        (int main, int sub) = GetChapter(stats);
        bool isChapterDone = sub + 1 >= Chapter(main).GetNumSubChaps();
        stats.SetPlayerStat(PlayerStat.GardenMainChapter, isChapterDone ? main + 1 : main);
        stats.SetPlayerStat(PlayerStat.GardenSubChapter, isChapterDone ? 0 : sub + 1);
        if (gardenSaveGame != null)
            gardenSaveGame.status = -1;
    }

    /// <summary>Why the player may not go on to the next garden; empty: nothing stands against it.</summary>
    public static StringParamLoc UpgradeFromCurGardenCheck(MetaSaveGame metaSaveGame, GardenSaveGame? gardenSaveGame) => default;

    private static ChapterTemplate Chapter(int main) => ChapterTemplate.GetChapterByIndex(main)!;

    private static (int Main, int Sub) GetChapter(PlayerStatsManager stats) =>
        (stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0), stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0));
}
