/*
 * Answers questions about an enum's members from arrays and a name set that Members<T> builds once
 * per enum type, on first use. The numeric queries work on long values and convert the result back
 * through ObjectToEnum.
 */
using Lantern;

namespace Tolvane.Util;

/// <summary>Values and names of enums, cached per enum.</summary>
public static class EnumUtil
{
    /// <summary>
    /// Hands out the cached array itself, not a copy.
    /// </summary>
    public static IReadOnlyList<T> GetValues<T>() where T : struct, Enum => Members<T>.Values;

    /// <summary>Returns the number of names; two names for one value count twice.</summary>
    public static int GetValueCount<T>() where T : struct, Enum => Members<T>.Names.Count;

    /// <summary>
    /// Members 1, 2 and 4 give 7; an enum without members gives 0.
    /// </summary>
    public static T GetAllMask<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.Aggregate(0L, static (all, n) => all | n));

    /// <summary>
    /// Searches the signed numbers because Enum.GetValues sorts by unsigned value, which puts
    /// negative members last.
    /// </summary>
    public static T GetMinValue<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.DefaultIfEmpty(int.MaxValue).Min());

    public static T GetMaxValue<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.DefaultIfEmpty(int.MinValue).Max());

    /// <summary>Whether the enum has a member with exactly this name.</summary>
    public static bool HasValue<T>(string text) where T : struct, Enum => Members<T>.Names.Contains(text);

    public static T ObjectToEnum<T>(object value) where T : struct, Enum => (T)Enum.ToObject(typeof(T), value);

    /// <summary>
    /// Throws if the text is no member name or number; TryParseEnum returns false instead.
    /// </summary>
    public static T ParseEnum<T>(string text) where T : struct, Enum => Enum.Parse<T>(text, ignoreCase: true);

    public static bool TryParseEnum<T>(string? text, out T result) where T : struct, Enum =>
        Enum.TryParse(text, ignoreCase: true, out result);

    public static T RandomValue<T>() where T : struct, Enum => Members<T>.Values[GlobalRandom.Range(0, Members<T>.Values.Length)];

    /// <summary>
    /// Initializers run from top to bottom, so Values must stay above Numbers, which reads it.
    /// </summary>
    private static class Members<T> where T : struct, Enum
    {
        internal static readonly T[] Values = Enum.GetValues<T>();
        internal static readonly HashSet<string> Names = [.. Enum.GetNames<T>()];
        internal static readonly long[] Numbers = [.. Values.Select(static v => Convert.ToInt64(v))];
    }
}
