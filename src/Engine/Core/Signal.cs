namespace Lantern;

/// <summary>Hears only to hand on. While nobody hears it in turn, it is as good as not there.</summary>
public interface IRelay
{
    bool IsHeard { get; }
}

/// <summary>
/// A list of listeners, some added by code, some written in a template. Calling it allocates nothing, a listener may remove
/// itself or others meanwhile, and one that fails does not keep the rest from being told.
/// </summary>
public abstract class SignalBase : IRelay
{
    /// <summary>Listeners named in the template; the loader binds them, copies get their own.</summary>
    internal TemplateListener[] Stored = [];

    internal Component? Owner;

    private Delegate[] listeners = [];

    public int ListenerCount => listeners.Length + Stored.Length;

    public bool IsHeard => Stored.Length > 0
        || Array.Exists(listeners, static listener => listener.Target is not IRelay { IsHeard: false });

    protected Delegate[] Listeners => listeners;

    internal void Add(Delegate listener) => listeners = [.. listeners, listener];

    protected void Remove(Delegate listener)
    {
        int at = Array.IndexOf(listeners, listener);
        if (at >= 0)
            listeners = [.. listeners[..at], .. listeners[(at + 1)..]];
    }

    internal void RemoveAll(Predicate<Delegate> isMeant) => listeners = Array.FindAll(listeners, listener => !isMeant(listener));

    public void RemoveAllListeners() => listeners = [];

    /// <summary>Switches off what the template lets it call on such components: one with each step, which answers whose it was.</summary>
    public IEnumerable<Component> Silence(Predicate<Component> isMeant)
    {
        foreach (TemplateListener listener in Stored)
        {
            if (!isMeant(listener.Target))
                continue;
            Stored = [.. Stored.Where(other => other != listener)];
            yield return listener.Target;
        }
    }

    protected void CallStored(object? argument)
    {
        foreach (TemplateListener listener in Stored)
        {
            try { listener.Call(argument); }
            catch (Exception e) { Log.Fault(e, Owner, "Signal"); }
        }
    }
}

/// <summary>A signal without a value.</summary>
public sealed class Signal : SignalBase
{
    public void AddListener(Action listener) => Add(listener);

    public void RemoveListener(Action listener) => Remove(listener);

    /// <summary>Listens or no longer: one method can then do both for all controls of a panel. Never twice.</summary>
    public void Set(Action listener, bool isListening)
    {
        Remove(listener);
        if (isListening)
            Add(listener);
    }

    public void Invoke()
    {
        if (Stored.Length > 0)
            CallStored(null);
        foreach (Delegate listener in Listeners)
        {
            try { ((Action)listener)(); }
            catch (Exception e) { Log.Fault(e, Owner ?? listener.Target as EngineObject, "Signal"); }
        }
    }
}

/// <summary>A signal that hands a value to its listeners.</summary>
public sealed class Signal<T> : SignalBase
{
    public void AddListener(Action<T> listener) => Add(listener);

    public void RemoveListener(Action<T> listener) => Remove(listener);

    /// <summary>Listens or no longer, never twice.</summary>
    public void Set(Action<T> listener, bool isListening)
    {
        Remove(listener);
        if (isListening)
            Add(listener);
    }

    public void Invoke(T value)
    {
        if (Stored.Length > 0)
            CallStored(value);
        foreach (Delegate listener in Listeners)
        {
            try { ((Action<T>)listener)(value); }
            catch (Exception e) { Log.Fault(e, Owner ?? listener.Target as EngineObject, "Signal"); }
        }
    }
}
