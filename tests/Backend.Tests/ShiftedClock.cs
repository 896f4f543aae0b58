using Merrowdale.LocalBackend;

namespace Merrowdale.Tests;

/// <summary>A computer's clocks for tests: time can be skipped, and the date can be set.</summary>
internal sealed class ShiftedClock : DeviceClock
{
    private readonly long begin = new DeviceClock().GetTimestamp();

    /// <summary>Time that was skipped.</summary>
    internal TimeSpan Shift { get; set; }

    /// <summary>How far the date is ahead of the real one.</summary>
    internal TimeSpan DateShift { get; set; }

    /// <summary>Boot ID; null for a system that has none.</summary>
    internal string? Start { get; set; }

    public override string? Boot => Start;

    /// <summary>Whether the computer is a virtual machine, whatever the tests run on.</summary>
    internal bool CanPause { get; set; }

    public override bool IsVirtual => CanPause;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift + DateShift;

    /// <summary>Time since boot when the test began.</summary>
    internal TimeSpan On { get; set; } = TimeSpan.FromDays(1);

    public override long GetTimestamp() => base.GetTimestamp() - begin + (long)((Shift + On).TotalSeconds * TimestampFrequency);
}
