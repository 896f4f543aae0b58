/*
 * Converts HouseType to and from JSON for the attribute on that struct. Write emits one form, an
 * object, while Read looks at the first token to tell that form from a bare string. Both use the
 * names of the enum members, and a name that Enum.Parse doesn't know throws.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane.Merrowdale.Model;

/// <summary>Writes the slot of a house as its category and index. Also reads the oldest saves, which contain only the category.</summary>
public class HouseTypeConverter : JsonConverter<HouseType>
{
    public override void Write(Utf8JsonWriter writer, HouseType value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteString(nameof(HouseType.category), value.category.ToString());
        writer.WriteNumber(nameof(HouseType.index), value.index);
        writer.WriteEndObject();
    }

    public override HouseType Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        // The string "Ours" becomes [Ours, 0], because the constructor's index defaults to 0.
        if (reader.TokenType == JsonTokenType.String)
            return new HouseType(Enum.Parse<HouseCategory>(reader.GetString()!));
        // Consumes the whole object and leaves the reader on its closing brace, where a converter
        // must stop.
        JsonElement slot = JsonElement.ParseValue(ref reader);
        // A missing category becomes Request, the enum's zero value, and a missing index becomes
        // 0.
        return new HouseType(
            slot.TryGetProperty(nameof(HouseType.category), out JsonElement name) ? Enum.Parse<HouseCategory>(name.ToString()) : default,
            slot.TryGetProperty(nameof(HouseType.index), out JsonElement index) ? index.GetInt32() : 0);
    }
}
