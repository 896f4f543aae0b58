using System.Collections;
using System.Text.Json;

namespace Tolvane;

/// <summary>Values of any kind by name, as rules keep them in a save.</summary>
internal static class NamedValues
{
    /// <summary>
    /// A value is there for those who ask for its type. What lists and maps hold, no file says: they stay as they were written until
    /// somebody asks.
    /// </summary>
    internal static bool TryGet<T>(this Dictionary<string, object>? values, string key, out T value)
    {
        object? found = values?.GetValueOrDefault(key);
        if (found is JsonElement asWritten and not T && typeof(T).IsAssignableTo(typeof(IEnumerable)))
        {
            try
            {
                values![key] = found = SerializerUtil.Deserialize<T>(asWritten)!;
            }
            catch (SerializerException)
            {
                // It holds something else.
            }
        }
        value = found is T known ? known : default!;
        return found is T;
    }

    internal static T Get<T>(this Dictionary<string, object>? values, string key, T missing) =>
        values.TryGet(key, out T value) ? value : missing;
}
