using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Tolvane;

/// <summary>Plain JSON as the backend speaks it: no type tags. Maps and lists come back as such, whole numbers as long.</summary>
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
    /// One entry of a payload as a record, sent either as an object or as JSON text. A second name stands in for a missing
    /// first one and must then be there; without it the answer is the type's default.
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

    /// <summary>Any stored value as one line of text without special characters.</summary>
    public static string ToBsonString<T>(T o) => Convert.ToBase64String(Bson.Write(
        JsonElement.Parse(SerializerUtil.Serialize(typeof(T) == typeof(object) && o != null ? o.GetType() : typeof(T), o))));

    /// <summary>The binary form of a list looks like a record's: only who asks knows which it is.</summary>
    public static T? FromBsonString<T>(string s) => SerializerUtil.Deserialize<T>(Bson.Read(Convert.FromBase64String(s),
        isArray: SerializerUtil.SerializerSimple.GetTypeInfo(typeof(T)).Kind == JsonTypeInfoKind.Enumerable));
}

/// <summary>For a list that may arrive as JSON inside a text.</summary>
public sealed class JsonListConverter<T> : JsonConverter<List<T>>
{
    public override List<T>? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String
            ? [.. JsonSerializer.Deserialize<T[]>(reader.GetString()!, options) ?? []]
            : [.. JsonSerializer.Deserialize<T[]>(ref reader, options) ?? []];

    public override void Write(Utf8JsonWriter writer, List<T> value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, value.ToArray(), options);
}
