using System.Reflection;

namespace Lantern;

/// <summary>Finds component classes by the names that templates use.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> byName = [];
    private static readonly HashSet<Assembly> scanned = [];

    static ComponentTypes() => Add(typeof(ComponentTypes).Assembly);

    /// <summary>
    /// Makes an assembly's components known. Throws if two classes have the same name: a template could not tell them apart.
    /// </summary>
    public static void Add(Assembly assembly)
    {
        if (!scanned.Add(assembly))
            return;
        RemoveOlder(assembly);
        foreach (Type type in assembly.GetTypes())
            if (!type.IsAbstract && !type.ContainsGenericParameters && typeof(Component).IsAssignableFrom(type)
                && !byName.TryAdd(NameOf(type), type))
                throw new InvalidOperationException(
                    $"Two components are called {NameOf(type)}: {byName[NameOf(type)]} and {type}. Mark one with [TemplateName].");
    }

    /// <summary>Removes the classes of an older assembly of the same name: a module may be reloaded while the program runs.</summary>
    private static void RemoveOlder(Assembly newer)
    {
        foreach (Assembly older in scanned.Where(a => a != newer && a.GetName().Name == newer.GetName().Name).ToArray())
        {
            scanned.Remove(older);
            foreach ((string name, Type type) in byName.ToArray())
                if (type.Assembly == older)
                    byName.Remove(name);
        }
    }

    public static Type? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>
    /// Finds a component class or an interface by its C# name. Unlike <see cref="Find"/>, it also finds abstract classes: references in
    /// templates may name a base class.
    /// </summary>
    internal static Type? FindBase(string name) =>
        scanned.SelectMany(a => a.GetTypes())
            .FirstOrDefault(t => t.Name == name && (t.IsInterface || typeof(Component).IsAssignableFrom(t)));

    /// <summary>Returns the name of a component class in templates.</summary>
    public static string NameOf(Type type) => type.GetCustomAttribute<TemplateNameAttribute>(inherit: false)?.Name ?? type.Name;
}

/// <summary>Gives a component class another name in templates, because another class already has its name.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TemplateNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
