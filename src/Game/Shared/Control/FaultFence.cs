using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Runs the parts of a controller side by side: one that fails is logged once and stands back for this frame, while the others
/// and the frame go on. A part that never recovers is reported, so that the player can be offered a fresh start.
/// </summary>
public sealed class FaultFence
{
    /// <summary>About ten seconds without one frame that worked.</summary>
    private const int FaultsTillReport = 600;

    private readonly Dictionary<object, int> faultsInARow = [];

    /// <summary>Told which part does not recover.</summary>
    public static event Action<string>? PartIsBroken;

    /// <summary>The key is the part itself, or the name of a rule.</summary>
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

    /// <summary>Lets a unit act. Dozens do in each frame, so that it takes no detour over a general step.</summary>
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
