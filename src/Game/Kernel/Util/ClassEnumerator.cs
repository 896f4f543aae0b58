using System.Reflection;

namespace Tolvane;

/// <summary>Finds classes by what they derive from, so that nobody has to keep a list of them.</summary>
public static class ClassEnumerator
{
    /// <summary>All that can be made of a class's descendants in its own module, as they stand there.</summary>
    public static List<Type> GetClassesOfType(Type type) =>
        [.. type.Assembly.GetTypes().Where(t => t is { IsClass: true, IsAbstract: false } && t.IsSubclassOf(type))];

    public static List<Type> GetClassesOfType<T>() => GetClassesOfType(typeof(T));

    /// <summary>The game's own classes with an interface that can be made without further ado. Each walk looks anew.</summary>
    public static IEnumerable<Type> GetClassesImplementing<T>() =>
        Assembly.GetExecutingAssembly().GetTypes()
            .Where(static t => t.GetInterfaces().Contains(typeof(T)) && t.GetConstructor(Type.EmptyTypes) != null);
}
