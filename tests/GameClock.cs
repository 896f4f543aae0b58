using Tolvane;

namespace Merrowdale.Tests;

/// <summary>Controls the game's time during a test, and restores the former source of time at the end.</summary>
public sealed class GameClock : IDisposable
{
    private readonly Func<DateTimeOffset> before = ServerTime.Source;

    /// <summary>The time runs until <see cref="Now"/> is set.</summary>
    public GameClock()
    {
    }

    public GameClock(DateTimeOffset now) => Now = now;

    /// <summary>Once set, the time stands still.</summary>
    public DateTimeOffset Now
    {
        get => ServerTime.Utc;
        set => ServerTime.Source = () => value;
    }

    public void Dispose() => ServerTime.Source = before;
}
