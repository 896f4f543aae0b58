namespace Tolvane.Merrowdale.AI;

public enum AdViewState { Unavailable = 0, Failed = 1, Success = 2 }

/// <summary>The controller of a mode.</summary>
public abstract class BaseGameAI
{
    /// <summary>Asks for a rewarded break; answers once how it ended.</summary>
    public Action<string, Action<AdViewState>>? WatchAd;

    public abstract AIDispatchBase? GetAiDispatchCore();
}

/// <summary>Locks by name that count: held while any name is.</summary>
public sealed class CountedLocks
{
    private readonly Dictionary<string, int> locks = [];

    public bool IsHeld => locks.Count > 0;

    public void Inc(string id) => locks[id] = locks.GetValueOrDefault(id) + 1;

    public void Dec(string id)
    {
        if (!locks.TryGetValue(id, out int count))
            return;
        if (count > 1)
            locks[id] = count - 1;
        else
            locks.Remove(id);
    }
}
