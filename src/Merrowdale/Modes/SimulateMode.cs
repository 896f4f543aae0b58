using System.Diagnostics;
using System.Globalization;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Modes;

/// <summary>Lets a scripted player play, and tells when what happened.</summary>
internal static class SimulateMode
{
    internal static int Run(float minutes)
    {
        Begin(minutes, new DateTimeOffset(2026, 3, 1, 9, 0, 0, TimeSpan.Zero));
        return 0;
    }

    /// <summary>Answers the save of a player who has played that long.</summary>
    internal static PlayerData Begin(float minutes, DateTimeOffset begin)
    {
        GameContent.OpenRules(Assets.Folder);
        var watch = Stopwatch.StartNew();
        var run = new GardenRun(begin);
        var player = new SensiblePlayer(run);
        string garden = "";
        int open = 0;
        while (run.Seconds < minutes * 60)
        {
            run.Advance();
            player.Play();
            if (run.Game.gardenTemplateId != garden)
            {
                (garden, open) = (run.Game.gardenTemplateId, 0);
                Tell(run, garden);
            }
            int nowOpen = run.Game.Template.cropFloorDefs.Count(d => run.Game.IsFloorUnlocked(d.defId));
            if (nowOpen > open)
                Tell(run, "floor " + (open = nowOpen));
        }
        Tell(run, $"end: levels {string.Join(' ', run.Game.Template.cropFloorDefs.Select(d => run.Game.floorManager.GetFloor(d.defId)!.lvl + 1))}, {run.Game.GetResourceCount(SpecType.Gold)} gold, "
            + $"{run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0)} quests; took {watch.Elapsed.TotalSeconds:0.0} s");
        ServerTime.Source = static () => DateTimeOffset.UtcNow;
        return run.Player;
    }

    private static void Tell(GardenRun run, string what) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{run.Seconds / 60,6:0.0} min  {what}"));
}
