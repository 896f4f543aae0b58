/*
 * Keeps one IdleStat for each type in use, created from IdleNum.one on first access. Multiply and
 * AddToBase change a different part of the stat and then let Report announce the old and new
 * values.
 */
namespace Tolvane.Merrowdale.Model;

public enum IdleStatsType { PaymentMul = 0, StaffMvSpdMul = 1, MvSpdMul = 2, HarvestSpdMul = 3 }

/// <summary>
/// The garden's factors for income, walking speed and harvest speed. They aren't saved: the rules calculate them again each time the garden
/// is loaded.
/// </summary>
public class IdleStatsManager
{
    private readonly Dictionary<IdleStatsType, IdleStat> stats = [];

    public GameEvent<ModelEventIdleStatChangedData> ModelEventIdleStatsChanged;

    public void Init() => this.Hook().Call(this);

    public IdleStat GetOrAdd(IdleStatsType type)
    {
        if (!stats.TryGetValue(type, out IdleStat? stat))
            stats[type] = stat = new IdleStat(IdleNum.one);
        return stat;
    }

    /// <summary>
    /// Raises no event. Stat objects handed out earlier are no longer the ones that GetOrAdd
    /// returns.
    /// </summary>
    public void Reset() => stats.Clear();

    public void Multiply(IdleStatsType type, IdleNum mul)
    {
        IdleStat stat = GetOrAdd(type);
        // Read before the change, because the stat is modified in place.
        IdleNum old = stat.GetValue();
        stat.mul *= mul;
        Report(type, old, stat);
    }

    public void AddToBase(IdleStatsType type, IdleNum toAdd)
    {
        IdleStat stat = GetOrAdd(type);
        IdleNum old = stat.GetValue();
        stat.baseValue += toAdd;
        Report(type, old, stat);
    }

    private void Report(IdleStatsType type, IdleNum old, IdleStat stat)
    {
        // Event data is taken from the pool only when someone listens.
        if (!ModelEventIdleStatsChanged.IsEmpty)
            ModelEventIdleStatsChanged.Invoke(EventDataPool.instance.GetModelEventIdleStatChanged(type, old, stat.GetValue()));
    }
}
