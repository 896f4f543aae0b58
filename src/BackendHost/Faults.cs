namespace Merrowdale.BackendHost;

/// <summary>Ways in which a network and a server go wrong, on purpose, for tests.</summary>
public sealed class Faults
{
    private int numRequests;

    public bool IsDown { get; set; }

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
