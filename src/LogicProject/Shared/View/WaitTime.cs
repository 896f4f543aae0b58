namespace Tolvane.Merrowdale.View;

/// <summary>The time until something happens, as text.</summary>
internal static class WaitTime
{
    internal static string Until(double unix) => Of(unix - ServerTime.Unix);

    internal static string Of(double sec) => TimeUtil.GetTimeSpanStringShort(TimeSpan.FromSeconds(Math.Max(0, sec)));
}
