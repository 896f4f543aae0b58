using System.Reflection;
using Tolvane;

namespace Merrowdale.Checks;

/// <summary>A call of a hook in the game: the class and method that it names, its result and its arguments.</summary>
internal sealed record HookCall(string TypeName, string Method, Type Result, Type[] Arguments)
{
    public override string ToString() => $"{TypeName}.{Method}({string.Join(", ", Arguments.Select(a => a.Name))})";
}

/// <summary>
/// Finds hook calls in the compiled game. The string literals before a call contain the hook's name, and the call's type arguments are its
/// result and parameters. Some classes have a method, such as Rule(), that returns their hooks. For these, the name of the rules' class is
/// taken from the code of that method.
/// </summary>
internal static class HookCallSites
{
    internal static IEnumerable<HookCall> In(Assembly assembly) =>
        assembly.GetTypes().Where(t => t != typeof(Hook) && t != typeof(HookExtensions))
            .SelectMany(t => CodeReader.MethodsOf(t)).SelectMany(In).DistinctBy(c => c.ToString());

    private static IEnumerable<HookCall> In(MethodBase method)
    {
        // A stack, because an argument of one hook call can itself be a hook call, which completes first.
        var named = new Stack<(string[] Types, string[] Methods)>();
        foreach ((MethodInfo called, string[][] literals) in CallsOf(method))
        {
            if (called.ReturnType == typeof(HookRef))
            {
                named.Push((TypesNamedBy(method, called, literals), literals.LastOrDefault() ?? []));
            }
            else if (called.DeclaringType == typeof(HookRef) && called.Name is nameof(HookRef.Ask) or nameof(HookRef.Call)
                && named.TryPop(out var hook))
            {
                Type[] types = called.IsGenericMethod ? called.GetGenericArguments() : [];
                bool isAsking = called.Name == nameof(HookRef.Ask);
                foreach (string type in hook.Types)
                    foreach (string name in hook.Methods)
                        yield return new HookCall(type, name, isAsking ? types[0] : typeof(void), isAsking ? types[1..] : types);
            }
        }
    }

    private static string[] TypesNamedBy(MethodBase caller, MethodInfo called, string[][] literals)
    {
        if (called.DeclaringType == typeof(Hook) && called.Name == nameof(Hook.Named))
            return literals.Length > 1 ? literals[^2] : [];
        if (called.DeclaringType == typeof(Hook) || called.DeclaringType == typeof(HookExtensions))
            return [Hook.TypeNameOf(called.GetGenericArguments()[0])];
        // An override that calls its base method: the base method names the class with the rules.
        if (called.Name == caller.Name)
            return TypesNamedIn(called);
        Type asking = called.DeclaringType!.IsAssignableFrom(caller.DeclaringType) ? caller.DeclaringType! : called.DeclaringType;
        return
        [
            .. asking.Assembly.GetTypes().Where(t => !t.IsAbstract && IsKindOf(t, asking) && Runs(t, caller))
                .SelectMany(NamingMethods(called)).SelectMany(TypesNamedIn).Distinct(),
        ];
    }

    private static string[] TypesNamedIn(MethodInfo naming) =>
        [.. CallsOf(naming).Where(c => c.Called.ReturnType == typeof(HookRef)).SelectMany(c => TypesNamedBy(naming, c.Called, c.Literals))
            .Distinct()];

    /// <summary>
    /// Finds a type's implementations of the called method, which returns hooks: its own ones, or else those of the nearest base class.
    /// </summary>
    private static Func<Type, IEnumerable<MethodInfo>> NamingMethods(MethodInfo called) => type =>
    {
        for (Type? t = type; t != null; t = t.BaseType)
            if (t.GetMethods(CodeReader.All).Where(m => m.Name == called.Name && m.ReturnType == typeof(HookRef) && !m.IsAbstract)
                .ToArray() is { Length: > 0 } naming)
                return naming;
        return [];
    };

    /// <summary>Whether a type is or derives from another one. Type arguments are ignored.</summary>
    private static bool IsKindOf(Type type, Type kind)
    {
        for (Type? t = type; t != null; t = t.BaseType)
            if (t.HasSameMetadataDefinitionAs(kind))
                return true;
        return false;
    }

    /// <summary>Whether objects of a type run this inherited method: it isn't overridden, or the override calls it.</summary>
    private static bool Runs(Type type, MethodBase method)
    {
        for (Type? t = type; t != null && t != method.DeclaringType; t = t.BaseType)
            if (method.IsVirtual && t.GetMethods(CodeReader.All)
                .FirstOrDefault(m => m.Name == method.Name && m.GetParameters().Length == method.GetParameters().Length) is { } own
                && !CallsOf(own).Any(c => c.Called.Name == method.Name))
                return false;
        return true;
    }

    /// <summary>
    /// Returns the methods called by a method, each with the string literals right before the call. A hook's name can also come from a
    /// property; then all literals that the property may return are listed.
    /// </summary>
    private static IEnumerable<(MethodInfo Called, string[][] Literals)> CallsOf(MethodBase method)
    {
        var literals = new List<string[]>();
        MethodInfo? before = null;
        foreach (CodeStep step in CodeReader.StepsOf(method))
        {
            if (step.Named is string literal)
            {
                literals.Add([literal]);
                continue;
            }
            var called = step.Named as MethodInfo;
            if (called?.ReturnType == typeof(HookRef) && before is { IsSpecialName: true, ReturnType.Name: nameof(String) })
                literals.Add(LiteralsOf(before));
            if (called != null)
                yield return (called, [.. literals]);
            before = called;
            literals.Clear();
        }
    }

    private static string[] LiteralsOf(MethodInfo getter) =>
        [.. getter.Module.GetTypes().Where(t => IsKindOf(t, getter.DeclaringType!)).SelectMany(t => t.GetMethods(CodeReader.All))
            .Where(m => m.Name == getter.Name).SelectMany(CodeReader.StepsOf).Select(static s => s.Named).OfType<string>().Distinct()];
}
