namespace Tolvane.Merrowdale.Race;

/// <summary>Grants race points when a crop reaches a star or a quest is completed. Perks can add more points.</summary>
internal static class RacePoints
{
    private const int PerStar = 100, PerQuest = 25;

    internal static void OnFloorLvlUp(GardenGame game, ModelEventFloorLvlUpData data) =>
        OnCropLvlUp(game, game.Template.GetFloorIndex(data.floorId), game.floorManager.GetFloor(data.floorId)?.staffId, data.oldLvl,
            data.newLvl);

    /// <param name="staffId">ID of the floor's gardener; some perks depend on it.</param>
    internal static void OnCropLvlUp(BaseGame game, int floorIndex, string? staffId, int oldLvl, int newLvl)
    {
        if (Races.Running(game) is not { } race)
            return;
        StaffCategory category = (UnitTemplate.GetUnitById(staffId) as StaffUnitTemplate)?.category ?? StaffCategory.None;
        for (int i = 0; i < Star.All.Length; i++)
        {
            if (Star.All[i].CropLvl <= oldLvl + 1 || Star.All[i].CropLvl > newLvl + 1)
                continue;
            Earn(game, race, PerStar * (i + 1) * (100 + RacePerks.Amount(game, race, RacePerkType.RacePts, category)) / 100, floorIndex,
                newLvl);
            if (RacePerks.Amount(game, race, RacePerkType.BonusGemsPerStar) is > 0 and var gems)
                game.ChangeResource(SpecType.Gems, new IdleNum(gems), AnalyticsSource.RaceClaim_Reward, "BonusGemsPerStar");
        }
    }

    internal static void OnPlayerStat(GardenGame game, PlayerStat stat)
    {
        if (stat is not (PlayerStat.QuestCompleted or PlayerStat.LootboxOpened) || Races.Running(game) is not { } race)
            return;
        Earn(game, race, stat == PlayerStat.QuestCompleted
            ? PerQuest + RacePerks.Amount(game, race, RacePerkType.RacePtsPerQuest)
            : RacePerks.Amount(game, race, RacePerkType.RacePtsPerBox));
    }

    /// <summary>Grants points that the player has won. When no race runs, the player gets gems instead.</summary>
    internal static void Give(GardenGame game, int points)
    {
        if (Races.Running(game) is { } race)
            Earn(game, race, points);
        else
            game.GrantLoot(LootChest.ChestGems(Math.Max(1, points / PerStar)), AnalyticsSource.RaceClaim_Reward);
    }

    /// <summary>
    /// Adds points to the race's journal, together with the floor on which they were earned. They stay there until the backend has counted
    /// them.
    /// </summary>
    private static void Earn(BaseGame game, LiveEventDef race, int points, int floorIndex = -1, int floorLvl = 0)
    {
        if (points <= 0)
            return;
        game.liveEventManager.AddNewRaceEntry(points, game.playerStatsManager.GetPlayerStat(PlayerStat.GardenMainChapter, 0),
            game.playerStatsManager.GetPlayerStat(PlayerStat.GardenSubChapter, 0), floorIndex, floorLvl);
        game.ModelEventRaceJournalUpdated.Invoke(EventDataPool.instance.GetModelEventRaceJournalUpdatedData(race.id));
    }
}
