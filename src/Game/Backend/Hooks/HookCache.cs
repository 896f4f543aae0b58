/*
 * Turns the names in a HookRef into a delegate, so that reflection is needed only on the first
 * lookup. Find answers from a table kept for each delegate type and leaves a miss to Bind, which
 * searches the current logic module and has Convert compile a wrapper where the method's signature
 * doesn't fit directly. The table is emptied when LogicModule.Version changes, because its
 * delegates belong to the former module.
 */
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using Lantern;

namespace Tolvane;

/// <summary>Names are literals of the program, so that comparing references suffices.</summary>
internal readonly record struct HookKey(string TypeName, string Method) : IEquatable<HookKey>
{
    public bool Equals(HookKey other) => ReferenceEquals(TypeName, other.TypeName) && ReferenceEquals(Method, other.Method);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(TypeName) * 31 + RuntimeHelpers.GetHashCode(Method);
}

/// <summary>Hooks of one shape, each looked up once.</summary>
internal static class HookCache<TDelegate> where TDelegate : Delegate
{
    private static readonly Dictionary<HookKey, TDelegate?> found = [];
    private static int version = -1;

    internal static TDelegate? Find(HookRef hook)
    {
        if (version != LogicModule.Version)
        {
            found.Clear();
            version = LogicModule.Version;
        }
        var key = new HookKey(hook.TypeName, hook.Method);
        // Null is stored too, so a missing hook is searched for once per version. If Bind throws,
        // nothing is stored and the next call tries again.
        if (!found.TryGetValue(key, out TDelegate? target))
            found[key] = target = Bind(hook);
        return target;
    }

    private static TDelegate? Bind(HookRef hook)
    {
        MethodInfo shape = typeof(TDelegate).GetMethod("Invoke")!;
        Type[] arguments = [.. shape.GetParameters().Select(p => p.ParameterType)];
        if (LogicModule.Current == null)
        {
            Log.Error($"[Hook] {hook.TypeName}.{hook.Method} was called before the logic module was loaded.");
            return null;
        }
        // A rule that decides nothing need not be there.
        if (LogicModule.Current.FindMethod(hook.TypeName, hook.Method, arguments.Length) is not { IsStatic: true } method)
            return null;
        // Binding gives null where a value must be boxed, such as a method returning int for a
        // delegate that returns object.
        if (Delegate.CreateDelegate(typeof(TDelegate), method, throwOnBindFailure: false) is TDelegate direct)
            return direct;
        return Convert(hook, method, shape.ReturnType, arguments);
    }

    /// <summary>For a hook that takes a narrower type than the caller declares, or answers one that must be boxed.</summary>
    private static TDelegate Convert(HookRef hook, MethodInfo method, Type result, Type[] arguments)
    {
        ParameterInfo[] wanted = method.GetParameters();
        ParameterExpression[] given = [.. arguments.Select(a => Expression.Parameter(a))];
        try
        {
            // These casts run at each call: an argument of the wrong type fails there, not while
            // binding.
            Expression call = Expression.Call(method, given.Select((g, i) => Expression.Convert(g, wanted[i].ParameterType)));
            if (result == typeof(void))
                return Expression.Lambda<TDelegate>(call, given).Compile();
            // A void method still serves a delegate with a result: it runs, then the default is
            // returned, such as null or 0.
            Expression answer = method.ReturnType == typeof(void) ? Expression.Block(call, Expression.Default(result)) : Expression.Convert(call, result);
            return Expression.Lambda<TDelegate>(answer, given).Compile();
        }
        catch (InvalidOperationException e)
        {
            throw new ArgumentException($"Parameter type mismatch: {hook.TypeName}.{hook.Method}", e);
        }
    }
}
