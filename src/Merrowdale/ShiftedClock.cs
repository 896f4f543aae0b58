using Merrowdale.LocalBackend;

namespace Merrowdale;

/// <summary>The system clock plus the time that simulated sleep has added.</summary>
internal sealed class ShiftedClock : DeviceClock
{
    internal static readonly ShiftedClock Instance = new();

    internal TimeSpan Slept { get; set; }

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Slept;

    public override long GetTimestamp() => base.GetTimestamp() + (long)(Slept.TotalSeconds * TimestampFrequency);
}
