namespace Merrowdale.LocalBackend;

/// <summary>Settings of a backend. The game sets them for the backend inside it; BackendHost reads them from its arguments.</summary>
public sealed record BackendOptions
{
    /// <summary>Folder for the database and the key that signs tokens.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Folder with the game's content. Clients may download its static data and texture packs.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Path of the logic module that clients may download; null for none.</summary>
    public string? LogicModule { get; init; }

    /// <summary>Message that all running games show; null for none.</summary>
    public string? Say { get; init; }

    /// <summary>Whether games show their frame rate.</summary>
    public bool ShowsFrameRate { get; init; }

    /// <summary>This computer's clock, from which the backend derives the game time for all clients.</summary>
    public TimeProvider Clock { get; init; } = new DeviceClock();

    /// <summary>
    /// Whether clients outside this process can call the backend. If not, the backend allows "Reclaim", which opens any account without a
    /// password. So only the backend inside a game may set this to false.
    /// </summary>
    public bool IsShared { get; init; } = true;

    public TimeSpan TokenLife { get; init; } = TimeSpan.FromDays(1);

    /// <summary>How often a database held in memory is written back to its file.</summary>
    public TimeSpan FlushInterval { get; init; } = TimeSpan.FromMinutes(1);
}
