namespace Tolvane.Merrowdale.Income;

/// <summary>Progress of the current garden, and of the player in all gardens.</summary>
internal static class GardenProgress
{
    internal static int TotalCropLvl(GardenGame game)
    {
        int sum = 0;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            sum += game.floorManager.GetOrAddFloor(def.defId).lvl + 1;
        return sum;
    }

    /// <summary>Returns the lowest level among all crop floors; 0 if one of them isn't open yet.</summary>
    internal static int LowestFloorLvl(GardenGame game)
    {
        int lowest = int.MaxValue;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            lowest = Math.Min(lowest, game.floorManager.GetOrAddFloor(def.defId).lvl + 1);
        return lowest;
    }

    /// <summary>
    /// Whether the garden has floors, levels or perks left for which the player's gold and a free gift together are not enough. Nothing
    /// else costs gold, and the next garden begins without it. So this decides whether more gold may cost gems or a tea break.
    /// </summary>
    internal static bool IsGoldOfUse(GardenGame game, IdleNum gift = default)
    {
        IdleNum gold = game.GetResourceCount(SpecType.Gold) + gift, rest = PerkOptions.PriceOfRest(game);
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
        {
            Floor floor = game.floorManager.GetOrAddFloor(def.defId);
            if (rest > gold || floor.lvl < 0)
                return true;
            rest += FloorPrices.Levels(game, floor, FloorPrices.HighestLvl(game));
        }
        return rest > gold;
    }

    internal static int OpenFloors(GardenGame game)
    {
        int open = 0;
        foreach (CropFloorDef def in game.Template.cropFloorDefs)
            if (game.IsFloorUnlocked(def.defId))
                open++;
        return open;
    }

    /// <summary>Quests completed in all gardens together. It never falls, so features that it has unlocked stay unlocked.</summary>
    internal static int QuestsDone(BaseGame game) => game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0);

    /// <summary>How many quests the player still has to complete to have this many. Messages about locked features show it.</summary>
    internal static int QuestsLeft(BaseGame game, int quests) => quests - QuestsDone(game);

    /// <summary>Whether the player has completed at least this many quests, or at least this many gardens.</summary>
    internal static bool HasCome(BaseGame game, int quests, int gardens) => QuestsDone(game) >= quests || GardensFinished(game) >= gardens;

    internal static int GardensFinished(BaseGame game) =>
        game.metaPerksManager.GetPerk(Renown.PerkId) is { } renown ? Math.Max(0, renown.lvl) : Renown.FromChapters(game);
}
