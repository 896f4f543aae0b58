using System.Reflection;

namespace Tolvane;

/// <summary>Finds classes by their base class or interface, so that no list of them has to be kept.</summary>
public static class ClassEnumerator
{
    /// <summary>Returns all non-abstract subclasses in the assembly of the base class.</summary>
    public static List<Type> GetClassesOfType(Type type) =>
        [.. type.Assembly.GetTypes().Where(t => t is { IsClass: true, IsAbstract: false } && t.IsSubclassOf(type))];

    public static List<Type> GetClassesOfType<T>() => GetClassesOfType(typeof(T));

    /// <summary>
    /// Returns all classes of the game that implement an interface and have a parameterless constructor. Each enumeration searches again.
    /// </summary>
    public static IEnumerable<Type> GetClassesImplementing<T>() =>
        Assembly.GetExecutingAssembly().GetTypes()
            .Where(static t => t.GetInterfaces().Contains(typeof(T)) && t.GetConstructor(Type.EmptyTypes) != null);
}
