using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// Enumerations by name, read in any case and from numbers, too. The library has such a converter, but one for each of them, and the code
/// of all those would be made while the game starts.
/// </summary>
internal sealed class EnumConverter : JsonConverter<object>
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsEnum;

    /// <summary>What has no name is written as its number.</summary>
    public override void Write(Utf8JsonWriter writer, object value, JsonSerializerOptions options)
    {
        string text = value.ToString()!;
        if (char.IsAsciiDigit(text[0]) || text[0] == '-')
            writer.WriteRawValue(text);
        else
            writer.WriteStringValue(text);
    }

    public override void WriteAsPropertyName(Utf8JsonWriter writer, object value, JsonSerializerOptions options) =>
        writer.WritePropertyName(value.ToString()!);

    public override object Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        Parse(ref reader, typeToConvert);

    public override object ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        Parse(ref reader, typeToConvert);

    private static object Parse(ref Utf8JsonReader reader, Type asked)
    {
        Type type = Nullable.GetUnderlyingType(asked) ?? asked;
        string? text = reader.TokenType == JsonTokenType.Number ? Encoding.UTF8.GetString(reader.ValueSpan) : reader.GetString();
        return Enum.TryParse(type, text, ignoreCase: true, out object? value)
            ? value
            : throw new JsonException($"{type.Name} has no \"{text}\"");
    }
}
