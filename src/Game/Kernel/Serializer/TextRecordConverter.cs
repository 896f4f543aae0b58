using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>
/// Stores an object with a single text field, such as a reference to a sprite, as a plain string. Its class has a constructor that takes
/// the text. Static data may also give the parts of a reference separately: {"assetType": 2, "spriteBundleName": "ui.hd",
/// "spriteAssetName": "rose"}.
/// </summary>
internal sealed class TextRecordConverterFactory : JsonConverterFactory
{
    public override bool CanConvert(Type typeToConvert) =>
        typeToConvert is { IsAbstract: false, IsPrimitive: false } && typeToConvert.Assembly == typeof(TextRecordConverterFactory).Assembly
        && typeToConvert.GetConstructor([typeof(string)]) != null && Field(typeToConvert) != null;

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(Converter<>).MakeGenericType(typeToConvert))!;

    /// <summary>Returns the stored field, if the class and its base classes have exactly one.</summary>
    private static FieldInfo? Field(Type type)
    {
        IEnumerable<FieldInfo> fields = [];
        for (Type? t = type; t != null; t = t.BaseType)
            fields = fields.Concat(t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic
                | BindingFlags.DeclaredOnly));
        return fields.Where(static f => !f.IsDefined(typeof(NotStoredAttribute))).Take(2).ToArray() is [{ IsPublic: true } only]
            && only.FieldType == typeof(string) ? only : null;
    }

    private sealed class Converter<T> : JsonConverter<T> where T : class
    {
        private readonly FieldInfo field = Field(typeof(T))!;
        private readonly ConstructorInfo create = typeof(T).GetConstructor([typeof(string)])!;

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
            writer.WriteStringValue((string?)field.GetValue(value));

        public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.String)
                return (T)create.Invoke([reader.GetString()]);
            JsonElement spelt = JsonElement.ParseValue(ref reader);
            if (spelt.TryGetProperty(field.Name, out JsonElement whole))
                return (T)create.Invoke([whole.GetString()]);
            var record = (T)create.Invoke([""]);
            string kind = spelt.TryGetProperty("assetType", out JsonElement type) ? type.ToString() : "";
            foreach (JsonProperty part in spelt.EnumerateObject())
                if (IsOf(kind, part.Name) && part.Value.ValueKind == JsonValueKind.String && part.Value.GetString() != "")
                    typeof(T).GetProperty(part.Name)?.SetValue(record, part.Value.GetString());
            return record;
        }

        /// <summary>
        /// Whether a JSON property is used for the given assetType. References by path use the property that ends in "Path", references by
        /// pack use those that end in "Name".
        /// </summary>
        private static bool IsOf(string kind, string part) => kind switch
        {
            "1" or nameof(AssetLoadType.Resources) => part.EndsWith("Path", StringComparison.Ordinal),
            "2" or nameof(AssetLoadType.AssetBundle) => part.EndsWith("Name", StringComparison.Ordinal),
            _ => false,
        };
    }
}
