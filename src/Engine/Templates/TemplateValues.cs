/*
 * Turns the untyped values of the parser into objects of the type that a field wants. Read tries
 * one kind of type after another and the first match wins, so the order of its checks is part of
 * its behaviour. Lists and records call back into Read, directly or through the builder's
 * SetField, so values can nest. Signals and references to objects depend on the template being
 * built and are left to the TemplateBuilder passed along.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Lantern;

/// <summary>
/// Converts the values written in templates to the types of fields. The game adds its own types with <see cref="Register{T}"/>.
/// </summary>
public static class TemplateValues
{
    /// <summary>
    /// Readers by exact type, so a subclass needs its own entry. Registering a type again replaces
    /// its reader.
    /// </summary>
    private static readonly Dictionary<Type, Func<string, object?>> texts = new() { [typeof(Curve)] = Curve.Parse };

    /// <summary>
    /// Registers a type that templates can read from plain text. <paramref name="read"/> must throw a FormatException for invalid text.
    /// </summary>
    public static void Register<T>(Func<string, T> read) => texts[typeof(T)] = text => read(text);

    internal static object? Read(Type type, TemplateValue value, TemplateBuilder context)
    {
        // A nullable field is read as the type inside it; boxing makes the result fit both.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (typeof(SignalBase).IsAssignableFrom(type))
            return context.ReadSignal(type, value);
        // Only the bare word means null: a string field gets null from none, but the four letters
        // from "none" in quotes. Signals were handed on above, so their reader sees the word
        // itself.
        if (value.Text == "none" && !value.IsQuoted && !type.IsValueType)
            return null;
        if (type == typeof(string))
            return value.Text;
        // Comes before the built-in types, so a registered reader takes precedence over them for
        // plain text. Lists and records skip it and can still match a case below.
        if (texts.TryGetValue(type, out Func<string, object?>? read) && value.Items == null && value.Fields == null)
            return read(value.Text);
        if (type.IsEnum)
            return ReadEnum(type, value);
        // Null means that the type is none of the number types, not that the text was invalid;
        // invalid text throws.
        if (ReadNumbers(type, value) is { } number)
            return number;
        if (type.IsArray || type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
            return ReadList(type, value, context);
        if (typeof(EngineObject).IsAssignableFrom(type) || type.IsInterface)
            return context.ReadReference(type, value);
        if (value.Fields != null)
            return ReadRecord(type, value, context);
        throw new FormatException($"\"{value.Text}\" is not a {type.Name}");
    }

    /// <summary>
    /// Needs a value with Fields and a type that can be created without arguments. A struct is
    /// boxed once here, and the same box is filled and returned, so its fields aren't set on a lost
    /// copy.
    /// </summary>
    internal static object ReadRecord(Type type, TemplateValue value, TemplateBuilder context)
    {
        object record = Activator.CreateInstance(type) ?? throw new FormatException($"{type.Name} can't be written in a template");
        foreach (TemplateField field in value.Fields!)
            context.SetField(record, type.Name, field);
        return record;
    }

    private static object ReadEnum(Type type, TemplateValue value)
    {
        // Enum.TryParse combines names separated by commas, so flags can be written as "A|B" or
        // "(A,B)"; both become "A,B".
        IEnumerable<string> names = value.Items?.Select(i => i.Text) ?? value.Text.Split('|');
        if (Enum.TryParse(type, string.Join(',', names), ignoreCase: true, out object? found))
            return found;
        throw new FormatException($"{type.Name} has no \"{value.Text}\"");
    }

    /// <summary>
    /// Parses with the invariant culture, so "0.5" means the same on a computer whose language
    /// writes a decimal comma.
    /// </summary>
    private static object? ReadNumbers(Type type, TemplateValue value)
    {
        if (type == typeof(bool)) return bool.Parse(value.Text);
        if (type == typeof(int)) return int.Parse(value.Text, CultureInfo.InvariantCulture);
        if (type == typeof(long)) return long.Parse(value.Text, CultureInfo.InvariantCulture);
        if (type == typeof(float)) return float.Parse(value.Text, CultureInfo.InvariantCulture);
        if (type == typeof(double)) return double.Parse(value.Text, CultureInfo.InvariantCulture);
        if (type == typeof(Color))
        {
            if (value.Items == null)
                return Color.TryParse(value.Text, out Color color) ? color : throw new FormatException($"\"{value.Text}\" is not a colour");
            // Three numbers leave the fourth at 1.
            float[] c = Floats(value, 3, 4);
            return new Color(c[0], c[1], c[2], c.Length > 3 ? c[3] : 1f);
        }
        // With a single number, v[^1] is v[0] again, so 5 gives (5,5).
        if (type == typeof(Vector2)) { float[] v = Floats(value, 1, 2); return new Vector2(v[0], v[^1]); }
        if (type == typeof(Vector3))
        {
            // One number fills all three axes; two leave the third at 0.
            float[] v = Floats(value, 1, 3); return v.Length == 1
            ? new Vector3(v[0])
            : new Vector3(v[0], v[1], v.Length > 2 ? v[2] : 0);
        }
        // The casts cut off fractions: 2.7 becomes 2.
        if (type == typeof(Vector2Int)) { float[] v = Floats(value, 2, 2); return new Vector2Int((int)v[0], (int)v[1]); }
        if (type == typeof(Rect)) { float[] v = Floats(value, 4, 4); return new Rect(v[0], v[1], v[2], v[3]); }
        if (type == typeof(Insets))
        {
            // One number fills all four places, and two alternate: (8,4) becomes (8,4,8,4).
            float[] v = Floats(value, 1, 4); return v.Length == 4
            ? new Insets(v[0], v[1], v[2], v[3])
            : new Insets(v[0], v[^1], v[0], v[^1]);
        }
        return null;
    }

    /// <summary>
    /// Plain text counts as a list of one number. The check of the count is what lets callers index
    /// the result without checking again.
    /// </summary>
    internal static float[] Floats(TemplateValue value, int least, int most)
    {
        float[] numbers = value.Items != null
            ? [.. value.Items.Select(i => float.Parse(i.Text, CultureInfo.InvariantCulture))]
            : [float.Parse(value.Text, CultureInfo.InvariantCulture)];
        return numbers.Length >= least && numbers.Length <= most
            ? numbers
            : throw new FormatException($"{least} to {most} numbers are wanted here");
    }

    private static object ReadList(Type type, TemplateValue value, TemplateBuilder context)
    {
        Type item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        // A single value may stand without brackets as a list of one. Bracketed items therefore
        // need an outer pair: one Vector2 in an array is "((1,2))", while "(1,2)" gives two
        // vectors, (1,1) and (2,2).
        List<TemplateValue> values = value.Items ?? [value];
        var items = Array.CreateInstance(item, values.Count);
        for (int i = 0; i < values.Count; i++)
            items.SetValue(Read(item, values[i], context), i);
        if (type.IsArray)
            return items;
        // The item type is known only at run time, so the list is filled through the non-generic
        // IList.
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object? entry in items)
            list.Add(entry);
        return list;
    }
}
