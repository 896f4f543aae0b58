using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// A record around a single text, such as the path of a picture, is stored as that text. It has a constructor that takes the
/// text and a public field that holds it.
/// </summary>
internal sealed class TextRecordConverterFactory : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) =>
        typeToConvert is { IsAbstract: false, IsPrimitive: false } && typeToConvert.Assembly == typeof(TextRecordConverterFactory).Assembly
        && typeToConvert.GetConstructor([typeof(string)]) != null && Field(typeToConvert) != null;

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(typeToConvert))!;

    /// <summary>The only field of the class and all that it derives from.</summary>
    private static FieldInfo? Field(Type type)
    {
        IEnumerable<FieldInfo> fields = [];
        for (Type? t = type; t != null; t = t.BaseType)
            fields = fields.Concat(t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly));
        return fields.Take(2).ToArray() is [{ IsPublic: true } only] && only.FieldType == typeof(string) ? only : null;
    }

    private sealed class Converter<T> : JsonConverter<T> where T : class
    {
        private readonly FieldInfo field = Field(typeof(T))!;
        private readonly ConstructorInfo create = typeof(T).GetConstructor([typeof(string)])!;

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue((string?)field.GetValue(value));

        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            string? text = reader.TokenType == JsonTokenType.String ? reader.GetString()
                : JsonElement.ParseValue(ref reader).TryGetProperty(field.Name, out JsonElement member) ? member.GetString() : "";
            return (T)create.Invoke([text]);
        }
    }
}
