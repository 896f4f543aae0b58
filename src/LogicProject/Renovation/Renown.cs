namespace Tolvane.Merrowdale.Income;

/// <summary>Factor for all gold that the player earns. It grows with every finished garden.</summary>
internal static class Renown
{
    internal const string PerkId = "Renown";

    internal static IdleNum Factor(BaseGame game) => PrestigeRow.Renown(GardenProgress.GardensFinished(game));

    internal static void AddOne(GardenGame game) =>
        game.UpdateMetaPerk(PerkId, PerkStatus.Unlocked, GardenProgress.GardensFinished(game) + 1);

    /// <summary>
    /// Number of finished gardens, calculated from the player's chapter. Needed for saves that don't store the number yet.
    /// </summary>
    internal static int FromChapters(BaseGame game)
    {
        int finished = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        for (int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0) - 1; chapter >= 0; chapter--)
            finished += ChapterTemplate.GetChapterByIndex(chapter)!.GetNumSubChaps();
        return finished;
    }
}
