using System.Net;
using System.Runtime.CompilerServices;

// The game keeps its state in static fields, so tests can't run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Merrowdale.Tests;

internal static class Network
{
    /// <summary>The tests only call servers on this machine, which a proxy from the developer's environment can't reach.</summary>
    [ModuleInitializer]
    internal static void LeaveOutProxy() => HttpClient.DefaultProxy = new WebProxy();
}
