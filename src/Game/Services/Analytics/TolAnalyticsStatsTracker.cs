namespace Tolvane.Analytics;

/// <summary>Named counters, stored in the save until they are reported.</summary>
public class TolAnalyticsStatsTracker
{
    public SerializableDictionary<string, int> stats = [];

    public void Reset() => stats.Clear();

    public int GetStat(string key) => stats[key, 0];

    public void ModStat(string key, int delta) => stats[key] = GetStat(key) + delta;
}
