using System.Globalization;

namespace Tolvane;

/// <summary>
/// How long the computer has been on, sleep included. Nobody can turn that clock, so it tells an absence from a date that was set
/// forward, until the computer is started again.
/// </summary>
public static class Uptime
{
    private const string BootFile = "/proc/sys/kernel/random/boot_id", UptimeFile = "/proc/uptime";

    /// <summary>With a flat battery the date is only found some minutes after the start. That leap is no trick: this run lets it pass.</summary>
    private static readonly bool isDateLost = DateTime.UtcNow.Year < 2026 && Environment.TickCount64 < 900_000;

    /// <summary>Which start of the computer this is, and the seconds since. None where the system doesn't tell, and where a machine plays.</summary>
    public static Func<(string Boot, double Sec)?> Source { get; set; } = static () => null;

    public static (string Boot, double Sec)? OfSystem()
    {
        try
        {
            return !isDateLost && File.Exists(BootFile) ? (File.ReadAllText(BootFile).Trim(), double.Parse(File.ReadAllText(UptimeFile).Split(' ')[0], CultureInfo.InvariantCulture)) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException)
        {
            return null;
        }
    }
}
