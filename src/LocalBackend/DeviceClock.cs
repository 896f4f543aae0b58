using System.Runtime.InteropServices;
using System.Runtime.Intrinsics.X86;

namespace Merrowdale.LocalBackend;

/// <summary>
/// This computer's clocks: the date, which users can change, and the time since boot (including sleep), which they can't.
/// </summary>
public partial class DeviceClock : TimeProvider
{
    private const string BootFile = "/proc/sys/kernel/random/boot_id";
    private const long NanosecondsInSecond = 1_000_000_000;
    private const int HypervisorBit = 1 << 31;

    private static readonly string? boot = File.Exists(BootFile) ? File.ReadAllText(BootFile).Trim() : null;

    /// <summary>
    /// ID of the system clock that keeps running during sleep (CLOCK_BOOTTIME on Linux, CLOCK_MONOTONIC on macOS); null where the default
    /// timestamp already includes sleep.
    /// </summary>
    private static readonly int? continuousClock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : null;

    /// <summary>ID of the boot that the timestamps count from; null if the system has none.</summary>
    public virtual string? Boot => boot;

    /// <summary>
    /// Whether this is Linux in a virtual machine, where the time since boot stands still while the machine is paused. Always false on
    /// Windows, where the processor often reports a virtual machine on ordinary PCs, too.
    /// </summary>
    public virtual bool IsVirtual => OperatingSystem.IsLinux() && X86Base.IsSupported && (X86Base.CpuId(1, 0).Ecx & HypervisorBit) != 0;

    public override long TimestampFrequency => continuousClock == null ? base.TimestampFrequency : NanosecondsInSecond;

    public override long GetTimestamp() =>
        continuousClock is { } clock && ReadClock(clock, out Moment now) == 0
            ? now.Seconds * NanosecondsInSecond + now.Nanoseconds
            : base.GetTimestamp();

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Moment now);

    private readonly struct Moment
    {
        internal readonly nint Seconds, Nanoseconds;
    }
}
