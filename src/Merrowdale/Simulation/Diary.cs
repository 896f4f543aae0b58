using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Simulation;

/// <summary>One garden as it was played, in minutes of play.</summary>
internal sealed record GardenEntry(string Name, int Day, double Until, double Own, double LongestLeader, double LongestEmptyPurse);

/// <summary>The garden of a race: how many had been finished at home, and after how many minutes of play there each prize came.</summary>
internal sealed record RaceEntry(string Race, string Place, int Day, int FinishedAtHome, List<double> Prizes);

/// <summary>Writes down how long gardens take, what comes for the first time, and where everything comes from.</summary>
internal sealed class Diary
{
    private const double LookSec = 1, LeaderShare = 0.6;

    private readonly GardenRun run;
    private readonly HashSet<string> known = [];
    private IdleNum rate;
    private string garden;
    private double gardenSince, nextLookAt, leaderSince, purseSince;
    private int leader = -1;

    internal Diary(GardenRun run)
    {
        (this.run, garden, Log) = (run, run.Game.gardenTemplateId, new VisitLog(run));
        run.Opened = Follow;
        Follow(run.Modes);
    }

    internal int Day { get; set; } = 1;

    /// <summary>Where the player is now.</summary>
    internal string Garden => garden.Replace("GardenTemplate", "");

    internal List<GardenEntry> Gardens { get; } = [];

    internal List<RaceEntry> Races { get; } = [];

    /// <summary>What came for the first time, and on which day.</summary>
    internal List<(int Day, string What)> News { get; } = [];

    /// <summary>Earned and spent, by kind and source. Gold counts in minutes of the income that the player had then.</summary>
    internal Dictionary<(SpecType Kind, AnalyticsSource Source), (double In, double Out)> Flows { get; } = [];

    internal VisitLog Log { get; }

    private double longestLeader, longestEmptyPurse;

    internal void Note(string what)
    {
        if (known.Add(what))
            News.Add((Day, what));
    }

    internal void Look()
    {
        if (run.Seconds < nextLookAt)
            return;
        nextLookAt = run.Seconds + LookSec;
        Log.Look(LookSec);
        if (run.Game.gardenTemplateId != garden)
            FinishGarden();
        IdleNum[] floors = this.Hook("FloorIncomes").Ask<IdleNum[], GardenGame>([], run.Game);
        rate = floors.Aggregate(IdleNum.zero, static (sum, floor) => sum + floor);
        FindLeader(floors);
        longestEmptyPurse = Since(ref purseSince, this.Hook("CheapestPrice").Ask(IdleNum.max_value, run.Game) > run.Game.GetResourceCount(SpecType.Gold), longestEmptyPurse);
        Note("garden: " + Garden);
        foreach (CropFloorDef def in run.Game.Template.cropFloorDefs)
            if (run.IsOpen(def))
                Note("crop: " + def.defId.Replace("CropTemplate", ""));
    }

    /// <summary>The longest time for which something has been so without a break.</summary>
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
        Gardens.Add(new GardenEntry(Garden, Day, run.Seconds / 60, (run.Seconds - gardenSince) / 60, longestLeader / 60, longestEmptyPurse / 60));
        (garden, gardenSince, leaderSince, purseSince, longestLeader, longestEmptyPurse) = (run.Game.gardenTemplateId, run.Seconds, run.Seconds, run.Seconds, 0, 0);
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
