namespace Tolvane.Merrowdale.Store;

/// <summary>
/// The schedule of two offers that share each week: the endless one starts on Monday, the series of furniture on Friday. Each runs until
/// the other one starts; steps that the player hasn't used expire.
/// </summary>
internal static class OfferWeek
{
    private const long DaySec = 86400, WeekSec = 7 * DaySec;

    /// <summary>The first Monday in Unix time, at the hour when the game's days begin.</summary>
    private const long FirstMonday = 4 * DaySec + ServerTimeSubManager.DayStartHour * 3600;

    private const int SeriesFromDay = 4;

    /// <summary>
    /// Both offers are unlocked after this number of finished gardens, so that new players can concentrate on the garden.
    /// </summary>
    private const int FromGarden = 2;

    private static long lookAheadSec;

    internal static bool IsKnown(BaseGame game) => Income.GardenProgress.GardensFinished(game) >= FromGarden || lookAheadSec > 0;

    private static (long Monday, string Endless, string Series) names;

    internal static string? Endless => Day < SeriesFromDay ? Names.Endless : null;

    internal static string? Series => Day >= SeriesFromDay ? Names.Series : null;

    /// <summary>Time until the offer that is running now ends.</summary>
    internal static TimeSpan Left => TimeSpan.FromSeconds(Monday + (Day < SeriesFromDay ? SeriesFromDay * DaySec : WeekSec) - Now);

    /// <summary>IDs of this week's offers. Cached, because they are read in nearly every frame.</summary>
    private static (long Monday, string Endless, string Series) Names =>
        names.Monday == Monday ? names : names = (Monday, $"Endless_{Monday}", $"Series_{Monday}");

    private static long Now => ServerTime.Unix + lookAheadSec;

    private static long Monday => Now - (Now - FirstMonday) % WeekSec;

    private static long Day => (Now - Monday) / DaySec;

    /// <summary>
    /// Moves the clock of this class ahead to a day on which the given offer runs, so that its panel can be previewed on any day of the
    /// week.
    /// </summary>
    internal static void LookAheadTo(Func<string?> offer)
    {
        for (lookAheadSec = 1; offer() == null; lookAheadSec += DaySec) { }
    }
}
