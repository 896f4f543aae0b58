using Tolvane;

namespace Merrowdale.Tests;

/// <summary>The game's time while a test has it in hand. What it was before comes back at the end.</summary>
public sealed class GameClock : IDisposable
{
    private readonly Func<DateTimeOffset> before = ServerTime.Source;

    /// <summary>Runs on until <see cref="Now"/> is set.</summary>
    public GameClock()
    {
    }

    public GameClock(DateTimeOffset now) => Now = now;

    /// <summary>Once set, it stands still.</summary>
    public DateTimeOffset Now
    {
        get => ServerTime.Utc;
        set => ServerTime.Source = () => value;
    }

    public void Dispose() => ServerTime.Source = before;
}
