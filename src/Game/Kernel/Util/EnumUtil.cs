using Lantern;

namespace Tolvane;

/// <summary>What an enumeration holds, looked up once for each.</summary>
public static class EnumUtil
{
    public static IReadOnlyList<T> GetValues<T>() where T : struct, Enum => Members<T>.Values;

    public static T GetAllMask<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.Aggregate(0L, static (all, n) => all | n));

    public static T GetMinValue<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.DefaultIfEmpty(int.MaxValue).Min());

    public static T GetMaxValue<T>() where T : struct, Enum => ObjectToEnum<T>(Members<T>.Numbers.DefaultIfEmpty(int.MinValue).Max());

    /// <summary>Whether a member is called exactly so.</summary>
    public static bool HasValue<T>(string text) where T : struct, Enum => Members<T>.Names.Contains(text);

    public static T ObjectToEnum<T>(object value) where T : struct, Enum => (T)Enum.ToObject(typeof(T), value);

    public static bool TryParseEnum<T>(string? text, out T result) where T : struct, Enum => Enum.TryParse(text, ignoreCase: true, out result);

    private static class Members<T> where T : struct, Enum
    {
        internal static readonly T[] Values = Enum.GetValues<T>();
        internal static readonly HashSet<string> Names = [.. Enum.GetNames<T>()];
        internal static readonly long[] Numbers = [.. Values.Select(static v => Convert.ToInt64(v))];
    }
}
