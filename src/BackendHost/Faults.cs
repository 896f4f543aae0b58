using System.Collections.Concurrent;

namespace Merrowdale.BackendHost;

/// <summary>Ways in which a network and a server go wrong, on purpose, for tests.</summary>
public sealed class Faults
{
    private readonly ConcurrentDictionary<string, bool> met = [];
    private int numCalls;

    public bool IsDown { get; set; }

    /// <summary>Every so many calls get no answer although they were worked off; 0 for none.</summary>
    public int LosesEvery { get; set; }

    /// <summary>Every so many calls get half an answer; 0 for none.</summary>
    public int CutsEvery { get; set; }

    /// <summary>Every so many calls fail with status 500 before anything is done; 0 for none.</summary>
    public int FailsEvery { get; set; }

    public TimeSpan Delay { get; set; }

    internal bool IsCounting => LosesEvery + CutsEvery + FailsEvery > 0;

    /// <summary>
    /// The number of a call; 0 for one that comes again. It has had its fault, and gets through however many others come between.
    /// </summary>
    internal int Number(string call) => met.TryAdd(call, true) ? Interlocked.Increment(ref numCalls) : 0;

    internal static bool Hits(int every, int number) => every > 0 && number > 0 && number % every == 0;
}
