namespace Tolvane.Merrowdale.Model;

/// <summary>Extension methods for dictionaries that hold a count for each key. A missing key has the count 0.</summary>
public static class Counts
{
    public static int CountOf<TKey>(this Dictionary<TKey, int>? counts, TKey key) where TKey : notnull =>
        counts?.GetValueOrDefault(key) ?? 0;

    /// <summary>Adds to a count, which never falls below 0. The key is kept even if the count is 0.</summary>
    public static int AddTo<TKey>(this Dictionary<TKey, int> counts, TKey key, int delta) where TKey : notnull =>
        counts[key] = Math.Max(0, counts.CountOf(key) + delta);
}
