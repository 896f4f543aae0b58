/*
 * Converts between time texts and time values, and turns durations into text for display. Parsing
 * tries a fixed list of exact patterns, or a lenient parse for local dates, and gives null on
 * failure. Durations go through GetTimeSpanString, which picks a layout by format and size, then
 * builds it with Clock for digits or Units for translated words. The methods keep no state of
 * their own; those relative to now read the server clock on each call.
 */
using System.Globalization;
using Lantern;

namespace Tolvane;

/// <summary>Parses and formats times in the backend's format, and formats durations for players.</summary>
public static class TimeUtil
{
    /// <summary>
    /// LettersClosest and SingleLetterClosest give the same text, since both end in the default
    /// case of GetTimeSpanString.
    /// </summary>
    public enum TimeSpanFormat
    {
        NumericDay = 0,
        NumericHour = 1,
        LettersFull = 2,
        LettersClosest = 3,
        Mixed = 4,
        NumericMinute = 5,
        SingleLetterClosest = 6,
        SingleLetter = 7,
    }

    private const string Written = "yyyy-MM-dd\\THH:mm:ss.fffzzz";

    /// <summary>
    /// Fractions of one to seven digits are accepted; three is left out of the range because
    /// Written already covers it. The last two patterns have no offset, so such texts are read in
    /// the machine's local time zone.
    /// </summary>
    private static readonly string[] accepted =
    [
        Written, "yyyy-MM-dd\\THH:mm:sszzz",
        .. Enumerable.Range(1, 7).Where(i => i != 3).Select(i => $"yyyy-MM-dd\\THH:mm:ss.{new string('f', i)}zzz"),
        "yyyy-MM-dd HH:mm:ss", "yyyy-MM-dd HH:mm:ss.",
    ];

    public static DateTimeOffset? ParseTime(string? dateTimeString)
    {
        if (string.IsNullOrEmpty(dateTimeString))
            return null;
        // The zzz specifier stands for a numeric offset, so a trailing Z is first rewritten as
        // +00:00.
        if (DateTimeOffset.TryParseExact(dateTimeString.Replace("Z", "+00:00"), accepted, CultureInfo.InvariantCulture, DateTimeStyles.None,
            out DateTimeOffset time))
            return time;
        Log.Error($"[TimeUtil].ParseTime Failed Parse: {dateTimeString}");
        return null;
    }

    /// <summary>
    /// Parses a date in any common format. A time with a time zone is converted to local time. Null if the text isn't a date.
    /// </summary>
    public static DateTime? ParseLocalTime(string? dateTimeString)
    {
        if (string.IsNullOrEmpty(dateTimeString))
            return null;
        if (DateTime.TryParse(dateTimeString, CultureInfo.InvariantCulture, out DateTime time))
            return time;
        Log.Error("[TimeUtil].ParseLocalTime Failed Parse: " + dateTimeString);
        return null;
    }

    public static DateTimeOffset GetServerTimeNow() => ServerTimeSubManager.serverTimeNow;

    /// <summary>
    /// Positive for a time still to come, negative for one that has passed. The subtraction
    /// compares instants, so the argument may have any offset.
    /// </summary>
    public static TimeSpan GetTimeSpanFromServerNow(DateTimeOffset localTime) => localTime - ServerTime.Utc;

    /// <summary>
    /// AddMonths shortens the day where needed: 31 March gives the last day of February.
    /// </summary>
    public static DateTimeOffset GetLastMonthUTC() => ServerTime.Utc.AddMonths(-1);

    public static string GetTimeNowServerFormat(int daysOffset = 0) => DateTimeToString(ServerTime.Utc.AddDays(daysOffset));

    /// <summary>
    /// Converting to UTC first means the written offset is always +00:00.
    /// </summary>
    public static string DateTimeToString(DateTimeOffset dateTime) =>
        dateTime.ToUniversalTime().ToString(Written, CultureInfo.InvariantCulture);

    /// <summary>
    /// Expects days counted from 0: days 0 to 6 are week 1, day 7 starts week 2.
    /// </summary>
    public static int GetWeek(int day) => day / 7 + 1;

    public static int GetSecondsFromDays(int numDays) => numDays * 86400;

    /// <summary>Converts a Unix time to local time.</summary>
    public static DateTime UnixTimeStampToDateTime(double unixTimeStamp) => DateTime.UnixEpoch.AddSeconds(unixTimeStamp).ToLocalTime();

    /// <summary>Returns the seconds since 1970. The time zone of the date is ignored, so the result is the same everywhere.</summary>
    public static long TotalSeconds(DateTime dateTime) => (long)(dateTime - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Formats seconds as hours:minutes:seconds. Hours can exceed 24.</summary>
    public static string SecTo24HrFormat(int totalSeconds) => Clock(totalSeconds / 3600, totalSeconds % 3600 / 60, totalSeconds % 60);

    public static string GetTimeSpanStringShort(TimeSpan timeSpan) => GetTimeSpanString(timeSpan, TimeSpanFormat.LettersClosest);

    public static string GetTimeSpanString(TimeSpan timeSpan, TimeSpanFormat format)
    {
        (int days, int hours, int minutes, int seconds) = (timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds);
        // The order of the cases matters: the guarded ones take the short spans first, and what
        // they reject falls to a later case. Mixed, for example, gives minutes and seconds below
        // one hour, days with a clock when the hours part is 0, and otherwise reaches the default.
        switch (format)
        {
            case TimeSpanFormat.NumericHour when days < 1: return Clock(hours, minutes, seconds);
            case TimeSpanFormat.NumericMinute when days < 1:
            case TimeSpanFormat.Mixed when hours < 1 && days < 1:
                // 5 minutes 7 seconds gives 05:07; NumericMinute with an hour more gives 01:05:07.
                return hours > 0
                    ? Clock(hours, minutes, seconds)
                    : string.Create(CultureInfo.InvariantCulture, $"{minutes:00}:{seconds:00}");
            case TimeSpanFormat.NumericDay or TimeSpanFormat.NumericHour or TimeSpanFormat.NumericMinute:
            case TimeSpanFormat.Mixed when hours < 1:
                return days > 0 ? $"{Units((days, "Days"))} {Clock(hours, minutes, seconds)}" : Clock(hours, minutes, seconds);
            case TimeSpanFormat.LettersFull:
                // Starts at the largest unit that isn't zero and keeps zeros after it: 2 hours 5
                // seconds still shows 0 minutes. Seconds are dropped once there are days.
                return days > 0 ? Units((days, "Days"), (hours, "Hours"), (minutes, "Minutes"))
                    : hours > 0 ? Units((hours, "Hours"), (minutes, "Minutes"), (seconds, "Seconds"))
                    : minutes > 0 ? Units((minutes, "Minutes"), (seconds, "Seconds"))
                    : Units((seconds, "Seconds"));
            case TimeSpanFormat.SingleLetter:
                return days > 0 ? Pair((days, "Days"), (hours, "Hours"))
                    : hours > 0 ? Pair((hours, "Hours"), (minutes, "Minutes"))
                    : minutes > 0 ? Pair((minutes, "Minutes"), (seconds, "Seconds"))
                    : Units((seconds, "Seconds"));
            default:
                // Rounds up to one unit, without carrying into the next: 1 day 1 second gives 2
                // days, and 23 hours 1 second gives 24 hours. Anything under a minute, including
                // zero and negative spans, gives "< " and one minute.
                return days > 0 ? Units((days + (hours + minutes + seconds > 0 ? 1 : 0), "Days"))
                    : hours > 0 ? Units((hours + (minutes + seconds > 0 ? 1 : 0), "Hours"))
                    : minutes > 0 ? Units((minutes + (seconds > 0 ? 1 : 0), "Minutes"))
                    : "< " + Units((1, "Minutes"));
        }

        // Leaves out a second unit of zero, so exactly 2 days shows no hours.
        static string Pair((int, string) first, (int Count, string) second) => second.Count < 1 ? Units(first) : Units(first, second);
    }

    /// <summary>
    /// Two digits are only the minimum width: 100 hours gives 100:00:00.
    /// </summary>
    private static string Clock(int h, int m, int s) => string.Create(CultureInfo.InvariantCulture, $"{h:00}:{m:00}:{s:00}");

    /// <summary>
    /// Formats one to three numbers with their units. The pattern is the translated text "Time/TimeSpan1" for one number, "Time/TimeSpan2"
    /// for two and so on.
    /// </summary>
    private static string Units(params (int Count, string Unit)[] parts)
    {
        // Numbers and unit names alternate, so a translated pattern uses {0} and {1} for the first
        // part, {2} and {3} for the second.
        object[] values = [.. parts.SelectMany(p => new object[] { p.Count, CommonUtil.LString("Time/TimeSpan" + p.Unit) })];
        return string.Format(CultureInfo.InvariantCulture, CommonUtil.LString("Time/TimeSpan" + parts.Length), values);
    }
}
