using System.Globalization;
using Lantern;
using Tolvane;

namespace Merrowdale.Simulation;

/// <summary>Simulates consecutive days, and restarts the game between visits.</summary>
internal static class PlayedDays
{
    private const double DaySec = 86400;

    /// <summary>Midnight of a Monday on which a season begins.</summary>
    private static readonly DateTimeOffset begin = new(2027, 1, 4, 0, 0, 0, TimeSpan.Zero);

    internal static (Diary Diary, GardenRun Run) Play(int days, Visits visits, Func<Diary, bool> isEnough, int luck = 1) =>
        Play(begin, days, visits, isEnough, luck);

    internal static (Diary Diary, GardenRun Run) Play(DateTimeOffset begin, int days, Visits visits, Func<Diary, bool> isEnough,
        int luck = 1)
    {
        DateTimeOffset first = begin.AddHours(visits.Hours[0]);
        // Set the simulated time before the game data is loaded, because loading calculates the dates of repeating events.
        ServerTime.Source = () => first;
        GameContent.OpenRules(Assets.Folder);
        var run = new GardenRun(first, luck);
        var diary = new Diary(run);
        var player = new Visitor(run, diary.Note);
        var race = new RaceVisitor(run, diary);
        for (diary.Day = 1; diary.Day <= days && !isEnough(diary); diary.Day++)
            foreach (double hour in visits.Hours)
            {
                double closed = (diary.Day - 1) * DaySec + (hour - visits.Hours[0]) * 3600 - run.ClockSec;
                if (closed > 0)
                    run.StayAway(closed);
                player.Play(visits.Minutes * 60, diary.Look);
                race.Play();
                diary.Log.End(diary.Day);
            }
        diary.End();
        ServerTime.Source = static () => DateTimeOffset.UtcNow;
        return (diary, run);
    }
}

/// <summary>How often and how long a player plays each day: "3x15" means three times for 15 minutes.</summary>
internal sealed record Visits(double[] Hours, double Minutes)
{
    private const double Morning = 8, Evening = 20;

    internal static readonly Visits Regular = Read("3x15");

    internal static Visits Read(string text) =>
        text.Split('x') is [var times, var minutes] && int.TryParse(times, out int count) && count > 0
            && double.TryParse(minutes, CultureInfo.InvariantCulture, out double length) && length > 0
            ? new Visits([.. Enumerable.Range(0, count)
                .Select(i => count == 1 ? Evening : Morning + (Evening - Morning) * i / (count - 1))], length)
            : throw new FormatException($"\"{text}\" should read like 3x15");
}
