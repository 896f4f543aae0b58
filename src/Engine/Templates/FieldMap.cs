using System.Reflection;

namespace Lantern;

/// <summary>
/// The fields of a class that templates can set and that are copied with an object. Determined by reflection once per class and cached.
/// </summary>
internal sealed class FieldMap
{
    private static readonly Dictionary<Type, FieldMap> known = [];

    private readonly Dictionary<string, FieldInfo> byName = new(StringComparer.OrdinalIgnoreCase);

    internal readonly FieldInfo[] Fields;

    private FieldMap(Type type)
    {
        var fields = new List<FieldInfo>();
        for (Type? t = type; t != null && t != typeof(object); t = t.BaseType)
        {
            foreach (FieldInfo field in t.GetFields(BindingFlags.Instance | BindingFlags.DeclaredOnly | BindingFlags.Public
                | BindingFlags.NonPublic))
            {
                if (!IsConfigured(field))
                    continue;
                fields.Add(field);
                byName.TryAdd(Plain(field.Name), field);
            }
        }
        Fields = [.. fields];
    }

    internal IEnumerable<string> Names => byName.Keys;

    internal static FieldMap Of(Type type)
    {
        lock (known)
        {
            if (!known.TryGetValue(type, out FieldMap? map))
                known[type] = map = new FieldMap(type);
            return map;
        }
    }

    /// <summary>Finds a field by name, without regard to case and a leading "m_".</summary>
    internal FieldInfo? Find(string name) => byName.GetValueOrDefault(Plain(name));

    private static bool IsConfigured(FieldInfo field)
    {
        if (field.IsDefined(typeof(ConfiguredAttribute)))
            return true;
        bool isRuntimeOnly = field.IsDefined(typeof(RuntimeOnlyAttribute))
            || field.FieldType.IsDefined(typeof(RuntimeOnlyAttribute), inherit: true);
        return field.IsPublic && !field.IsInitOnly && !isRuntimeOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType)
            || field.IsPublic && typeof(SignalBase).IsAssignableFrom(field.FieldType);
    }

    private static string Plain(string name) => name.StartsWith("m_", StringComparison.Ordinal) ? name[2..] : name.TrimStart('_');
}
