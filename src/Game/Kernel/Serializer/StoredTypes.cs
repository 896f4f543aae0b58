using System.Reflection;

namespace Tolvane;

/// <summary>
/// Names of classes in files. A file can't bring any other class to life than a subclass of the declared one, or a marked one
/// where any object may stand.
/// </summary>
internal static class StoredTypes
{
    internal const string Tag = "$type", Value = "$value";

    /// <summary>Numbers that JSON can't tell apart: in a place for any object they carry their type.</summary>
    private static readonly Dictionary<string, Type> numbers = new()
    {
        ["int"] = typeof(int), ["long"] = typeof(long), ["float"] = typeof(float), ["double"] = typeof(double), ["uint"] = typeof(uint), ["ulong"] = typeof(ulong),
    };

    private static readonly Dictionary<string, Type?> classes = [];

    internal static string? NameOfNumber(Type type) => numbers.FirstOrDefault(n => n.Value == type).Key;

    internal static Type Find(string name, Type declared)
    {
        if (declared == typeof(object) && numbers.TryGetValue(name, out Type? number))
            return number;
        Type? found;
        lock (classes)
        {
            if (!classes.TryGetValue(name, out found))
                classes[name] = found = Assemblies.Select(a => a.GetType(name)).FirstOrDefault(t => t != null);
        }
        bool isAllowed = found is { IsAbstract: false } && declared.IsAssignableFrom(found) && (declared != typeof(object) || found.IsDefined(typeof(StoredTypeAttribute)));
        return isAllowed ? found! : throw new SerializerException($"\"{name}\" may not stand for a {declared.Name}");
    }

    private static IEnumerable<Assembly> Assemblies =>
        [typeof(StoredTypes).Assembly, .. LogicModule.Current?.Types.Take(1).Select(t => t.Assembly) ?? []];
}
