using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.Season;

/// <summary>A few small tasks for each day, which bring points for the season.</summary>
internal static class SeasonTasks
{
    private const int DrawnEachDay = 3;

    private sealed record Row(BPTaskType Type, PlayerStat? Stat, int Target, int Points, int FromGarden);

    private static readonly Row[] all =
    [
        .. Balance.Table.Read("season").Select(static r => new Row(
            EnumUtil.ParseEnum<BPTaskType>(r["task"]),
            r["stat"] == "" ? null : EnumUtil.ParseEnum<PlayerStat>(r["stat"]), r.Int("target"),
            r.Int("points"), r.Int("fromGarden"))),
    ];

    internal static long SecTillNew => DailyStreak.Tomorrow - ServerTime.Unix;

    internal static bool IsDone(BPTask task) => task.count >= task.target;

    /// <summary>Draws new tasks on a new day, once the player is there. Yesterday's completed tasks are claimed first.</summary>
    internal static void Refresh(GardenGame game)
    {
        if (Presence.IsAnybodyThere && SeasonPass.Running(game) != null && game.battlePassManager.taskGeneratedAt < DailyStreak.Today)
            Draw(game, game.battlePassManager);
    }

    private static void Draw(GardenGame game, BattlePassManager pass)
    {
        ClaimDone(game);
        game.BattlePassClearTask();
        pass.taskGeneratedAt = ServerTime.Unix;
        List<Row> open = [.. all.Where(r => r.Type != BPTaskType.Login && r.FromGarden <= GardenProgress.GardensFinished(game)
            && CanBeDone(game, r))];
        Add(game, all.First(static r => r.Type == BPTaskType.Login));
        for (int i = 0; i < DrawnEachDay && open.Count > 0; i++)
        {
            int drawn = game.rng.Range(0, open.Count);
            Add(game, open[drawn]);
            open.RemoveAt(drawn);
        }
    }

    /// <summary>Whether the player can complete the task today, as far as this is known when the day begins.</summary>
    private static bool CanBeDone(GardenGame game, Row row) => row.Type switch
    {
        BPTaskType.AdBoost => !GoldenHour.IsFull(game),
        BPTaskType.UseNeighbors => game.avatarManager.invNeighbor == null,
        BPTaskType.GainCropStars => game.Template.cropFloorDefs.Sum(floor =>
            Star.Presents(game.floorManager.GetOrAddFloor(floor.defId).lvl, FloorPrices.HighestLvl(game)).Length) >= row.Target,
        _ => true,
    };

    internal static void OnPlayerStat(GardenGame game, ModelEventPlayerStatUpdatedData data)
    {
        if (data.newValue is not int now || data.oldValue is not int before || now <= before)
            return;
        foreach (Row row in all)
            if (row.Stat == data.playerStat)
                Progress(game, row.Type, now - before);
    }

    /// <summary>
    /// Called when Mama Bear has counted the till. No statistic fits this task: that of gold also grows with each purchase.
    /// </summary>
    internal static void OnTillCounted(GardenGame game) => Progress(game, BPTaskType.CollectGold, 1);

    /// <summary>Counts another gardener of the floor's kind, from a crate or bought as an upgrade.</summary>
    internal static void OnGardenerAdded(GardenGame game) => Progress(game, BPTaskType.HireGardeners, 1);

    private static void Progress(GardenGame game, BPTaskType type, int count)
    {
        if (game.battlePassManager.tasks.Find(t => t.taskType == type) is { } task && !IsDone(task))
            game.BattlePassProgressTask(type, count);
    }

    internal static void ClaimDone(GardenGame game)
    {
        foreach (BPTask done in game.battlePassManager.tasks.FindAll(IsDone))
            Claim(game, done.taskType);
    }

    /// <summary>Completes a task and grants its reward, if it is done and not claimed yet.</summary>
    internal static void Claim(GardenGame game, BPTaskType type)
    {
        if (game.battlePassManager.tasks.Find(t => t.taskType == type) is not { } task || !IsDone(task))
            return;
        game.BattlePassTaskMarkAsCompleted(type);
        game.ModifyPlayerStatInt(PlayerStat.TasksCompleted, 1);
        foreach (LootChest reward in task.rewards ?? [])
            game.GrantLoot(reward, AnalyticsSource.BattlePass_TierUp, type.ToString());
    }

    private static void Add(GardenGame game, Row row)
    {
        game.BattlePassAddTask(new BPTask
        {
            // The login task is complete from the start.
            taskType = row.Type,
            target = row.Target,
            count = row.Type == BPTaskType.Login ? row.Target : 0,
            rewards = [LootChest.ChestBattlePassPts(row.Points)],
        });
        game.ModifyPlayerStatInt(PlayerStat.TaskGenerated, 1);
    }
}
