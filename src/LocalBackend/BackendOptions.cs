namespace Merrowdale.LocalBackend;

/// <summary>What a backend works with. The game fills it for itself; alone, the program reads it from its arguments.</summary>
public sealed record BackendOptions
{
    /// <summary>Holds the database and the key that signs tokens.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The game's content, whose static data clients may fetch.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The logic module that goes with the content, if clients are to fetch one.</summary>
    public string? LogicModule { get; init; }

    /// <summary>What all players are told on their screens; none for nothing.</summary>
    public string? Say { get; init; }

    /// <summary>Games show how fast they draw.</summary>
    public bool ShowsFrameRate { get; init; }

    /// <summary>What the computer shows. The backend makes the time that all clients go by out of it.</summary>
    public TimeProvider Clock { get; init; } = new DeviceClock();

    /// <summary>
    /// Whether strangers reach it. A game that has its backend for itself may ask for all that is in it, so only that one says false.
    /// </summary>
    public bool IsShared { get; init; } = true;

    public TimeSpan TokenLife { get; init; } = TimeSpan.FromDays(1);

    /// <summary>What had to stay in memory is tried on the disk again so often.</summary>
    public TimeSpan BetweenRescues { get; init; } = TimeSpan.FromMinutes(1);
}
