namespace Tolvane.Merrowdale.View;

/// <summary>
/// Formats the time until something ends. It is rounded down, unlike waiting times, so that the player doesn't come too late.
/// </summary>
public static class TimeLeft
{
    public static string Until(long unix) => Of(TimeSpan.FromSeconds(Math.Max(0, unix - ServerTime.Unix)));

    public static string Of(TimeSpan left) => TimeUtil.GetTimeSpanStringShort(
        left.Days > 0 ? TimeSpan.FromDays(left.Days) : left.Hours > 0
        ? TimeSpan.FromHours(left.Hours)
        : TimeSpan.FromMinutes(left.Minutes));
}
