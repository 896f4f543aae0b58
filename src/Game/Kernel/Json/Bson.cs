/*
 * Turns a JsonElement into BSON bytes, and such bytes back into JSON text. On the way in,
 * WriteDocument and WriteValue call each other for each nested level, appending to one stream; on
 * the way back, ReadDocument calls itself and feeds a Utf8JsonWriter. Both directions must agree
 * on the type bytes and on the layout of each value. The outermost document has no type byte
 * before it, so the caller of Read has to say whether it is an array.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Tolvane;

/// <summary>Reads and writes BSON, a binary form of JSON: each value has a type byte and a name before it.</summary>
internal static class Bson
{
    private const byte Double = 1, Text = 2, Document = 3, Array = 4, Truth = 8, Null = 10, Int32 = 16, Int64 = 18;

    internal static byte[] Write(JsonElement json)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        WriteDocument(writer, json);
        return stream.ToArray();
    }

    /// <summary>Converts a BSON document to JSON text.</summary>
    internal static string Read(byte[] bytes, bool isArray)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        using var json = new MemoryStream();
        // The writer buffers its output, so it must be disposed before the stream's bytes are
        // taken.
        using (var writer = new Utf8JsonWriter(json))
            ReadDocument(reader, writer, isArray);
        return Encoding.UTF8.GetString(json.ToArray());
    }

    private static void WriteDocument(BinaryWriter writer, JsonElement json)
    {
        long start = writer.BaseStream.Position;
        // Reserves four bytes for the length; the literal must stay an int to take up that much.
        writer.Write(0);
        if (json.ValueKind == JsonValueKind.Object)
        {
            foreach (JsonProperty member in json.EnumerateObject())
                WriteValue(writer, member.Name, member.Value);
        }
        else
        {
            // Array items are named by their index: ["a","b"] gets the names "0" and "1". A root
            // that is neither object nor array makes EnumerateArray throw.
            int index = 0;
            foreach (JsonElement item in json.EnumerateArray())
                WriteValue(writer, (index++).ToString(CultureInfo.InvariantCulture), item);
        }
        writer.Write((byte)0);
        // Write the document's length, which is only known now, to its start.
        long end = writer.BaseStream.Position;
        // The length counts its own four bytes and the final zero, so an empty document has length
        // 5. Afterwards the position returns to the end, or the next value would overwrite this
        // one.
        writer.BaseStream.Position = start;
        writer.Write((int)(end - start));
        writer.BaseStream.Position = end;
    }

    private static void WriteValue(BinaryWriter writer, string name, JsonElement value)
    {
        int whole = 0;
        long big = 0;
        // The narrowest type that fits wins, so the order matters: 5 becomes Int32, 3000000000
        // Int64 and 1.5 Double. The successful test also fills whole or big for the switch below.
        byte kind = value.ValueKind switch
        {
            JsonValueKind.String => Text,
            JsonValueKind.Object => Document,
            JsonValueKind.Array => Array,
            JsonValueKind.True or JsonValueKind.False => Truth,
            JsonValueKind.Number when value.TryGetInt32(out whole) => Int32,
            JsonValueKind.Number when value.TryGetInt64(out big) => Int64,
            JsonValueKind.Number => Double,
            _ => Null,
        };
        writer.Write(kind);
        writer.Write(Encoding.UTF8.GetBytes(name));
        writer.Write((byte)0);
        switch (kind)
        {
            case Text:
                byte[] text = Encoding.UTF8.GetBytes(value.GetString()!);
                // The stored length includes the closing zero: "abc" gives 4, three bytes and 0.
                writer.Write(text.Length + 1);
                writer.Write(text);
                writer.Write((byte)0);
                break;
            case Document or Array: WriteDocument(writer, value); break;
            case Truth: writer.Write(value.GetBoolean()); break;
            case Int32: writer.Write(whole); break;
            case Int64: writer.Write(big); break;
            case Double: writer.Write(value.GetDouble()); break;
        }
    }

    private static void ReadDocument(BinaryReader reader, Utf8JsonWriter writer, bool isArray)
    {
        // Skips the length, since the zero byte in place of a type ends the loop.
        reader.ReadInt32();
        if (isArray)
            writer.WriteStartArray();
        else
            writer.WriteStartObject();
        while (reader.ReadByte() is not 0 and var kind)
        {
            // Array items have names too, which must be consumed to reach the value; their order
            // alone counts.
            string name = ReadName(reader);
            if (!isArray)
                writer.WritePropertyName(name);
            switch (kind)
            {
                case Text:
                    writer.WriteStringValue(reader.ReadBytes(reader.ReadInt32() - 1));
                    reader.ReadByte();
                    break;
                case Document or Array: ReadDocument(reader, writer, kind == Array); break;
                case Truth: writer.WriteBooleanValue(reader.ReadBoolean()); break;
                case Null: writer.WriteNullValue(); break;
                case Int32: writer.WriteNumberValue(reader.ReadInt32()); break;
                case Int64: writer.WriteNumberValue(reader.ReadInt64()); break;
                case Double: writer.WriteNumberValue(reader.ReadDouble()); break;
                // The size of an unknown value can't be told, so it can't be skipped.
                default: throw new FormatException($"unknown kind {kind} of \"{name}\"");
            }
        }
        if (isArray)
            writer.WriteEndArray();
        else
            writer.WriteEndObject();
    }

    private static string ReadName(BinaryReader reader)
    {
        // Collects all bytes before decoding, since a UTF-8 character can span several.
        var name = new List<byte>();
        while (reader.ReadByte() is not 0 and var b)
            name.Add(b);
        return Encoding.UTF8.GetString([.. name]);
    }
}
