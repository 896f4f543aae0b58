using System.Diagnostics;
using System.Globalization;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;

namespace Merrowdale.Modes;

/// <summary>Simulates a player who comes three times a day. Prints when something new happens, and after how many quests.</summary>
internal static class SimulateMode
{
    private const double VisitSec = 900, TillNextVisitSec = 6 * 3600 - VisitSec, NightSec = 12 * 3600 - VisitSec;
    private const int VisitsADay = 3;

    /// <summary>Minutes of play after which the tutorials listed below count as completed.</summary>
    private const float GuidedMinutes = 40;

    private static readonly string[] guided = ["GardenAutoUpgrade", "GardenTips", "GardenYard", "GardenTeaBreak", "GardenMap"];

    internal static int Run(float minutes)
    {
        Play(minutes, isTold: true);
        return 0;
    }

    /// <summary>Returns the save of a player who has played for that many minutes up to now.</summary>
    internal static PlayerData Play(float minutes, bool isTold = false)
    {
        int visits = (int)Math.Ceiling(minutes * 60 / VisitSec);
        DateTimeOffset begin = ShiftedClock.Instance.GetUtcNow()
            .AddSeconds(-minutes * 60 - Enumerable.Range(1, Math.Max(0, visits - 1)).Sum(SecBefore));
        // Set the clock before the game data is loaded, because loading schedules seasons and other events around the current time.
        ServerTime.Source = () => begin;
        GameContent.OpenRules(Assets.Folder);
        var watch = Stopwatch.StartNew();
        var run = new GardenRun(begin);
        var sights = new Sights(run, what => Tell(run, what));
        var player = new Visitor(run, isTold ? sights.Note : static _ => { });
        string garden = "";
        int open = 0;
        for (int visit = 0; visit < visits; visit++)
        {
            if (visit > 0)
                run.StayAway(SecBefore(visit));
            player.Play(Math.Min(VisitSec, minutes * 60 - run.Seconds), Look);
        }
        sights.End();
        Tell(run, $"end: levels {string.Join(' ', run.Game.Template.cropFloorDefs.Select(d => run.Game.floorManager.GetFloor(d.defId)!.lvl + 1))}, {run.Game.GetResourceCount(SpecType.Gold)} gold, "
            + $"{run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0)} quests; took {watch.Elapsed.TotalSeconds:0.0} s");
        ServerTime.Source = ShiftedClock.Instance.GetUtcNow;
        return minutes > GuidedMinutes ? Guided(run) : run.Player;

        void Look()
        {
            if (isTold)
                sights.Look();
            if (run.Game.gardenTemplateId != garden)
            {
                (garden, open) = (run.Game.gardenTemplateId, 0);
                Tell(run, garden);
            }
            int nowOpen = run.Game.Template.cropFloorDefs.Count(run.IsOpen);
            if (nowOpen > open)
                Tell(run, "floor " + (open = nowOpen));
        }
    }

    /// <summary>Returns the save of a player who has played for that many days up to yesterday evening.</summary>
    internal static PlayerData Play(int days, Visits visits)
    {
        GardenRun run = PlayedDays.Play(new DateTimeOffset(ShiftedClock.Instance.GetUtcNow().Date.AddDays(-days), TimeSpan.Zero), days,
            visits, static _ => false).Run;
        ServerTime.Source = ShiftedClock.Instance.GetUtcNow;
        return Guided(run);
    }

    private static PlayerData Guided(GardenRun run)
    {
        foreach (string step in guided)
            run.Game.guideManager.SetGuideCompleted(step);
        return run.Player;
    }

    /// <summary>How many seconds the game was closed before a visit.</summary>
    private static double SecBefore(int visit) => visit % VisitsADay == 0 ? NightSec : TillNextVisitSec;

    private static void Tell(GardenRun run, string what)
    {
        int quests = run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{run.Seconds / 60,6:0.0} min  {quests,3}  {what}"));
    }
}
