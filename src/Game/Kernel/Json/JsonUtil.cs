using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tolvane;

/// <summary>
/// Plain JSON without type tags, as the backend uses it. Objects are read as dictionaries, arrays as lists, whole numbers as long.
/// </summary>
public static class JsonUtil
{
    private static readonly JsonSerializerOptions plain = SerializerUtil.Create(isTagged: false);

    public static string Serialize(object? value) => SerializerUtil.Guard(typeof(object), () => JsonSerializer.Serialize(value, plain));

    public static Dictionary<string, object?> DeserializePayload(string json) =>
        SerializerUtil.Guard(typeof(Dictionary<string, object?>),
            () => JsonSerializer.Deserialize<Dictionary<string, object?>>(json, plain)) ?? [];

    public static Dictionary<string, object?> DeserializePayload(byte[] utf8) =>
        SerializerUtil.Guard(typeof(Dictionary<string, object?>),
            () => JsonSerializer.Deserialize<Dictionary<string, object?>>(utf8, plain)) ?? [];

    /// <summary>
    /// Returns the value with the key name1, converted to the type. If it is missing, returns the value with the key name2, which must
    /// exist; without a name2, returns the type's default. The value can be an object or JSON text.
    /// </summary>
    public static T? Deserialize<T>(IReadOnlyDictionary<string, object?> jsonParams, string name1, string? name2 = null)
    {
        if (!jsonParams.TryGetValue(name1, out object? value))
        {
            if (name2 == null)
                return default;
            value = jsonParams[name2];
        }
        return value is T ready ? ready : SerializerUtil.Deserialize<T>(value as string ?? Serialize(value));
    }

    /// <summary>Serializes a value to BSON, encoded as Base64 text.</summary>
    public static string ToBsonString<T>(T o) => Convert.ToBase64String(Bson.Write(
        JsonElement.Parse(SerializerUtil.Serialize(typeof(T) == typeof(object) && o != null ? o.GetType() : typeof(T), o))));

    /// <summary>
    /// Reads what <see cref="ToBsonString"/> wrote. BSON stores lists and records alike, so the type decides which to read.
    /// </summary>
    public static T? FromBsonString<T>(string s) => SerializerUtil.Deserialize<T>(Bson.Read(Convert.FromBase64String(s),
        isArray: SerializerUtil.SerializerSimple.GetTypeInfo(typeof(T)).Kind == JsonTypeInfoKind.Enumerable));
}

/// <summary>Reads a list that is sent either as a JSON array or as text that contains one.</summary>
public sealed class JsonListConverter<T> : JsonConverter<List<T>>
{
    public override List<T>? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String
            ? [.. JsonSerializer.Deserialize<T[]>(reader.GetString()!, options) ?? []]
            : [.. JsonSerializer.Deserialize<T[]>(ref reader, options) ?? []];

    public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.ToArray(), options);
}
