namespace Tolvane;

/// <summary>
/// The clock of the game: everything that counts real time reads this one. The time service sets it by the backend's, so that
/// a changed device clock changes nothing; a game that a machine plays sets its own.
/// </summary>
public static class ServerTime
{
    public static Func<DateTimeOffset> Source { get; set; } = static () => DateTimeOffset.UtcNow;

    public static DateTimeOffset Utc => Source();

    public static long Unix => Utc.ToUnixTimeSeconds();
}
