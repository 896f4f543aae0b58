using System.Buffers;
using System.Text;
using System.Text.Json;

namespace Tolvane;

/// <summary>The data does not fit the type that it is read as.</summary>
public sealed class SerializerException(string message, Exception? inner = null) : Exception(message, inner);

/// <summary>
/// The one way to write and read saves, records and static data: members under their own names, enumerations by name, and a
/// type tag where the class is not the declared one. Members missing from the text keep what the constructor gave them,
/// unknown ones are passed over.
/// </summary>
public static class SerializerUtil
{
    public static string Serialize<T>(T value, bool isPretty = false) => Serialize(typeof(T), value, isPretty);

    public static string Serialize(Type type, object? value, bool isPretty = false)
    {
        var buffer = new ArrayBufferWriter<byte>(4096);
        using (var writer = new Utf8JsonWriter(buffer, new JsonWriterOptions { Indented = isPretty, Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            ValueWriter.Write(writer, type, value);
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    public static T? Deserialize<T>(string serializedState) => (T?)Deserialize(typeof(T), serializedState);

    public static object? Deserialize(Type type, string serializedState) => Deserialize(type, Encoding.UTF8.GetBytes(serializedState));

    public static object? Deserialize(Type type, ReadOnlyMemory<byte> utf8)
    {
        try
        {
            using JsonDocument document = JsonDocument.Parse(utf8, new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true });
            return ValueReader.Read(type, document.RootElement);
        }
        catch (JsonException e)
        {
            throw new SerializerException(e.Message, e);
        }
    }

    /// <summary>Reads an element that is part of a larger reply.</summary>
    public static T? Deserialize<T>(JsonElement element) => (T?)ValueReader.Read(typeof(T), element);
}
