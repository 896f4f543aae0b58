using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// Values in places for any object. Texts, truth values, lists and maps speak for themselves; all others are written as
/// {"$type": name, "$value": value}, so that a stored int comes back as an int.
/// </summary>
internal sealed class AnyValueConverter(bool isTagged, Assembly? module) : JsonConverter<object>
{
    public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
    {
        Type type = value.GetType();
        if (value is JsonElement strange)
        {
            strange.WriteTo(writer);
        }
        else if (type == typeof(object))
        {
            writer.WriteStartObject();
            writer.WriteEndObject();
        }
        else if (isTagged && StoredTypes.NameOf(type) is { } name)
        {
            writer.WriteStartObject();
            writer.WriteString(StoredTypes.Tag, name);
            writer.WritePropertyName(StoredTypes.Value);
            JsonSerializer.Serialize(writer, value, type, options);
            writer.WriteEndObject();
        }
        else if (!isTagged || value is string or bool or IDictionary or IList)
        {
            JsonSerializer.Serialize(writer, value, type, options);
        }
        else
        {
            throw new NotSupportedException($"A {type.Name} can't be stored where any object may stand; mark it [StoredType].");
        }
    }

    public override object? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.Null: return null;
            case JsonTokenType.String: return reader.GetString();
            case JsonTokenType.True or JsonTokenType.False: return reader.GetBoolean();
            case JsonTokenType.Number: return reader.TryGetInt64(out long whole) ? (object)whole : reader.GetDouble();
            case JsonTokenType.StartArray: return JsonSerializer.Deserialize<List<object?>>(ref reader, options);
        }
        if (isTagged && Begins(reader, StoredTypes.StrangeTag))
            return JsonElement.ParseValue(ref reader);
        if (!isTagged || !Begins(reader, StoredTypes.Tag))
            return JsonSerializer.Deserialize<Dictionary<string, object?>>(ref reader, options);
        JsonElement tagged = JsonElement.ParseValue(ref reader);
        string name = tagged.GetProperty(StoredTypes.Tag).GetString()!;
        Type type = StoredTypes.Find(name, module) ?? throw new JsonException($"\"{name}\" may not stand here");
        return (tagged.TryGetProperty(StoredTypes.Value, out JsonElement value) ? value : tagged).Deserialize(type, options);
    }

    /// <summary>Looks ahead on a copy of the reader.</summary>
    private static bool Begins(Utf8JsonReader reader, string name) =>
        reader.Read() && reader.TokenType == JsonTokenType.PropertyName && reader.ValueTextEquals(name);
}
