using Lantern;
using Tolvane.Merrowdale.Income;
using Tolvane.Merrowdale.Streak;

namespace Tolvane.Merrowdale.Season;

/// <summary>Daily tasks that bring points for the season.</summary>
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

    /// <summary>
    /// Replaces the tasks once a day, as soon as the player is at the computer. First grants the rewards of completed tasks that the player
    /// hasn't claimed yet.
    /// </summary>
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

    /// <summary>Whether the player can still complete the task today. Checked only once, when the day's tasks are chosen.</summary>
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
    /// Adds one to the task for collecting gold, each time that Mama Bear has counted the till. The task can't use the statistic for gold,
    /// because that also changes with each purchase.
    /// </summary>
    internal static void OnTillCounted(GardenGame game) => Progress(game, BPTaskType.CollectGold, 1);

    /// <summary>
    /// Adds one to the task for hiring gardeners, each time that a floor gets a further gardener, from a crate or an upgrade.
    /// </summary>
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

    /// <summary>Grants the reward of a completed task. Does nothing if it isn't complete or was claimed before.</summary>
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
            taskType = row.Type,
            target = row.Target,
            // The task to log in is complete from the start.
            count = row.Type == BPTaskType.Login ? row.Target : 0,
            rewards = [LootChest.ChestBattlePassPts(row.Points)],
        });
        game.ModifyPlayerStatInt(PlayerStat.TaskGenerated, 1);
    }
}
