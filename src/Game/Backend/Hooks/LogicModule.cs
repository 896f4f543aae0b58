using System.Reflection;
using System.Runtime.Loader;

namespace Tolvane;

/// <summary>
/// The module with the rules of the game, loaded from a file of its own. Hooks are found by the full name of their type,
/// the name of the method and the number of arguments.
/// </summary>
public sealed class LogicModule
{
    private readonly Dictionary<string, Type?> types = [];

    private LogicModule(Assembly assembly) => Assembly = assembly;

    public Assembly Assembly { get; }

    /// <summary>The module that hooks go to; none until one is loaded.</summary>
    public static LogicModule? Current { get; private set; }

    /// <summary>Grows with each module put in place, so that hooks looked up before are looked up again.</summary>
    internal static int Version { get; private set; }

    public static LogicModule Load(byte[] file)
    {
        // Its own context lets the next start bring a newer module under the same name.
        var context = new AssemblyLoadContext("LogicProject", isCollectible: false);
        using var stream = new MemoryStream(file);
        return Use(context.LoadFromStream(stream));
    }

    /// <summary>Takes an assembly that is loaded already: tests and tools reference the module directly.</summary>
    public static LogicModule Use(Assembly assembly)
    {
        // One that lacks something fails here, before it takes anybody's place.
        _ = assembly.GetTypes();
        // Templates that were read before hold parts of the former module, which the new one would not know as its own.
        if (Current?.Assembly != assembly)
            Lantern.Templates.ForgetAll();
        Current = new LogicModule(assembly);
        Version++;
        Lantern.ComponentTypes.Add(assembly);
        Lantern.NamedListeners.LookElsewhere(AnsweringRules.Find);
        return Current;
    }

    public static void Unload()
    {
        Current = null;
        Version++;
    }

    public IEnumerable<Type> Types => Assembly.GetTypes();

    public Type? FindType(string fullName)
    {
        if (!types.TryGetValue(fullName, out Type? type))
            types[fullName] = type = Assembly.GetType(fullName);
        return type;
    }

    public MethodInfo? FindMethod(string typeName, string method, int argumentCount) =>
        FindType(typeName)?.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy)
            .FirstOrDefault(m => m.Name == method && m.GetParameters().Length == argumentCount);
}
