namespace Tolvane.Merrowdale.View;

/// <summary>How long something still goes on. Rounded down, unlike a wait: nobody shall come too late.</summary>
public static class TimeLeft
{
    public static string Until(long unix) => Of(TimeSpan.FromSeconds(Math.Max(0, unix - ServerTime.Unix)));

    public static string Of(TimeSpan left) => TimeUtil.GetTimeSpanStringShort(
        left.Days > 0 ? TimeSpan.FromDays(left.Days) : left.Hours > 0
        ? TimeSpan.FromHours(left.Hours)
        : TimeSpan.FromMinutes(left.Minutes));
}
