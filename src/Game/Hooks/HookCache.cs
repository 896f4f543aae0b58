using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using Lantern;

namespace Tolvane;

/// <summary>Identifies a hook. Each name is a constant or computed only once, so comparing references is enough.</summary>
internal readonly record struct HookKey(string TypeName, string Method) : IEquatable<HookKey>
{
    public bool Equals(HookKey other) => ReferenceEquals(TypeName, other.TypeName) && ReferenceEquals(Method, other.Method);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(TypeName) * 31 + RuntimeHelpers.GetHashCode(Method);
}

/// <summary>Caches the delegates of all hooks with one signature.</summary>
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
        if (!found.TryGetValue(key, out TDelegate? target))
            found[key] = target = Bind(hook);
        return target;
    }

    private static TDelegate? Bind(HookRef hook)
    {
        if (LogicModule.Current == null)
        {
            // A call after a failed module was unloaded is expected, since the game is about to restart. A call before the first load is an
            // error.
            if (LogicModule.Version == 0)
                Log.Error($"[Hook] {hook.TypeName}.{hook.Method} was called before the logic module was loaded.");
            return null;
        }
        // Use the module's rule for the hook, if there is one. Otherwise the call only returns the caller's default.
        int count = typeof(TDelegate).GetMethod("Invoke")!.GetParameters().Length;
        if (LogicModule.Current.FindMethod(hook.TypeName, hook.Method, count) is { IsStatic: true } rule)
            return Bind(rule);
        if (LogicModule.Current.FindType(hook.TypeName)?.GetMember(hook.Method) is { Length: > 0 })
            Log.Warning($"[Hook] {hook.TypeName}.{hook.Method} is never called: the game passes {count} arguments.");
        return null;
    }

    /// <summary>Returns a delegate for a rule, with an adapter if the types differ.</summary>
    internal static TDelegate Bind(MethodInfo rule)
    {
        if (Delegate.CreateDelegate(typeof(TDelegate), rule, throwOnBindFailure: false) is TDelegate direct)
            return direct;
        try { return Convert(rule); }
        catch (Exception fault) when (HookFault.Log(new HookRef(rule.DeclaringType!.FullName!, rule.Name), fault)) { throw; }
    }

    /// <summary>
    /// Generates an adapter for a rule whose parameters or result have other types than the caller declares, such as a narrower class, or a
    /// value that must be boxed.
    /// </summary>
    private static TDelegate Convert(MethodInfo method)
    {
        MethodInfo shape = typeof(TDelegate).GetMethod("Invoke")!;
        Type result = shape.ReturnType;
        Type[] arguments = [.. shape.GetParameters().Select(p => p.ParameterType)];
        var bridge = new DynamicMethod(method.Name, result, arguments, typeof(HookRef).Module, skipVisibility: true);
        ILGenerator code = bridge.GetILGenerator();
        for (int i = 0; i < arguments.Length; i++)
        {
            code.Emit(OpCodes.Ldarg, (short)i);
            EmitConversion(arguments[i], method.GetParameters()[i].ParameterType);
        }
        code.Emit(OpCodes.Call, method);
        if (result == typeof(void) && method.ReturnType != typeof(void))
            code.Emit(OpCodes.Pop);
        else if (result != typeof(void) && method.ReturnType == typeof(void))
            code.Emit(OpCodes.Ldloc, code.DeclareLocal(result));
        else
            EmitResultConversion(method.ReturnType);
        code.Emit(OpCodes.Ret);
        return bridge.CreateDelegate<TDelegate>();

        // Emits code that converts the rule's result to the type that the caller expects. A result that doesn't fit becomes null, or throws
        // if the caller expects a value type.
        void EmitResultConversion(Type given)
        {
            if (result.IsValueType)
            {
                EmitConversion(given, result);
                return;
            }
            if (given.IsValueType)
                code.Emit(OpCodes.Box, given);
            code.Emit(OpCodes.Isinst, result);
        }

        void EmitConversion(Type given, Type wanted)
        {
            if (given == wanted || !given.IsValueType && given.IsAssignableTo(wanted))
                return;
            if (!CanConvert(given, wanted))
                throw new ArgumentException($"Parameter type mismatch: {given} is given, {wanted} is wanted");
            code.Emit(given.IsValueType ? OpCodes.Box : OpCodes.Unbox_Any, given.IsValueType ? given : wanted);
        }
    }

    /// <summary>
    /// Whether a value declared as one type can be passed as another: by boxing, or by a cast that is checked at run time. Value types are
    /// never converted to other value types, such as int to float.
    /// </summary>
    private static bool CanConvert(Type given, Type wanted) =>
        given.IsValueType
            ? !wanted.IsValueType && given.IsAssignableTo(wanted)
            : wanted.IsAssignableTo(given) || given.IsInterface || wanted.IsInterface;
}
