using Lantern;

namespace Tolvane;

/// <summary>Lets a routine wait for the result of a call: <code>yield return answer;</code></summary>
internal sealed class ApiAnswer : IWaitable
{
    public bool IsDone { get; private set; }

    /// <summary>The error text; null after a success.</summary>
    internal string? Error { get; private set; }

    internal Dictionary<string, object?> Reply { get; private set; } = [];

    /// <summary>The callback to pass to the call: stores its result.</summary>
    internal void Take(string? error, Dictionary<string, object?>? reply) =>
        (IsDone, Error, Reply) = (true, TolRestAPI.IsValidErr(error) ? error : null, reply ?? []);
}
