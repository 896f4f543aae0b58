using System.Runtime.CompilerServices;

namespace Tolvane;

/// <summary>
/// Calls rules in the logic module. The rules for a class are in the class with the same full name plus "Ext", and each member calls the
/// rule that has its own name:
/// <code>public int GetItemBoxCapacity(string id) => this.Hook().Ask(0, this, id);</code>
/// If the module lacks the rule, the call returns the given default, so rules without an effect can be left out.
/// </summary>
public static class Hook
{
    public static HookRef For<T>([CallerMemberName] string method = "") => new(HookTypeName<T>.Value, method);

    /// <summary>
    /// Returns the hook for a rule in the class with this name. For calls from static classes, which can't be type arguments, and for rules
    /// in a class that isn't named after the caller.
    /// </summary>
    public static HookRef Named(string typeName, [CallerMemberName] string method = "") => new(typeName, method);

    /// <summary>Returns the name of the class that has the rules for another class.</summary>
    public static string TypeNameOf(Type caller) =>
        (caller.IsGenericType ? caller.GetGenericTypeDefinition() : caller).FullName?.Split('`')[0] + "Ext";

    private static class HookTypeName<T>
    {
        internal static readonly string Value = TypeNameOf(typeof(T));
    }
}

public static class HookExtensions
{
    /// <summary>Returns the hook for the calling member. The rule is found by the caller's declared type, not its runtime type.</summary>
    public static HookRef Hook<T>(this T caller, [CallerMemberName] string method = "") where T : class => Tolvane.Hook.For<T>(method);
}
