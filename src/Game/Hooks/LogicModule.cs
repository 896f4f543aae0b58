using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Runtime.Loader;

namespace Tolvane;

/// <summary>
/// The module with the game's rules, loaded from a file of its own. Rules are found by full type name, method name and number of arguments.
/// </summary>
public sealed class LogicModule
{
    private readonly Dictionary<string, Type?> types = [];

    private Assembly? rehearsal;

    private static Task<Assembly>? preloading;

    private LogicModule(Assembly assembly) => Assembly = assembly;

    public Assembly Assembly { get; }

    /// <summary>The module whose rules are called; null until one is loaded.</summary>
    public static LogicModule? Current { get; private set; }

    /// <summary>
    /// Path of the assembly with developer tools: scripted players, previews of panels. Rules that the module lacks are looked up there.
    /// </summary>
    public static string? RehearsalPath { get; set; }

    /// <summary>Number that increases with each change of the module, so that cached rules are looked up again.</summary>
    internal static int Version { get; private set; }

    /// <summary>Loads the module shipped with the game. Loading it by path, not from bytes, keeps its precompiled code.</summary>
    public static LogicModule LoadShipped(string path) =>
        Use(Interlocked.Exchange(ref preloading, null)?.GetAwaiter().GetResult() ?? ReadShipped(path));

    /// <summary>Preloads the shipped module in the background during start-up, then warms up the reading of saves.</summary>
    public static void Preload(string path)
    {
        preloading = Task.Run(() => ReadShipped(path));
        // WarmUp reads the newest save. Errors in that save are ignored here, because they are handled when it is loaded.
        preloading.ContinueWith(static m => LocalSaves.WarmUp(m.Result), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    private static Assembly ReadShipped(string path)
    {
        Assembly assembly = NewContext().LoadFromAssemblyPath(path);
        _ = assembly.GetTypes();
        return assembly;
    }

    /// <summary>
    /// Loads a downloaded module. It must be built for this version of the game and use only types and members that this version has.
    /// </summary>
    public static LogicModule LoadDownloaded(byte[] file, string version)
    {
        Assembly assembly = NewContext().LoadFromStream(new MemoryStream(file));
        string? madeFor = assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        if (madeFor != version)
            throw new OtherVersionException($"It is made for version {madeFor} of the game, and this is {version}.");
        RequireReferences(assembly.ManifestModule, file);
        RequireTemplateComponents(assembly);
        return Use(assembly);
    }

    /// <summary>Uses an assembly that is loaded already: tests and tools reference the module directly.</summary>
    public static LogicModule Use(Assembly assembly)
    {
        // GetTypes throws if a type can't be loaded. Call it before Current is replaced, so that the old module then stays in use.
        _ = assembly.GetTypes();
        // Cached templates contain components of the previous module, which the new one would not recognise as its own.
        if (Current?.Assembly != assembly)
            Lantern.Templates.ForgetAll();
        Current = new LogicModule(assembly);
        Version++;
        Lantern.ComponentTypes.Add(assembly);
        Lantern.NamedListeners.SetFallback(RuleControlHandlers.Find);
        return Current;
    }

    public static void Unload()
    {
        Current = null;
        Version++;
    }

    /// <summary>
    /// Returns a new context for loading a module. Each module needs its own context, because one context can't load two assemblies with
    /// the same name.
    /// </summary>
    private static AssemblyLoadContext NewContext() => new("LogicProject", isCollectible: false);

    /// <summary>
    /// Checks that all types and members that the module uses exist. Otherwise a missing one would only fail in the middle of the game.
    /// </summary>
    private static void RequireReferences(Module module, byte[] file)
    {
        using var parts = new PEReader(new MemoryStream(file));
        MetadataReader names = parts.GetMetadataReader();
        foreach (TypeReferenceHandle type in names.TypeReferences)
            module.ResolveType(MetadataTokens.GetToken(type));
        Type[] any = [.. Enumerable.Repeat(typeof(object), 16)];
        foreach (MemberReferenceHandle member in names.MemberReferences)
        {
            try
            {
                module.ResolveMember(MetadataTokens.GetToken(member), any, any);
            }
            catch (TypeLoadException) when (names.GetMemberReference(member).Parent.Kind == HandleKind.TypeSpecification)
            {
                // The check uses object for all type parameters. If a constraint excludes object, the member is accepted unchecked.
            }
        }
    }

    /// <summary>Checks that all components named in templates exist. Otherwise a panel or button would be missing in the game.</summary>
    private static void RequireTemplateComponents(Assembly module)
    {
        HashSet<string> missing = Lantern.Templates.ComponentNames();
        foreach (Assembly known in (Assembly[])[typeof(Lantern.Component).Assembly, typeof(LogicModule).Assembly, module])
            missing.ExceptWith(known.GetTypes().Where(static type => type.IsAssignableTo(typeof(Lantern.Component)))
                .Select(Lantern.ComponentTypes.NameOf));
        if (missing.Count > 0)
            throw new TypeLoadException(
                $"Templates of the game name components that it lacks: {string.Join(", ", missing.Order(StringComparer.Ordinal))}.");
    }

    public IEnumerable<Type> Types => Rehearsal == null ? Assembly.GetTypes() : Assembly.GetTypes().Concat(Rehearsal.GetTypes());

    /// <summary>
    /// The assembly with the developer tools. It only works with the shipped module, so it is null for downloaded ones: these are loaded
    /// from bytes and have an empty Location.
    /// </summary>
    private Assembly? Rehearsal => RehearsalPath is not { } path || Assembly.Location == "" ? null
        : rehearsal ??= AssemblyLoadContext.GetLoadContext(Assembly)!.LoadFromAssemblyPath(path);

    public Type? FindType(string fullName)
    {
        if (!types.TryGetValue(fullName, out Type? type))
            types[fullName] = type = Assembly.GetType(fullName) ?? Rehearsal?.GetType(fullName);
        return type;
    }

    public MethodInfo? FindMethod(string typeName, string method, int argumentCount) =>
        FindType(typeName)?.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy)
            .FirstOrDefault(m => m.Name == method && m.GetParameters().Length == argumentCount);
}

/// <summary>Thrown if the module was built for another version of the game.</summary>
internal sealed class OtherVersionException(string message) : TypeLoadException(message);
