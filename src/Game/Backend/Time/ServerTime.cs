namespace Tolvane;

/// <summary>
/// The game's clock, for everything that depends on real time. <see cref="ServerTimeSubManager"/> sets it to the backend's time, so that
/// changing the device clock has no effect. Simulations set their own time.
/// </summary>
public static class ServerTime
{
    public static Func<DateTimeOffset> Source { get; set; } = static () => DateTimeOffset.UtcNow;

    public static DateTimeOffset Utc => Source();

    public static long Unix => Utc.ToUnixTimeSeconds();
}
