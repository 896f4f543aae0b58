namespace Tolvane;

/// <summary>Finds classes by what they derive from, so that no list of them has to be kept by hand.</summary>
public static class ClassEnumerator
{
    /// <summary>The concrete classes below a type, from the same module, without the type itself.</summary>
    public static List<Type> GetClassesOfType(Type type) => [.. type.Assembly.GetTypes().Where(t => !t.IsAbstract && t.IsSubclassOf(type))];

    public static List<Type> GetClassesOfType<T>() => GetClassesOfType(typeof(T));

    /// <summary>The game's own classes with an interface that can be made without arguments.</summary>
    public static IEnumerable<Type> GetClassesImplementing<T>() =>
        typeof(ClassEnumerator).Assembly.GetTypes().Where(static t => !t.IsAbstract && t.IsAssignableTo(typeof(T)) && t.GetConstructor([]) != null);
}
