using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>Selects the garden that the player is in, before the garden's model is created.</summary>
public partial class GardenGameAI
{
    /// <summary>Selects the garden to play. A new one starts with enough gold for its first floor.</summary>
    public static void PreInitialization(PlayerData playerData)
    {
        if (SettleGarden(playerData))
            GrantFirstFloor(playerData.gardenSave!);
    }

    /// <summary>
    /// Makes sure that there is a saved garden for the player's current chapter. Returns true if a new garden was started. If the template
    /// of the saved garden is missing, the save is set aside. It is restored once the template is back, unless the player has moved on.
    /// </summary>
    internal static bool SettleGarden(PlayerData playerData)
    {
        PlayerStatsManager stats = playerData.metaSave.playerStatsManager;
        (int main, int sub) = GetChapter(stats);
        if (IsNamed(playerData.shelvedGardenSave) && !IsNamed(playerData.gardenSave))
            (playerData.gardenSave, playerData.shelvedGardenSave) = (playerData.shelvedGardenSave, playerData.gardenSave);
        if (IsBegun(playerData.gardenSave, main))
        {
            if (FindTemplate(playerData.gardenSave) != null)
            {
                Log.Info("[CoreGameAI].PreInitialization Valid State");
                return false;
            }
            Log.Error($"[CoreGameAI].PreInitialization There is no garden {playerData.gardenSave!.gardenTemplateId}; its save is put aside");
            playerData.shelvedGardenSave = playerData.gardenSave;
        }
        sub = Math.Max(0, sub);
        if (sub >= Chapter(main).GetNumSubChaps())
        {
            UpgradeFromCurGarden(playerData.metaSave, playerData.gardenSave);
            (main, sub) = GetChapter(stats);
        }
        playerData.gardenSave = new GardenSaveGame { gardenLvl = main, gardenTemplateId = FindGarden(main, sub).templateId, status = 0 };
        Log.Info($"[CoreGameAI].PreInitialization Garden has been set to: {main} subChapter: {sub}");
        return true;

        bool IsNamed(GardenSaveGame? garden) =>
            IsBegun(garden, main) && FindTemplate(garden) is { } template
                && template.templateId == Chapter(main).GetSubChapterByIndex(Math.Max(0, sub));
    }

    /// <summary>
    /// Moves the player on to the next garden: updates the chapter in the player's statistics, and marks the given garden as left.
    /// </summary>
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

    /// <summary>
    /// Returns why the player may not move on to the next garden. Always empty, because the rules check the requirements before they call
    /// <see cref="GardenGame.LeaveGarden"/>.
    /// </summary>
    public static StringParamLoc UpgradeFromCurGardenCheck(MetaSaveGame metaSaveGame, GardenSaveGame? gardenSaveGame) => default;

    /// <summary>Grants the price of the first floor, and 1 gold that is left over after opening it.</summary>
    protected static void GrantFirstFloor(GardenSaveGame garden)
    {
        FloorDef firstFloor = FindTemplate(garden)!.GetFloorByIndex(1)!;
        garden.resourceManager.Modify(SpecType.Gold,
            GardenGame.GetFloorUnlockCost(garden.gardenTemplateId!, firstFloor.defId, garden.gardenLvl) + IdleNum.one);
    }

    private static bool IsBegun(GardenSaveGame? garden, int main) => garden != null && garden.gardenLvl == main && garden.status >= 0;

    private static GardenTemplate? FindTemplate(GardenSaveGame? garden) => GardenTemplate.GetGardenTemplateById(garden?.gardenTemplateId);

    /// <summary>Returns the garden of a sub-chapter or, if its template is missing, the next garden that has one.</summary>
    private static GardenTemplate FindGarden(int main, int sub)
    {
        for (int i = 0; i <= ChapterTemplate.ChapterCount(); i++, sub = 0)
            for (ChapterTemplate chapter = Chapter(main + i); sub < chapter.GetNumSubChaps(); sub++)
                if (GardenTemplate.GetGardenTemplateById(chapter.GetSubChapterByIndex(sub)) is { cropFloorDefs.Length: > 0 } garden)
                    return garden;
        throw new InvalidDataException("The content holds no garden to play in.");
    }

    private static ChapterTemplate Chapter(int main) => ChapterTemplate.GetChapterByIndex(Math.Max(0, main))!;

    private static (int Main, int Sub) GetChapter(PlayerStatsManager stats) =>
        (stats.GetPlayerStat(PlayerStat.GardenMainChapter, 0), stats.GetPlayerStat(PlayerStat.GardenSubChapter, 0));
}
