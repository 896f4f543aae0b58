/*
 * Writes objects as JSON that ValueReader can read back. Write chooses the form by the value's
 * runtime type and calls itself again for the contents of maps, lists and objects. The declared
 * type is passed along only to decide whether a tag is needed: a reader that knows the declared
 * type can do without one if both types are the same. ItemTypes finds the declared types of items
 * for both directions.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Tolvane;

internal static class ValueWriter
{
    internal static void Write(Utf8JsonWriter writer, Type declared, object? value)
    {
        switch (value)
        {
            case null: writer.WriteNullValue(); return;
            case string text: writer.WriteStringValue(text); return;
            case bool flag: writer.WriteBooleanValue(flag); return;
            // An enum value without a name is written as its digits in quotes, which Enum.Parse
            // also accepts.
            case Enum name: writer.WriteStringValue(name.ToString()); return;
            case DateTimeOffset time: writer.WriteStringValue(TimeUtil.DateTimeToString(time)); return;
            case TolNum number:
                writer.WriteStartObject();
                writer.WriteNumber("doubleValue", number.ToDouble());
                writer.WriteEndObject();
                return;
        }
        // A boxed int? has the type int, so nullable values need no case of their own.
        Type type = value.GetType();
        if (type.IsPrimitive)
            WriteNumber(writer, declared, value, type);
        else if (value is IDictionary map)
            WriteMap(writer, type, map);
        else if (value is IEnumerable items)
            WriteList(writer, type, items);
        else
            WriteObject(writer, declared, value, type);
    }

    private static void WriteNumber(Utf8JsonWriter writer, Type declared, object value, Type type)
    {
        // In an object slot, a bare number would lose its exact type. The tag keeps it, and
        // ValueReader.ReadAny unpacks it. Types without a name in StoredTypes are written bare.
        bool isTagged = declared == typeof(object) && StoredTypes.NameOfNumber(type) != null;
        if (isTagged)
        {
            writer.WriteStartObject();
            writer.WriteString(StoredTypes.Tag, StoredTypes.NameOfNumber(type));
            writer.WritePropertyName(StoredTypes.Value);
        }
        switch (value)
        {
            // JSON knows no infinity; what overflowed must not make the whole document unreadable.
            case double d: writer.WriteNumberValue(double.IsFinite(d) ? d : 0); break;
            case float f: writer.WriteNumberValue(float.IsFinite(f) ? f : 0); break;
            case char c: writer.WriteStringValue(c.ToString()); break;
            // Integers are written as their own digits, in the invariant culture so that the
            // player's language can't change the sign or format.
            default: writer.WriteRawValue(Convert.ToString(value, CultureInfo.InvariantCulture)!); break;
        }
        if (isTagged)
            writer.WriteEndObject();
    }

    private static void WriteMap(Utf8JsonWriter writer, Type type, IDictionary map)
    {
        // Passing the map's value type on as the declared type means that only entries of another
        // class get a tag.
        Type value = ItemTypes.OfMap(type).Value;
        writer.WriteStartObject();
        foreach (DictionaryEntry entry in map)
        {
            // Enum keys become their names and numbers their digits, since a JSON name must be
            // text.
            writer.WritePropertyName(Convert.ToString(entry.Key, CultureInfo.InvariantCulture)!);
            Write(writer, value, entry.Value);
        }
        writer.WriteEndObject();
    }

    private static void WriteList(Utf8JsonWriter writer, Type type, IEnumerable items)
    {
        // A collection without an item type counts as one of objects, so its items are tagged
        // where needed.
        Type item = ItemTypes.OfList(type) ?? typeof(object);
        writer.WriteStartArray();
        foreach (object? entry in items)
            Write(writer, item, entry);
        writer.WriteEndArray();
    }

    private static void WriteObject(Utf8JsonWriter writer, Type declared, object value, Type type)
    {
        writer.WriteStartObject();
        // Unwraps the declared type, because a struct in a nullable member would otherwise always
        // get a tag.
        if (type != (Nullable.GetUnderlyingType(declared) ?? declared))
            writer.WriteString(StoredTypes.Tag, type.FullName);
        foreach (TypeForm.Member member in TypeForm.Of(type).Members)
        {
            // Null members are written, too, so that reading restores null instead of the
            // constructor's initial value.
            writer.WritePropertyName(member.Name);
            Write(writer, member.Type, member.Get(value));
        }
        writer.WriteEndObject();
    }
}

/// <summary>What lists and maps hold.</summary>
internal static class ItemTypes
{
    /// <summary>
    /// Returns null for a collection that isn't generic, such as ArrayList.
    /// </summary>
    internal static Type? OfList(Type type) =>
        type.IsArray ? type.GetElementType() : Interface(type, typeof(IEnumerable<>))?.GetGenericArguments()[0];

    /// <summary>
    /// A map that isn't generic is treated as one from string to object.
    /// </summary>
    internal static (Type Key, Type Value) OfMap(Type type) =>
        Interface(type, typeof(IDictionary<,>))?.GetGenericArguments() is [var key, var value] ? (key, value) : (typeof(string), typeof(object));

    /// <summary>
    /// Checks the type itself first, because GetInterfaces doesn't include it when the type is
    /// already the wanted interface.
    /// </summary>
    private static Type? Interface(Type type, Type wanted) =>
        type.IsGenericType && type.GetGenericTypeDefinition() == wanted ? type : type.GetInterfaces().FirstOrDefault(i => i.IsGenericType && i.GetGenericTypeDefinition() == wanted);
}
