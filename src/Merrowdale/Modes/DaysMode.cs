/*
 * Plays a number of days through PlayedDays and turns the resulting diary into a report of
 * Markdown tables on standard output. Run gets the diary and the final garden run, builds the
 * closing summary from the latter, and passes both to Print. Print writes the tables in a fixed
 * order through Line, with Shares and NameOf filling the cells that need more than one value.
 */
using System.Globalization;
using Merrowdale.Simulation;
using Tolvane.Merrowdale.Loot;

namespace Merrowdale.Modes;

/// <summary>
/// Simulates days of play with the real rules, and restarts the game between visits. Prints how long each garden took, what was new on
/// which day and where resources came from, to show the effect of changed numbers.
/// </summary>
internal static class DaysMode
{
    /// <summary>
    /// The first 240 minutes of play are cut into windows of 30, so the table of waits has at most
    /// eight rows. NameOf uses the same limit to decide which news gets its minute.
    /// </summary>
    private const int NewsMinutes = 240, NewsSpan = 30;
    private const int SpanDays = 15, LongSec = 600, FewThings = 10;

    /// <summary>
    /// Returns 0 whatever the numbers are, since the result is a report to read and not a check
    /// that can fail.
    /// </summary>
    internal static int Run(int days, Visits visits, int luck)
    {
        (Diary diary, GardenRun run) = PlayedDays.Play(days, visits, static _ => false, luck);
        Print(diary, $"{days} days, {run.Seconds / 60:0} minutes of play, now in {diary.Garden}, floors at {string.Join('/', run.Game.Template.cropFloorDefs.Select(d => run.Game.floorManager.GetOrAddFloor(d.defId).lvl + 1))}");
        return 0;
    }

    private static void Print(Diary diary, string end)
    {
        Line($"| Garden | Done on day | After min of play | Its own | One floor brings most for | Nothing to buy for |");
        Line($"|---|---|---|---|---|---|");
        foreach (GardenEntry garden in diary.Gardens)
            Line($"| {diary.Gardens.IndexOf(garden) + 1} {garden.Name} | {garden.Day} | {garden.Until:0} | {garden.Own:0} | {garden.LongestLeader:0} min | {garden.LongestEmptyPurse * 60:0} s |");
        Line($"\n| Race | Its garden | From day | Gardens finished at home | Prizes after min of play there |\n|---|---|---|---|---|");
        foreach (RaceEntry race in diary.Races)
            Line($"| {race.Race} | {race.Place} | {race.Day} | {race.FinishedAtHome} | {string.Join(", ", race.Prizes.Select(static min => min.ToString("0", CultureInfo.InvariantCulture)))} |");
        // Days count from 1, so days 1 to 15 fall into group 0 and day 16 starts group 1. Gems are
        // divided by the days that had a visit, not by the length of the span.
        Line($"\n| Days | Visits | No quest finished | Big button too dear for over 10 min | Ten things bought or fewer | Gems a day |\n|---|---|---|---|---|---|");
        foreach (var span in diary.Log.Visits.GroupBy(static v => (v.Day - 1) / SpanDays))
            Line($"| {span.Key * SpanDays + 1} to {span.Max(static v => v.Day)} | {span.Count()} | {span.Count(static v => v.Quests == 0)} | {span.Count(static v => v.TooDearSec > LongSec)} | {span.Count(static v => v.Bought <= FewThings)} | {span.Sum(static v => v.Gems) / span.DistinctBy(static v => v.Day).Count():0} |");
        // A window without any wait gets no row.
        Line($"\n| Minutes of play | Longest without anything new |\n|---|---|");
        for (int from = 0; from < NewsMinutes; from += NewsSpan)
            if (diary.LongestWithoutNews(from, from + NewsSpan) is { Minutes: > 0 } longest)
                Line($"| {from} to {from + NewsSpan} | {longest.Minutes:0.0} min from {longest.Since:0.0} on, after {longest.After} |");
        Line($"\n{end}\n\n| Day | New |\n|---|---|");
        foreach (var day in diary.News.GroupBy(static n => n.Day))
            Line($"| {day.Key} | {string.Join(", ", day.Select(NameOf))} |");
        Line($"\n| Purse | Earned | By | Spent | On |\n|---|---|---|---|---|");
        foreach (var kind in diary.Flows.GroupBy(static f => f.Key.Kind).OrderBy(static k => k.Key))
            Line($"| {(kind.Key == SpecType.Gold ? "Gold, in minutes of income" : kind.Key)} | {kind.Sum(static f => f.Value.In):0} | {Shares(kind, static f => f.In)} | {kind.Sum(static f => f.Value.Out):0} | {Shares(kind, static f => f.Out)} |");
    }

    /// <summary>
    /// Lists the sources that make up more than a hundredth of one side, largest first. With flows
    /// of 150, 48 and 2 the total is 200, so the last is left out and the others show as 75 and 24
    /// percent.
    /// </summary>
    private static string Shares<TKey>(IEnumerable<KeyValuePair<(SpecType, TKey Source), (double In, double Out)>> flows,
        Func<(double In, double Out), double> side)
    {
        // If nothing flowed, the total is 0 and no flow exceeds it, so the cell stays empty and
        // nothing is divided by zero.
        double all = flows.Sum(f => side(f.Value));
        return string.Join(", ",
            flows.Where(f => side(f.Value) > all / 100).OrderByDescending(f => side(f.Value))
            .Select(f => $"{f.Key.Source} {side(f.Value) / all:P0}"));
    }

    /// <summary>
    /// Returns the text to print for something new. In the first hours of play, it includes the minute and the number of completed quests.
    /// </summary>
    private static string NameOf(NewsEntry news) =>
        news.Minute < NewsMinutes
            ? string.Create(CultureInfo.InvariantCulture, $"{news.What} {news.Minute:0.0} Q{news.Quests}")
            : news.What;

    /// <summary>
    /// Taking a FormattableString delays formatting until the invariant culture is applied, so
    /// decimals get a point on every system. Text that was already formatted, such as the closing
    /// summary, passes through unchanged.
    /// </summary>
    private static void Line(FormattableString text) => Console.WriteLine(text.ToString(CultureInfo.InvariantCulture));
}
