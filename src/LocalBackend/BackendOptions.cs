namespace Merrowdale.LocalBackend;

/// <summary>What a backend works with. The game fills it for itself; alone, the program reads it from its arguments.</summary>
public sealed record BackendOptions
{
    /// <summary>Where to listen. Port 0 takes any free one.</summary>
    public string Url { get; init; } = "http://127.0.0.1:0";

    /// <summary>Holds the database and the key that signs tokens.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The game's content, whose static data clients may fetch.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The logic module that goes with the content, if clients are to fetch one.</summary>
    public string? LogicModule { get; init; }

    /// <summary>Only who knows it is answered; none for a backend that serves other machines. Never stored or logged.</summary>
    public string? Secret { get; init; }

    /// <summary>What all players are told on their screens; none for nothing.</summary>
    public string? Say { get; init; }

    /// <summary>Games show how fast they draw.</summary>
    public bool ShowsFrameRate { get; init; }

    /// <summary>The backend is the whole program and ends when the system asks it to.</summary>
    public bool IsAlone { get; init; }

    /// <summary>The time that all clients go by.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    public TimeSpan TokenLife { get; init; } = TimeSpan.FromDays(1);

    /// <summary>Trouble on purpose, for tests.</summary>
    public Faults Faults { get; init; } = new();
}

/// <summary>Ways in which a network and a server go wrong.</summary>
public sealed class Faults
{
    private int numRequests;

    public bool IsDown { get; set; }

    public bool IsInMaintenance { get; set; }

    /// <summary>Every so many calls get no answer although they were worked off; 0 for none.</summary>
    public int LosesEvery { get; set; }

    /// <summary>Every so many calls get half an answer; 0 for none.</summary>
    public int CutsEvery { get; set; }

    /// <summary>Every so many calls fail with status 500 before anything is done; 0 for none.</summary>
    public int FailsEvery { get; set; }

    public TimeSpan Delay { get; set; }

    internal int Next() => Interlocked.Increment(ref numRequests);

    internal static bool Hits(int every, int number) => every > 0 && number % every == 0;
}
