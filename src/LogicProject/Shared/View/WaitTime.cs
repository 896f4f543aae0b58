namespace Tolvane.Merrowdale.View;

/// <summary>How long until something comes.</summary>
internal static class WaitTime
{
    internal static string Until(double unix) => Of(unix - ServerTime.Unix);

    internal static string Of(double sec) => TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, sec)));
}
