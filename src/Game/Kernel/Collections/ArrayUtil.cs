using System.Runtime.InteropServices;
using Lantern;

namespace Tolvane;

public static class ArrayUtil
{
    public static bool IsValidIndex(int index, int arraySize) => index >= 0 && index < arraySize;

    public static int IndexOf<T>(T[] searchArray, T toFind) => Array.IndexOf(searchArray, toFind);

    public static T[] FromCollection<T>(ICollection<T> toConvert) => [.. toConvert];

    public static T[] FromDictionaryValues<TKey, T>(IDictionary<TKey, T> toConvert) => [.. toConvert.Values];

    /// <summary>Returns the index of the last element whose key is at most the value; 0 if all keys are greater.</summary>
    public static int BinarySearch<T, V>(T[] sortedArr, V value, Func<T, V> getValue) where V : IComparable<V>
    {
        (int low, int high) = (0, sortedArr.Length);
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (value.CompareTo(getValue(sortedArr[middle])) < 0)
                high = middle;
            else
                low = middle;
        }
        return low;
    }

    /// <summary>Returns the value for a level, counted from 1. Levels outside the array take its first or last value.</summary>
    public static T GetValueByLevel<T>(T[] values, int level) =>
        values is { Length: > 0 }
            ? values[Math.Clamp(level - 1, 0, values.Length - 1)]
            : throw new ArgumentException("no valid values found");

    public static T? RandomSelect<T>(IReadOnlyList<T>? selectFrom, RandomUtil.Generator generator) =>
        selectFrom is { Count: > 0 } ? selectFrom[generator.Range(0, selectFrom.Count)] : default;

    /// <summary>Shuffles the array. With stopAtIndex, only moves that many randomly chosen elements to the start.</summary>
    public static T[] Shuffle<T>(T[] toShuffle, RandomUtil.Generator generator, int stopAtIndex = -1)
    {
        Shuffle(toShuffle.AsSpan(), generator, stopAtIndex);
        return toShuffle;
    }

    public static List<T> ShuffleList<T>(List<T> toShuffle, RandomUtil.Generator generator, int stopAtIndex = -1)
    {
        Shuffle(CollectionsMarshal.AsSpan(toShuffle), generator, stopAtIndex);
        return toShuffle;
    }

    private static void Shuffle<T>(Span<T> toShuffle, RandomUtil.Generator generator, int stopAtIndex)
    {
        if (stopAtIndex < 0 || stopAtIndex > toShuffle.Length)
            stopAtIndex = toShuffle.Length;
        for (int i = 0; i < stopAtIndex; i++)
        {
            int j = generator.Range(i, toShuffle.Length);
            (toShuffle[i], toShuffle[j]) = (toShuffle[j], toShuffle[i]);
        }
    }

    /// <summary>
    /// Returns a random index by weight; items with a weight of 0 or less are never chosen. -1 if there is nothing to choose.
    /// </summary>
    public static int WeightedRandomSelect<T>(IReadOnlyList<T>? selectFrom, Func<T, float> weightFunc)
    {
        if (selectFrom == null || selectFrom.Count == 0)
            return -1;
        float total = 0;
        foreach (T item in selectFrom)
            total += Math.Max(0, weightFunc(item));
        float roll = GlobalRandom.Range(0f, total);
        int last = selectFrom.Count - 1;
        for (int i = 0; i < selectFrom.Count; i++)
        {
            float weight = weightFunc(selectFrom[i]);
            if (weight <= 0)
                continue;
            roll -= weight;
            last = i;
            if (roll <= 0)
                return i;
        }
        return last;
    }

    /// <summary>Sorts a short list in place (insertion sort); equal items keep their order.</summary>
    public static void StableSort<T>(IList<T> ts, Comparison<T> comparision)
    {
        for (int i = 1; i < ts.Count; i++)
        {
            T item = ts[i];
            int at = i;
            for (; at > 0 && comparision(ts[at - 1], item) > 0; at--)
                ts[at] = ts[at - 1];
            ts[at] = item;
        }
    }
}
