namespace Tolvane.Merrowdale.Store;

/// <summary>
/// Two offers share each week: the endless one runs from Monday on, the series of furniture from Friday on. Each week starts them again,
/// and unused steps expire.
/// </summary>
internal static class OfferWeek
{
    private const long DaySec = 86400, WeekSec = 7 * DaySec;

    /// <summary>The first Monday of Unix time, at the hour when the game's days begin.</summary>
    private const long FirstMonday = 4 * DaySec + ServerTimeSubManager.DayStartHour * 3600;

    private const int SeriesFromDay = 4;

    /// <summary>These offers begin after the first gardens, so that new players can concentrate on those.</summary>
    private const int FromGarden = 2;

    private static long lookAheadSec;

    internal static bool IsKnown(BaseGame game) => Income.GardenProgress.GardensFinished(game) >= FromGarden || lookAheadSec > 0;

    private static (long Monday, string Endless, string Series) names;

    internal static string? Endless => Day < SeriesFromDay ? Names.Endless : null;

    internal static string? Series => Day >= SeriesFromDay ? Names.Series : null;

    /// <summary>Time until the current offer ends.</summary>
    internal static TimeSpan Left => TimeSpan.FromSeconds(Monday + (Day < SeriesFromDay ? SeriesFromDay * DaySec : WeekSec) - Now);

    /// <summary>Created once for each week, as they are read in nearly every frame.</summary>
    private static (long Monday, string Endless, string Series) Names =>
        names.Monday == Monday ? names : names = (Monday, $"Endless_{Monday}", $"Series_{Monday}");

    private static long Now => ServerTime.Unix + lookAheadSec;

    private static long Monday => Now - (Now - FirstMonday) % WeekSec;

    private static long Day => (Now - Monday) / DaySec;

    /// <summary>Moves the offers' clock ahead to the given one, so that previews can show both on any day.</summary>
    internal static void LookAheadTo(Func<string?> offer)
    {
        for (lookAheadSec = 1; offer() == null; lookAheadSec += DaySec) { }
    }
}
