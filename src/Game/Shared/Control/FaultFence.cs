using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Isolates the parts of a controller from each other. An exception in one part is logged once and ends its work for this frame; the others
/// go on. A part that keeps failing is reported, so that the player can be offered a reload.
/// </summary>
public sealed class FaultFence
{
    /// <summary>Failures in a row before a part is reported: about ten seconds at 60 frames a second.</summary>
    private const int FaultsTillReport = 600;

    private readonly Dictionary<object, int> faultsInARow = [];

    /// <summary>Raised with the name of a part that keeps failing.</summary>
    public static event Action<string>? PartIsBroken;

    /// <summary>
    /// Runs one step of a part, and catches its exceptions. Failures are counted by key, which is the part itself or the name of a rule.
    /// </summary>
    public void Run<T>(object key, T part, float deltaTime, Action<T, float> step)
    {
        try
        {
            step(part, deltaTime);
            Passed(key);
        }
        catch (Exception fault)
        {
            Caught(key, fault);
        }
    }

    /// <summary>
    /// Updates one unit, and catches its exceptions. Takes no delegate, to save time: it is called for dozens of units in each frame.
    /// </summary>
    public void Run(Unit unit, LogicContext context, float deltaTime)
    {
        try
        {
            unit.ai.OnUpdate(context, deltaTime, unit);
            Passed(unit);
        }
        catch (Exception fault)
        {
            Caught(unit, fault);
        }
    }

    private void Passed(object key)
    {
        if (faultsInARow.Count > 0)
            faultsInARow.Remove(key);
    }

    private void Caught(object key, Exception fault)
    {
        string name = key as string ?? key.GetType().Name;
        int count = faultsInARow[key] = faultsInARow.GetValueOrDefault(key) + 1;
        if (count == 1)
            Log.Fault(fault, null, name);
        else if (count == FaultsTillReport)
            PartIsBroken?.Invoke(name);
    }
}
