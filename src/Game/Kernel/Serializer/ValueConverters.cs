/*
 * Converts single values for System.Text.Json: amounts, times, translated texts and class names.
 * Each converter writes one form but may read several, so that hand-written data can be shorter. A
 * Read method starts on the first token of its value and must leave the reader on the last one,
 * which is why unwanted values are skipped or parsed as a whole. Text that can't be understood as
 * an amount or a time ends in a JsonException.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tolvane;

/// <summary>Stores a number as {"coefficient", "magnitude"}. Hand-written data may also use 12500 or "1.5M".</summary>
internal sealed class IdleNumConverter : JsonConverter<IdleNum>
{
    public override void Write(Utf8JsonWriter writer, IdleNum value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        // Utf8JsonWriter throws on NaN and infinity, so such a coefficient is stored as 0 instead
        // of making the whole save fail.
        writer.WriteNumber("coefficient"u8, double.IsFinite(value.coefficient) ? value.coefficient : 0);
        writer.WriteNumber("magnitude"u8, value.magnitude);
        writer.WriteEndObject();
    }

    public override IdleNum Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        // A bare number becomes the coefficient with magnitude 0: 12500 is passed on as (12500,
        // 0).
        if (reader.TokenType == JsonTokenType.Number)
            return Playable(reader.GetDouble(), 0);
        if (reader.TokenType == JsonTokenType.String)
            return IdleNum.GetIdleNumFromString(reader.GetString(), out IdleNum amount)
                ? amount
                : throw new JsonException("unreadable amount");
        double coefficient = 0;
        int magnitude = 0;
        // Accepts the members in any order and leaves a missing one at 0. The loop ends on the
        // closing brace, where the serializer expects the reader to be.
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            // Both names must be compared before the next Read, which moves from the property name
            // to its value.
            bool isCoefficient = reader.ValueTextEquals("coefficient"u8), isMagnitude = reader.ValueTextEquals("magnitude"u8);
            reader.Read();
            if (isCoefficient)
                coefficient = reader.GetDouble();
            else if (isMagnitude)
                magnitude = reader.GetInt32();
            else
                reader.Skip();
        }
        return Playable(coefficient, magnitude);
    }

    /// <summary>
    /// Replaces NaN and infinity by 0 and clamps the magnitude, so that the game can calculate with the number and format it.
    /// </summary>
    private static IdleNum Playable(double coefficient, int magnitude)
    {
        if (!double.IsFinite(coefficient))
            StoredMembers.NumReplacedValues++;
        // The limit is the same in both directions: with a maximum of M, a magnitude of M + 5
        // becomes M, and -M - 5 becomes -M.
        return new IdleNum(coefficient, Math.Clamp(magnitude, -IdleNum.max_value.magnitude, IdleNum.max_value.magnitude));
    }
}

/// <summary>Stores a number as {"doubleValue"}; a bare number is read, too.</summary>
internal sealed class TolNumConverter : JsonConverter<TolNum>
{
    public override void Write(Utf8JsonWriter writer, TolNum value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WritePropertyName("doubleValue"u8);
        // Goes through the serializer rather than WriteNumber, so that the options for doubles
        // apply. Read does the same for both forms, which keeps the two directions matched.
        JsonSerializer.Serialize(writer, value.ToDouble(), options);
        writer.WriteEndObject();
    }

    public override TolNum Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
            return new TolNum(JsonSerializer.Deserialize<double>(ref reader, options));
        // Takes the whole object from the reader at once, so other members are ignored and the
        // reader ends on the closing brace. Without "doubleValue", the number is 0.
        JsonElement members = JsonElement.ParseValue(ref reader);
        return new TolNum(members.TryGetProperty("doubleValue"u8, out JsonElement value) ? value.Deserialize<double>(options) : 0);
    }
}

/// <summary>
/// Stores a time as text. TimeUtil defines the format for both directions, and ValueReader and
/// ValueWriter use it too, so a change there affects all of them.
/// </summary>
internal sealed class DateTimeOffsetConverter : JsonConverter<DateTimeOffset>
{
    public override void Write(Utf8JsonWriter writer, DateTimeOffset value, JsonSerializerOptions options) =>
        writer.WriteStringValue(TimeUtil.DateTimeToString(value));

    /// <summary>
    /// ParseTime returns null for text that it can't read, which becomes a JsonException here
    /// rather than a default time. A value of another kind is parsed only to quote it in the
    /// message.
    /// </summary>
    public override DateTimeOffset Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType != JsonTokenType.String ? throw new JsonException("Expected string in " + JsonElement.ParseValue(ref reader))
        : TimeUtil.ParseTime(reader.GetString()) ?? throw new JsonException("DateTimeOffset parsing failed");
}

/// <summary>Stores a translated text as {"term", "parameters"}; a bare text is read as a term without parameters.</summary>
internal sealed class StringParamLocConverter : JsonConverter<StringParamLoc>
{
    public override void Write(Utf8JsonWriter writer, StringParamLoc value, JsonSerializerOptions options)
    {
        writer.WriteStartObject();
        writer.WriteString("term"u8, value.term);
        writer.WritePropertyName("parameters"u8);
        JsonSerializer.Serialize(writer, value.parameters, options);
        writer.WriteEndObject();
    }

    public override StringParamLoc Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return new StringParamLoc(reader.GetString()!);
        // A missing or null "term" becomes an empty text, and missing "parameters" become null.
        JsonElement members = JsonElement.ParseValue(ref reader);
        string term = members.TryGetProperty("term"u8, out JsonElement text) ? text.GetString() ?? "" : "";
        // The parameters are read as plain objects, so the options decide which type each of them
        // gets.
        return new StringParamLoc(term,
            members.TryGetProperty("parameters"u8, out JsonElement values) ? values.Deserialize<object[]>(options) : null);
    }
}

/// <summary>Stores a class by its full name. A name that is not a class of the game or its logic module is read as null.</summary>
public sealed class SimpleTypeNameConverter : JsonConverter<Type>
{
    /// <summary>
    /// The full name contains no assembly, so reading depends on StoredTypes.FindClass to know
    /// where to look.
    /// </summary>
    public override void Write(Utf8JsonWriter writer, Type value, JsonSerializerOptions options) => writer.WriteStringValue(value.FullName);

    public override Type? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.String)
            return StoredTypes.FindClass(reader.GetString()!);
        // Moves past a whole object or array. Otherwise the serializer would find the reader in
        // the middle of the value.
        reader.Skip();
        return null;
    }
}
