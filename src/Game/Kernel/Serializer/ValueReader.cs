/*
 * Builds objects from parsed JSON, guided by the declared type. Read handles null and turns
 * conversion errors into a SerializerException, while ReadValue picks the method for the type.
 * Maps, lists and objects call Read again for what they contain, so the recursion follows the
 * nesting of the JSON. Where the declared type isn't enough, a tag in the JSON names the class, as
 * written by ValueWriter. Members are found and set through TypeForm.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Tolvane;

internal static class ValueReader
{
    internal static object? Read(Type declared, JsonElement json)
    {
        // Unwraps int? to int, and the comparison with the declared type then tells whether null
        // is allowed. JSON null gives null for int? and for classes, but 0 for int.
        Type type = Nullable.GetUnderlyingType(declared) ?? declared;
        if (json.ValueKind == JsonValueKind.Null)
            return type != declared || !type.IsValueType ? null : Activator.CreateInstance(type);
        try
        {
            return ReadValue(type, json);
        }
        catch (Exception e) when (e is InvalidOperationException or FormatException or ArgumentException or OverflowException or MissingMethodException)
        {
            // Quotes the start of the JSON, so that a mistake in hand-written data can be found.
            throw new SerializerException($"{Shorten(json)} is not a {type.Name}: {e.Message}", e);
        }
    }

    private static object? ReadValue(Type type, JsonElement json)
    {
        // The order of these tests matters: a string is also an IEnumerable and would end up in
        // ReadList. JSON of another kind is kept as its raw text, so 5 becomes "5".
        if (type == typeof(string)) return json.ValueKind == JsonValueKind.String ? json.GetString() : json.GetRawText();
        // A number is taken even if the enum has no such member. Names may differ in case, and
        // combined flags such as "A, B" are read back as ValueWriter stores them.
        if (type.IsEnum) return json.ValueKind == JsonValueKind.Number ? Enum.ToObject(type, json.GetInt64()) : Enum.Parse(type, json.GetString()!, ignoreCase: true);
        if (type.IsPrimitive) return ReadPrimitive(type, json);
        if (type == typeof(DateTimeOffset)) return TimeUtil.ParseTime(json.GetString()) ?? throw new FormatException("unreadable time");
        if (type == typeof(TolNum)) return new TolNum(json.ValueKind == JsonValueKind.Object ? json.GetProperty("doubleValue").GetDouble() : json.GetDouble());
        // Only the short forms are handled here. An object goes on to ReadObject, which fills the
        // members by name.
        if (type == typeof(IdleNum) && json.ValueKind != JsonValueKind.Object) return ReadIdleNum(json);
        if (type == typeof(object)) return ReadAny(json);
        // Must come before the test for lists, because a map is an IEnumerable, too.
        if (typeof(IDictionary).IsAssignableFrom(type)) return ReadMap(type, json);
        if (type.IsArray || typeof(IEnumerable).IsAssignableFrom(type)) return ReadList(type, json);
        return ReadObject(type, json);
    }

    private static object ReadPrimitive(Type type, JsonElement json)
    {
        if (type == typeof(bool)) return json.GetBoolean();
        if (type == typeof(double)) return json.GetDouble();
        if (type == typeof(float)) return json.GetSingle();
        // Has its own line because the upper half of its range doesn't fit in a long.
        if (type == typeof(ulong)) return json.GetUInt64();
        // ChangeType checks the range: 300 for a byte throws an OverflowException, which Read
        // reports as a SerializerException.
        return Convert.ChangeType(json.ValueKind == JsonValueKind.String ? long.Parse(json.GetString()!, CultureInfo.InvariantCulture) : json.TryGetInt64(out long whole) ? whole : json.GetDouble(),
            type, CultureInfo.InvariantCulture);
    }

    /// <summary>Static data may write amounts the way people do: 12500 or "1.5M".</summary>
    private static object ReadIdleNum(JsonElement json) =>
        json.ValueKind == JsonValueKind.Number ? new IdleNum(json.GetDouble())
        : IdleNum.GetIdleNumFromString(json.GetString(), out IdleNum value) ? value : throw new FormatException("unreadable amount");

    /// <summary>
    /// Here the declared type is object, so the JSON alone decides what is created. Null doesn't
    /// get here, since Read has handled it.
    /// </summary>
    private static object? ReadAny(JsonElement json)
    {
        switch (json.ValueKind)
        {
            case JsonValueKind.String: return json.GetString();
            case JsonValueKind.True or JsonValueKind.False: return json.GetBoolean();
            case JsonValueKind.Number: return json.TryGetInt64(out long whole) ? whole : json.GetDouble();
            case JsonValueKind.Array: return ReadList(typeof(List<object?>), json);
            case JsonValueKind.Object when json.TryGetProperty(StoredTypes.Tag, out JsonElement tag):
                Type type = StoredTypes.Find(tag.GetString()!, typeof(object));
                // A tag together with a value is a number in the form of ValueWriter.WriteNumber;
                // a tag alone marks an object of that class. Objects without a tag become
                // dictionaries.
                return json.TryGetProperty(StoredTypes.Value, out JsonElement value) ? ReadPrimitive(type, value) : ReadObject(type, json);
            default: return ReadMap(typeof(Dictionary<string, object?>), json);
        }
    }

    private static object ReadMap(Type type, JsonElement json)
    {
        (Type keyType, Type valueType) = ItemTypes.OfMap(type);
        var map = (IDictionary)Activator.CreateInstance(type)!;
        foreach (JsonProperty entry in json.EnumerateObject())
        {
            // JSON names are text, so this reverses the Convert.ToString in ValueWriter.WriteMap.
            object key = keyType == typeof(string) ? entry.Name
                : keyType.IsEnum ? Enum.Parse(keyType, entry.Name, ignoreCase: true)
                : Convert.ChangeType(entry.Name, keyType, CultureInfo.InvariantCulture);
            // The indexer lets the last of several equal keys win, where Add would throw.
            map[key] = Read(valueType, entry.Value);
        }
        return map;
    }

    private static object ReadList(Type type, JsonElement json)
    {
        Type item = ItemTypes.OfList(type)!;
        if (type.IsArray)
        {
            // GetArrayLength throws if the JSON isn't an array, and Read reports that.
            var array = Array.CreateInstance(item, json.GetArrayLength());
            int at = 0;
            foreach (JsonElement entry in json.EnumerateArray())
                array.SetValue(Read(item, entry), at++);
            return array;
        }
        object list = Activator.CreateInstance(type)!;
        if (list is IList plain)
        {
            foreach (JsonElement entry in json.EnumerateArray())
                plain.Add(Read(item, entry));
            return list;
        }
        // Sets have no common interface without their item's type.
        System.Reflection.MethodInfo add = type.GetMethod("Add", [item])!;
        // The result of Add is ignored, so an item that a set already holds is dropped silently.
        foreach (JsonElement entry in json.EnumerateArray())
            add.Invoke(list, [Read(item, entry)]);
        return list;
    }

    private static object ReadObject(Type type, JsonElement json)
    {
        // Lets a class with a public constructor for a string be written as plain text.
        if (json.ValueKind == JsonValueKind.String && type.GetConstructor([typeof(string)]) is { } fromText)
            return fromText.Invoke([json.GetString()]);
        // The tag must be resolved before the object and its TypeForm are created, or the members
        // of the derived class would be missed.
        if (json.TryGetProperty(StoredTypes.Tag, out JsonElement tag))
            type = StoredTypes.Find(tag.GetString()!, type);
        // The constructor may be private, but must take no parameters. It runs first, so members
        // missing from the JSON keep their initial values. A struct stays boxed here, so that the
        // setters change this instance and not a copy.
        object value = Activator.CreateInstance(type, nonPublic: true)!;
        TypeForm form = TypeForm.Of(type);
        foreach (JsonProperty property in json.EnumerateObject())
        {
            // Names without a stored member are skipped, so data with removed members can still be
            // read.
            if (form.Find(property.Name) is not { } member)
                continue;
            // Each level puts its own member in front, so the message shows the path, such as
            // "Outer.inner: Inner.count: ...".
            try { member.Set(value, Read(member.Type, property.Value)); }
            catch (SerializerException e) { throw new SerializerException($"{type.Name}.{property.Name}: {e.Message}", e); }
        }
        return value;
    }

    private static string Shorten(JsonElement json)
    {
        string text = json.GetRawText();
        return text.Length > 60 ? text[..60] + "..." : text;
    }
}
