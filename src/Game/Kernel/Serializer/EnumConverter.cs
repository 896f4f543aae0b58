using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// Writes enums by name; reads names in any case, and numbers. Unlike the framework's converter it is not generic, which saves compiling
/// one for each enum at start-up.
/// </summary>
internal sealed class EnumConverter : JsonConverter<object>
{
    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsEnum;

    /// <summary>Writes the name of a value, or its number if it has no name.</summary>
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
