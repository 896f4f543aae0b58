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
            if (faultsInARow.Count > 0)
                faultsInARow.Remove(key);
        }
        catch (Exception fault)
        {
            string name = key as string ?? key.GetType().Name;
            int count = faultsInARow[key] = faultsInARow.GetValueOrDefault(key) + 1;
            if (count == 1)
                Log.Fault(fault, null, name);
            else if (count == FaultsTillReport)
                PartIsBroken?.Invoke(name);
        }
    }
}
