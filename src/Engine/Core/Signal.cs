namespace Lantern;

/// <summary>
/// An object that listens to signals only to pass them on to its own listeners. If it has none, it doesn't count as a listener for
/// <see cref="SignalBase.IsHeard"/>, which decides, for example, whether an object can be dragged.
/// </summary>
public interface IRelay
{
    bool IsHeard { get; }
}

/// <summary>
/// A list of listeners, some added by code, some written in a template. Calling it allocates nothing, a listener may remove itself or
/// others meanwhile, and an exception in one doesn't keep the others from being called.
/// </summary>
public abstract class SignalBase : IRelay
{
    /// <summary>
    /// The listeners that are written in the template. Each copy of the template gets its own, which call the components of the copy.
    /// </summary>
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

    /// <summary>
    /// Removes the template's listeners that are methods of matching components, and returns these components. Lazy: each listener is
    /// removed only when the caller's iteration reaches it.
    /// </summary>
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

    /// <summary>
    /// Adds the listener, or removes it if <paramref name="isListening"/> is false, so that one method can connect and disconnect all
    /// controls of a panel. No listener is ever added twice.
    /// </summary>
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

    /// <summary>Adds the listener, or removes it if <paramref name="isListening"/> is false. It is never added twice.</summary>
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
