/*
 * Lets game code call a static rule in the logic module by name, with typed arguments. Call and
 * Ask build a delegate type from the declared types of their arguments, and HookCache returns the
 * bound delegate for it, or null if there is no rule or no module. Null makes Call do nothing and
 * Ask return its default. The struct holds just two names, and the delegates live in HookCache,
 * which drops them when LogicModule.Version changes, so a HookRef stays usable after another
 * module is loaded.
 */
using System.Runtime.CompilerServices;

namespace Tolvane;

/// <summary>Refers to a rule by the names of its class and method, and calls it. The delegates for the calls are cached.</summary>
public readonly struct HookRef
{
    /// <summary>
    /// HookKey compares these by reference, so pass constants or strings computed once. A name
    /// built anew for each call would miss the cache and add an entry every time.
    /// </summary>
    internal readonly string TypeName, Method;

    internal HookRef(string typeName, string method) => (TypeName, Method) = (typeName, method);

    /// <summary>Whether the module has the rule, with this number of arguments.</summary>
    public bool Exists(int argumentCount) => LogicModule.Current?.FindMethod(TypeName, Method, argumentCount) != null;

    /// <summary>Looks up and compiles the rule, so that the first call takes no longer than later ones.</summary>
    internal void WarmUp<TDelegate>() where TDelegate : Delegate
    {
        // TDelegate must be exactly the type that the later call uses, because each delegate type
        // has its own cache. For Ask(0, a) with a string it is Func<string, int>. A missing rule
        // is cached as null, which also saves the later lookup.
        if (HookCache<TDelegate>.Find(this) is { } hook)
            RuntimeHelpers.PrepareDelegate(hook);
    }

    // Calls a rule that returns nothing; does nothing if the module lacks it. An exception in the rule is logged and goes on to the caller.

    public void Call()
    {
        // Find stays outside the try because HookCache.Bind already logs a rule whose types can't
        // be converted. Inside, that error would be logged twice.
        if (HookCache<Action>.Find(this) is not { } hook)
            return;
        // The filter logs and returns false, so the catch body never runs. If a rule calls the
        // game and that calls another rule, an exception is logged once for each hook it passes
        // through.
        try { hook(); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A>(A a)
    {
        // A is the declared type of the argument, not its runtime type. If the rule wants a
        // narrower class, the adapter casts at call time, and an object that doesn't fit throws
        // inside the try below.
        if (HookCache<Action<A>>.Find(this) is not { } hook)
            return;
        try { hook(a); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B>(A a, B b)
    {
        // Binding needs a rule with exactly two parameters. The calling object counts if it is
        // passed as an argument, and optional parameters of the rule are not filled in.
        if (HookCache<Action<A, B>>.Find(this) is not { } hook)
            return;
        try { hook(a, b); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C>(A a, B b, C c)
    {
        // A rule that returns a value can be called this way too: the adapter drops the result.
        if (HookCache<Action<A, B, C>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D>(A a, B b, C c, D d)
    {
        if (HookCache<Action<A, B, C, D>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E>(A a, B b, C c, D d, E e)
    {
        if (HookCache<Action<A, B, C, D, E>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F>(A a, B b, C c, D d, E e, F f)
    {
        if (HookCache<Action<A, B, C, D, E, F>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F, G>(A a, B b, C c, D d, E e, F f, G g)
    {
        if (HookCache<Action<A, B, C, D, E, F, G>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f, g); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F, G, H>(A a, B b, C c, D d, E e, F f, G g, H h)
    {
        if (HookCache<Action<A, B, C, D, E, F, G, H>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f, g, h); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F, G, H, I>(A a, B b, C c, D d, E e, F f, G g, H h, I i)
    {
        if (HookCache<Action<A, B, C, D, E, F, G, H, I>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f, g, h, i); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F, G, H, I, J>(A a, B b, C c, D d, E e, F f, G g, H h, I i, J j)
    {
        if (HookCache<Action<A, B, C, D, E, F, G, H, I, J>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f, g, h, i, j); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public void Call<A, B, C, D, E, F, G, H, I, J, K>(A a, B b, C c, D d, E e, F f, G g, H h, I i, J j, K k)
    {
        if (HookCache<Action<A, B, C, D, E, F, G, H, I, J, K>>.Find(this) is not { } hook)
            return;
        try { hook(a, b, c, d, e, f, g, h, i, j, k); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    // Calls a rule and returns its result, or the first argument if the module lacks the rule.

    public R Ask<R>(R missing)
    {
        // Only an absent rule gives the default. If the rule exists but returns void, the adapter
        // returns default(R), so Ask(5) gives 0, not 5.
        if (HookCache<Func<R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A>(R missing, A a)
    {
        // R comes from the default, so its type matters: with 0f, a rule that returns int can't be
        // bound and Find throws.
        if (HookCache<Func<A, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B>(R missing, A a, B b)
    {
        if (HookCache<Func<A, B, R>>.Find(this) is not { } hook)
            return missing;
        // If the rule is declared to return object and R is string, a result of another type
        // arrives as null, not as the default.
        try { return hook(a, b); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C>(R missing, A a, B b, C c)
    {
        if (HookCache<Func<A, B, C, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C, D>(R missing, A a, B b, C c, D d)
    {
        if (HookCache<Func<A, B, C, D, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c, d); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C, D, E>(R missing, A a, B b, C c, D d, E e)
    {
        if (HookCache<Func<A, B, C, D, E, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c, d, e); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C, D, E, F>(R missing, A a, B b, C c, D d, E e, F f)
    {
        if (HookCache<Func<A, B, C, D, E, F, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c, d, e, f); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C, D, E, F, G>(R missing, A a, B b, C c, D d, E e, F f, G g)
    {
        if (HookCache<Func<A, B, C, D, E, F, G, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c, d, e, f, g); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }

    public R Ask<R, A, B, C, D, E, F, G, H>(R missing, A a, B b, C c, D d, E e, F f, G g, H h)
    {
        // The default is not passed to the rule: this method takes nine arguments, but the rule
        // must have eight parameters.
        if (HookCache<Func<A, B, C, D, E, F, G, H, R>>.Find(this) is not { } hook)
            return missing;
        try { return hook(a, b, c, d, e, f, g, h); }
        catch (Exception fault) when (HookFault.Log(this, fault)) { throw; }
    }
}
