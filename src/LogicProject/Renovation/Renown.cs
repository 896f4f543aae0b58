namespace Tolvane.Merrowdale.Income;

/// <summary>The good name that every finished garden adds to: all that comes after pays more.</summary>
internal static class Renown
{
    internal const string PerkId = "Renown";

    internal static IdleNum Factor(BaseGame game) => PrestigeRow.Renown(GardenProgress.GardensFinished(game));

    internal static void AddOne(GardenGame game) =>
        game.UpdateMetaPerk(PerkId, PerkStatus.Unlocked, GardenProgress.GardensFinished(game) + 1);

    /// <summary>For a save that has no count yet: the gardens before the player's place.</summary>
    internal static int FromChapters(BaseGame game)
    {
        int finished = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0);
        for (int chapter = game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0) - 1; chapter >= 0; chapter--)
            finished += ChapterTemplate.GetChapterByIndex(chapter)!.GetNumSubChaps();
        return finished;
    }
}
