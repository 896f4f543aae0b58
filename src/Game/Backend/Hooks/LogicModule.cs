using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Runtime.Loader;

namespace Tolvane;

/// <summary>
/// The module with the rules of the game, loaded from a file of its own. Hooks are found by the full name of their type,
/// the name of the method and the number of arguments.
/// </summary>
public sealed class LogicModule
{
    private readonly Dictionary<string, Type?> types = [];

    private Assembly? beside;

    private static Task<Assembly>? ahead;

    private LogicModule(Assembly assembly) => Assembly = assembly;

    public Assembly Assembly { get; }

    /// <summary>The module that hooks go to; none until one is loaded.</summary>
    public static LogicModule? Current { get; private set; }

    /// <summary>
    /// The file with what only developers have of the rules: scripted players, previews of panels. Hooks look there last.
    /// </summary>
    public static string? Rehearsal { get; set; }

    /// <summary>Grows with each module put in place, so that hooks looked up before are looked up again.</summary>
    internal static int Version { get; private set; }

    /// <summary>
    /// The one that came with the game. From a path, and not from its bytes, it brings the machine code that it was compiled to ahead.
    /// </summary>
    public static LogicModule LoadShipped(string path) =>
        Use(Interlocked.Exchange(ref ahead, null)?.GetAwaiter().GetResult() ?? ReadShipped(path));

    /// <summary>Begins to load it beside whatever the start does first and, once it is there, the reading of saves.</summary>
    public static void LoadAhead(string path)
    {
        ahead = Task.Run(() => ReadShipped(path));
        // A save that can't be read is the business of who needs it.
        ahead.ContinueWith(static m => LocalSaves.Practise(m.Result), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    private static Assembly ReadShipped(string path)
    {
        Assembly assembly = NewContext().LoadFromAssemblyPath(path);
        _ = assembly.GetTypes();
        return assembly;
    }

    /// <summary>One that did not come with the game has to be made for this version of it, and may only use what this build has.</summary>
    public static LogicModule LoadForeign(byte[] file, string version)
    {
        Assembly assembly = NewContext().LoadFromStream(new MemoryStream(file));
        string? madeFor = assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        if (madeFor != version)
            throw new OtherVersionException($"It is made for version {madeFor} of the game, and this is {version}.");
        RequireAllThatItUses(assembly.ManifestModule, file);
        RequireAllThatTemplatesName(assembly);
        return Use(assembly);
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

    /// <summary>One for each module lets the next start bring a newer one under the same name.</summary>
    private static AssemblyLoadContext NewContext() => new("LogicProject", isCollectible: false);

    /// <summary>Otherwise a type or member that is missing is noticed only where a rule comes to it, in the middle of the game.</summary>
    private static void RequireAllThatItUses(Module module, byte[] file)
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
                // A generic type that doesn't take just any argument says nothing about its members.
            }
        }
    }

    /// <summary>A panel or button that only rules know would else be a hole in the garden.</summary>
    private static void RequireAllThatTemplatesName(Assembly module)
    {
        HashSet<string> missing = Lantern.Templates.ComponentNames();
        foreach (Assembly known in (Assembly[])[typeof(Lantern.Component).Assembly, typeof(LogicModule).Assembly, module])
            missing.ExceptWith(known.GetTypes().Where(static type => type.IsAssignableTo(typeof(Lantern.Component)))
                .Select(Lantern.ComponentTypes.NameOf));
        if (missing.Count > 0)
            throw new TypeLoadException(
                $"Templates of the game name components that it lacks: {string.Join(", ", missing.Order(StringComparer.Ordinal))}.");
    }

    public IEnumerable<Type> Types => Beside == null ? Assembly.GetTypes() : Assembly.GetTypes().Concat(Beside.GetTypes());

    /// <summary>It is made for the shipped rules alone. Others are not read from a file.</summary>
    private Assembly? Beside => Rehearsal is not { } path || Assembly.Location == "" ? null
        : beside ??= AssemblyLoadContext.GetLoadContext(Assembly)!.LoadFromAssemblyPath(path);

    public Type? FindType(string fullName)
    {
        if (!types.TryGetValue(fullName, out Type? type))
            types[fullName] = type = Assembly.GetType(fullName) ?? Beside?.GetType(fullName);
        return type;
    }

    public MethodInfo? FindMethod(string typeName, string method, int argumentCount) =>
        FindType(typeName)?.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.Instance | BindingFlags.FlattenHierarchy)
            .FirstOrDefault(m => m.Name == method && m.GetParameters().Length == argumentCount);
}

/// <summary>The rules are meant for other players.</summary>
internal sealed class OtherVersionException(string message) : TypeLoadException(message);
