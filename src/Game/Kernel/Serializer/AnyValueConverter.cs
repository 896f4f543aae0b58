using System.Buffers;
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// Reads and writes values declared as object. Types that JSON lacks are written as {"$type": name, "$value": value}, so that an int is
/// read as an int again. Logic modules may store any object here: one that can't be written is left out, one that can't be read stays as
/// JSON.
/// </summary>
internal sealed class AnyValueConverter(bool isTagged, Assembly? module) : JsonConverter<object>
{
    /// <summary>
    /// The deepest nesting of a value that is written: half of what the backend accepts, because the value may itself be deep inside a
    /// document.
    /// </summary>
    private const int MaxDepth = 32;

    private static readonly ConcurrentDictionary<Type, bool> reportedTypes = [];

    /// <summary>
    /// Whether this thread is writing a value to a separate buffer, which is dropped if the value can't be written. Values inside that
    /// value go to the same buffer.
    /// </summary>
    [ThreadStatic] private static bool isBuffering;

    public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
    {
        if (!isTagged || isBuffering || value is string || value.GetType().IsPrimitive)
        {
            WriteOne(writer, value, options);
            return;
        }
        var written = new ArrayBufferWriter<byte>();
        isBuffering = true;
        try
        {
            using (var apart = new Utf8JsonWriter(written, writer.Options with { MaxDepth = MaxDepth }))
                WriteOne(apart, value, options);
            writer.WriteRawValue(written.WrittenSpan, skipInputValidation: true);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            LeaveOut(writer, value.GetType(), e.Message);
        }
        finally
        {
            isBuffering = false;
        }
    }

    private void WriteOne(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
    {
        Type type = value.GetType();
        if (value is JsonElement asWritten)
        {
            asWritten.WriteTo(writer);
        }
        else if (type == typeof(object))
        {
            writer.WriteStartObject();
            writer.WriteEndObject();
        }
        else if (isTagged && StoredTypes.NameOf(type, module) is { } name)
        {
            writer.WriteStartObject();
            writer.WriteString(StoredTypes.Tag, name);
            writer.WritePropertyName(StoredTypes.Value);
            JsonSerializer.Serialize(writer, value, type, options);
            writer.WriteEndObject();
        }
        else if (!isTagged || value is string or bool or IDictionary or IList || type.GetInterface(typeof(ISet<>).Name) != null)
        {
            JsonSerializer.Serialize(writer, value, type, options);
        }
        else
        {
            LeaveOut(writer, type, "only classes marked [StoredType] may stand where any object may");
        }
    }

    private static void LeaveOut(Utf8JsonWriter writer, Type type, string why)
    {
        writer.WriteNullValue();
        if (reportedTypes.TryAdd(type, true))
            TolDebug.LogError("[AnyValueConverter].Write", $"A {type} is left out of what is stored: {why}");
    }

    public override object? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        switch (reader.TokenType)
        {
            case JsonTokenType.Null: return null;
            case JsonTokenType.String: return reader.GetString();
            case JsonTokenType.True or JsonTokenType.False: return reader.GetBoolean();
            case JsonTokenType.Number: return reader.TryGetInt64(out long whole) ? (object)whole : reader.GetDouble();
            case JsonTokenType.StartArray when !isTagged: return JsonSerializer.Deserialize<List<object?>>(ref reader, options);
            case JsonTokenType.StartObject when !isTagged:
                return JsonSerializer.Deserialize<Dictionary<string, object?>>(ref reader, options);
        }
        JsonElement asWritten = JsonElement.ParseValue(ref reader);
        if (asWritten.ValueKind != JsonValueKind.Object || !asWritten.TryGetProperty(StoredTypes.Tag, out JsonElement name)
            || StoredTypes.Find(name.ToString(), module) is not { } type)
            return asWritten;
        try
        {
            return (asWritten.TryGetProperty(StoredTypes.Value, out JsonElement value) ? value : asWritten).Deserialize(type, options);
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            TolDebug.LogError("[AnyValueConverter].Read", $"A {type} can't be read and stays as it is: {e.Message}");
            return asWritten;
        }
    }
}
