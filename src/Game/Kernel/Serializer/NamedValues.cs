using System.Collections;
using System.Text.Json;

namespace Tolvane;

/// <summary>Values of any type by name, as logic modules store them in a save.</summary>
internal static class NamedValues
{
    /// <summary>
    /// Returns a value if it has the type asked for. The file doesn't say which element types lists and maps have, so they stay JSON until
    /// the first call and are converted then.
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
                // The stored value has another type.
            }
        }
        value = found is T known ? known : default!;
        return found is T;
    }

    internal static T Get<T>(this Dictionary<string, object>? values, string key, T missing) =>
        values.TryGet(key, out T value) ? value : missing;
}
