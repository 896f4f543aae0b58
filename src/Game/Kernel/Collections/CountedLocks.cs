namespace Tolvane;

/// <summary>A set of named locks, each with a count. <see cref="IsHeld"/> is true while any count is above zero.</summary>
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
