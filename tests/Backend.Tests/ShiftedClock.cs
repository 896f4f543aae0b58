using Merrowdale.LocalBackend;

namespace Merrowdale.Tests;

/// <summary>A computer where time passes at once, and whose date can be set.</summary>
internal sealed class ShiftedClock : DeviceClock
{
    private readonly long begin = new DeviceClock().GetTimestamp();

    /// <summary>What has passed.</summary>
    internal TimeSpan Shift { get; set; }

    /// <summary>How far the date is ahead of the truth.</summary>
    internal TimeSpan DateShift { get; set; }

    /// <summary>None for a computer that doesn't know since when it is on, or was started anew.</summary>
    internal string? Start { get; set; }

    public override string? Boot => Start;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift + DateShift;

    /// <summary>So long it had been on when the test began.</summary>
    internal TimeSpan On { get; set; } = TimeSpan.FromDays(1);

    public override long GetTimestamp() => base.GetTimestamp() - begin + (long)((Shift + On).TotalSeconds * TimestampFrequency);
}
