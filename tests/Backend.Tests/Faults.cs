using System.Collections.Concurrent;

namespace Merrowdale.BackendHost;

/// <summary>Simulates failures of the network and the server, for tests.</summary>
public sealed class Faults
{
    private readonly ConcurrentDictionary<string, bool> met = [];
    private int numCalls;

    public bool IsDown { get; set; }

    /// <summary>Every n-th call is executed, but its reply is lost; 0 for none.</summary>
    public int LosesEvery { get; set; }

    /// <summary>Every n-th call gets only half of its reply; 0 for none.</summary>
    public int CutsEvery { get; set; }

    /// <summary>Every n-th call fails with status 500 before it is executed; 0 for none.</summary>
    public int FailsEvery { get; set; }

    public TimeSpan Delay { get; set; }

    internal bool IsCounting => LosesEvery + CutsEvery + FailsEvery > 0;

    /// <summary>Counts a call and returns its number. Returns 0 for a retry, so that no fault is injected into it.</summary>
    internal int Number(string call) => met.TryAdd(call, true) ? Interlocked.Increment(ref numCalls) : 0;

    internal static bool Hits(int every, int number) => every > 0 && number > 0 && number % every == 0;
}
