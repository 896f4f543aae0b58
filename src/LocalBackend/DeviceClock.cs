using System.Runtime.InteropServices;

namespace Merrowdale.LocalBackend;

/// <summary>
/// The clocks of this computer: its date, which anybody can set, and the time that it has been on, sleep included, which nobody can.
/// </summary>
public partial class DeviceClock : TimeProvider
{
    private const string BootFile = "/proc/sys/kernel/random/boot_id";
    private const long NanosecondsInSecond = 1_000_000_000;

    private static readonly string? boot = File.Exists(BootFile) ? File.ReadAllText(BootFile).Trim() : null;

    /// <summary>The system's number for the clock that runs on while the computer sleeps; none where the usual one does.</summary>
    private static readonly int? sleepless = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : null;

    /// <summary>Which start of the computer the timestamps count from; none where the system doesn't tell.</summary>
    public virtual string? Boot => boot;

    public override long TimestampFrequency => sleepless == null ? base.TimestampFrequency : NanosecondsInSecond;

    public override long GetTimestamp() =>
        sleepless is { } clock && ReadClock(clock, out Moment now) == 0
            ? now.Seconds * NanosecondsInSecond + now.Nanoseconds
            : base.GetTimestamp();

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Moment now);

    private readonly struct Moment
    {
        internal readonly nint Seconds, Nanoseconds;
    }
}
