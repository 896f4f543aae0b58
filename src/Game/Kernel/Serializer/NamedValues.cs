using System.Collections;
using System.Text.Json;

namespace Tolvane;

/// <summary>Reads named values of any type, which logic modules store in saves.</summary>
internal static class NamedValues
{
    /// <summary>
    /// Gets the value with this name; false if it is missing or has another type. Lists and maps from a file are still JSON, because the
    /// file doesn't contain their element types. The first call converts them to the requested type.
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
