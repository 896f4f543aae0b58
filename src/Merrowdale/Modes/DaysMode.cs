using System.Globalization;
using Lantern;
using Merrowdale.Simulation;
using Tolvane;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Modes;

/// <summary>
/// Days in a row with the real rules, the game really closed between the visits. It prints how long each garden took, what was
/// new on which day and what the player lived on, so that whoever touches a number sees what it does.
/// </summary>
internal static class DaysMode
{
    private const double DaySec = 86400;
    private const int Seed = 1;

    /// <summary>A Monday at midnight, on a day on which a season begins.</summary>
    private static readonly DateTimeOffset begin = new(2027, 1, 4, 0, 0, 0, TimeSpan.Zero);

    internal static int Run(int days, Visits visits)
    {
        (Diary diary, GardenRun run) = Play(days, visits, static _ => false);
        Print(diary, $"{days} days, {run.Seconds / 60:0} minutes of play, now in {diary.Garden}, floors at {string.Join('/', run.Game.Template.cropFloorDefs.Select(d => run.Game.floorManager.GetOrAddFloor(d.defId).lvl + 1))}");
        return 0;
    }

    /// <summary>The same player goes the same way each time, as long as no rule and no number changes.</summary>
    internal static (Diary Diary, GardenRun Run) Play(int days, Visits visits, Func<Diary, bool> isEnough)
    {
        DateTimeOffset first = begin.AddHours(visits.Hours[0]);
        GlobalRandom.State = RandomState.FromSeed(Seed);
        // The catalogue lays seasons and weeks out around the time at which it is loaded.
        ServerTime.Source = () => first;
        GameContent.OpenRules(Assets.Folder);
        var run = new GardenRun(first);
        var diary = new Diary(run);
        var player = new Visitor(run, diary.Note);
        for (diary.Day = 1; diary.Day <= days && !isEnough(diary); diary.Day++)
            foreach (double hour in visits.Hours)
            {
                double closed = (diary.Day - 1) * DaySec + (hour - visits.Hours[0]) * 3600 - run.ClockSec;
                if (closed > 0)
                    run.StayAway(closed);
                player.Play(visits.Minutes * 60, diary.Look);
            }
        ServerTime.Source = static () => DateTimeOffset.UtcNow;
        return (diary, run);
    }

    private static void Print(Diary diary, string end)
    {
        Line($"| Garden | Done on day | After min of play | Its own | One floor brings most for | Nothing to buy for |");
        Line($"|---|---|---|---|---|---|");
        foreach (GardenEntry garden in diary.Gardens)
            Line($"| {diary.Gardens.IndexOf(garden) + 1} {garden.Name} | {garden.Day} | {garden.Until:0} | {garden.Own:0} | {garden.LongestLeader:0} min | {garden.LongestEmptyPurse * 60:0} s |");
        Line($"\n{end}\n\n| Day | New |\n|---|---|");
        foreach (IGrouping<int, (int, string What)> day in diary.News.GroupBy(static n => n.Day))
            Line($"| {day.Key} | {string.Join(", ", day.Select(static n => n.What))} |");
        Line($"\n| Purse | Earned | By | Spent | On |\n|---|---|---|---|---|");
        foreach (var kind in diary.Flows.GroupBy(static f => f.Key.Kind).OrderBy(static k => k.Key))
            Line($"| {(kind.Key == SpecType.Gold ? "Gold, in minutes of income" : kind.Key)} | {kind.Sum(static f => f.Value.In):0} | {Shares(kind, static f => f.In)} | {kind.Sum(static f => f.Value.Out):0} | {Shares(kind, static f => f.Out)} |");
    }

    private static string Shares<TKey>(IEnumerable<KeyValuePair<(SpecType, TKey Source), (double In, double Out)>> flows, Func<(double In, double Out), double> side)
    {
        double all = flows.Sum(f => side(f.Value));
        return string.Join(", ", flows.Where(f => side(f.Value) > all / 100).OrderByDescending(f => side(f.Value)).Select(f => $"{f.Key.Source} {side(f.Value) / all:P0}"));
    }

    private static void Line(FormattableString text) => Console.WriteLine(text.ToString(CultureInfo.InvariantCulture));
}

/// <summary>When somebody plays on each day, and for how long: "3x15" is three times for 15 minutes.</summary>
internal sealed record Visits(double[] Hours, double Minutes)
{
    private const double Morning = 8, Evening = 20;

    internal static readonly Visits Regular = Read("3x15");

    internal static Visits Read(string text) =>
        text.Split('x') is [var times, var minutes] && int.TryParse(times, out int count) && count > 0 && double.TryParse(minutes, CultureInfo.InvariantCulture, out double length) && length > 0
            ? new Visits([.. Enumerable.Range(0, count).Select(i => count == 1 ? Evening : Morning + (Evening - Morning) * i / (count - 1))], length)
            : throw new FormatException($"\"{text}\" should read like 3x15");
}
