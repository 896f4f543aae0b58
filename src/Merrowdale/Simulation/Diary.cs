using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

/// <summary>
/// A finished garden. In minutes of play: when it was finished, how long it took, and the longest times for which one floor earned most of
/// the income and for which the player could afford nothing.
/// </summary>
internal sealed record GardenEntry(string Name, int Day, double Until, double Own, double LongestLeader, double LongestEmptyPurse);

/// <summary>
/// How the garden of a race was played: the number of gardens finished at home before, and the minutes of play until each prize.
/// </summary>
internal sealed record RaceEntry(string Race, string Place, int Day, int FinishedAtHome, List<double> Prizes);

/// <summary>Something that appeared for the first time: the day, the minutes of play and the number of completed quests.</summary>
internal sealed record NewsEntry(int Day, double Minute, int Quests, string What);

/// <summary>Records how long gardens take, what appears for the first time, and where resources come from.</summary>
internal sealed class Diary
{
    private const double LookSec = 1, LeaderShare = 0.6;

    /// <summary>Number of seconds from the start of play in which new buttons, visitors and items are recorded.</summary>
    private const double FirstSightsSec = 4 * 3600;

    private readonly GardenRun run;
    private readonly Sights sights;
    private readonly HashSet<string> known = [];
    private IdleNum rate;
    private string garden;
    private double gardenSince, nextLookAt, leaderSince, purseSince;
    private int leader = -1;

    internal Diary(GardenRun run)
    {
        (this.run, garden, Log) = (run, run.Game.gardenTemplateId, new VisitLog(run));
        sights = new Sights(run, Note);
        run.Opened = Follow;
        Follow(run.Modes);
    }

    internal int Day { get; set; } = 1;

    /// <summary>The name of the current garden.</summary>
    internal string Garden => garden.Replace("GardenTemplate", "");

    internal List<GardenEntry> Gardens { get; } = [];

    internal List<RaceEntry> Races { get; } = [];

    internal List<NewsEntry> News { get; } = [];

    /// <summary>Resources gained and spent, by kind and source. Gold is converted to minutes of the player's income at that time.</summary>
    internal Dictionary<(SpecType Kind, AnalyticsSource Source), (double In, double Out)> Flows { get; } = [];

    internal VisitLog Log { get; }

    private double longestLeader, longestEmptyPurse;

    /// <summary>
    /// Returns the longest time of play without anything new, when it began and what was new before it. Only counts times that began
    /// between these two minutes of play.
    /// </summary>
    internal (double Minutes, double Since, string After) LongestWithoutNews(double from, double to)
    {
        (double Minutes, double Since, string After) longest = default;
        for (int i = 0; i < News.Count; i++)
        {
            double length = (i + 1 < News.Count ? News[i + 1].Minute : run.Seconds / 60) - News[i].Minute;
            if (News[i].Minute >= from && News[i].Minute < to && length > longest.Minutes)
                longest = (length, News[i].Minute, News[i].What);
        }
        return longest;
    }

    /// <summary>Destroys the buttons and counters that were created to record when each of them first appears.</summary>
    internal void End() => sights.End();

    internal void Note(string what)
    {
        if (known.Add(what))
            News.Add(new NewsEntry(Day, run.Seconds / 60, run.Game.playerStatsManager.GetPlayerStat(PlayerStat.QuestCompleted, 0), what));
    }

    internal void Look()
    {
        if (run.Seconds < FirstSightsSec)
            sights.Look();
        if (run.Seconds < nextLookAt)
            return;
        nextLookAt = run.Seconds + LookSec;
        Log.Look(LookSec);
        if (run.Game.gardenTemplateId != garden)
            FinishGarden();
        IdleNum[] floors = this.Hook("FloorIncomes").Ask<IdleNum[], GardenGame>([], run.Game);
        rate = floors.Aggregate(IdleNum.zero, static (sum, floor) => sum + floor);
        FindLeader(floors);
        longestEmptyPurse = Since(ref purseSince,
            this.Hook("CheapestPrice").Ask(IdleNum.max_value, run.Game) > run.Game.GetResourceCount(SpecType.Gold), longestEmptyPurse);
        Note("garden: " + Garden);
        foreach ((int i, CropFloorDef def) in run.Game.Template.cropFloorDefs.Index())
            if (run.IsOpen(def))
            {
                Note($"floor {i + 1} of {Garden}: {NameOf(def)}");
                LookAtPlants(def, run.Game.floorManager.GetFloor(def.defId)!.lvl + 1);
            }
    }

    private static string NameOf(CropFloorDef def) => def.defId.Replace("CropTemplate", "");

    /// <summary>
    /// Notes new plants: each crop has its own blossoms and fruits. Ribbons, lanterns and gold trim are the same on all planters, so they
    /// are noted once.
    /// </summary>
    private void LookAtPlants(CropFloorDef def, int lvl)
    {
        foreach (LvlPropIdRule rule in def.lvlPropIdRules)
            if (rule.lvlNum <= lvl)
                Note(rule is CropEvoLvlPropId ? $"{NameOf(def)} {(rule.index == 1 ? "in blossom" : "with fruit")}" : $"planters of level {rule.lvlNum}");
    }

    /// <summary>
    /// Returns the longest time in seconds for which a condition was true without a break. <paramref name="since"/> is when it was last
    /// false.
    /// </summary>
    private double Since(ref double since, bool isSo, double longest)
    {
        if (!isSo)
            since = run.Seconds;
        return Math.Max(longest, run.Seconds - since);
    }

    private void FindLeader(IdleNum[] floors)
    {
        int best = Array.FindIndex(floors, floor => floor > rate * LeaderShare);
        bool isSame = best >= 0 && best == leader;
        leader = best;
        longestLeader = Since(ref leaderSince, isSame, longestLeader);
    }

    private void FinishGarden()
    {
        Gardens.Add(new GardenEntry(Garden, Day, run.Seconds / 60, (run.Seconds - gardenSince) / 60, longestLeader / 60,
            longestEmptyPurse / 60));
        (garden, gardenSince, leaderSince, purseSince, longestLeader, longestEmptyPurse) = (run.Game.gardenTemplateId, run.Seconds,
            run.Seconds, run.Seconds, 0, 0);
        rate = IdleNum.zero;
    }

    private void Follow(GameModes modes) => modes.gardenGame.ModelEventResourceUpdated.Subscribe(data =>
    {
        Log.Note(data);
        IdleNum change = data.newValue - data.oldValue;
        double count = data.specType != SpecType.Gold ? change.Standard() : rate.isZero ? 0 : (change / rate).Standard() / 60;
        (double earned, double spent) = Flows.GetValueOrDefault((data.specType, data.analyticsSrc));
        Flows[(data.specType, data.analyticsSrc)] = count > 0 ? (earned + count, spent) : (earned, spent - count);
    });
}
