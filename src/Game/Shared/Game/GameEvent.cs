using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// Subscribers of one event of a model or a view. They are told one after the other; one that fails is logged and does not keep the
/// raiser from finishing its change. Subscribe by remove and then add, so that doing it twice never doubles anything.
/// </summary>
[NotStored, RuntimeOnly]
public struct GameEvent<T> where T : class
{
    private Action<T>[]? subscribers;

    public readonly bool IsEmpty => subscribers is not { Length: > 0 };

    /// <summary>Adds the subscriber, or leaves it where it is.</summary>
    public void Subscribe(Action<T> subscriber)
    {
        if (subscribers == null)
            subscribers = [subscriber];
        else if (Array.IndexOf(subscribers, subscriber) < 0)
            subscribers = [.. subscribers, subscriber];
    }

    public void Unsubscribe(Action<T> subscriber)
    {
        if (subscribers != null && Array.IndexOf(subscribers, subscriber) is >= 0 and var at)
            subscribers = [.. subscribers[..at], .. subscribers[(at + 1)..]];
    }

    /// <summary>Sends away whatever objects of that class listen.</summary>
    public void Dismiss<TListener>() =>
        subscribers = subscribers == null ? null : [.. subscribers.Where(static s => s.Target is not TListener)];

    /// <summary>Subscribes or unsubscribes: views write what they listen to once, for both.</summary>
    public void Set(Action<T> subscriber, bool isListening)
    {
        if (isListening)
            Subscribe(subscriber);
        else
            Unsubscribe(subscriber);
    }

    public void Clear() => subscribers = null;

    public readonly void Invoke(T data)
    {
        if (subscribers is not { } told)
            return;
        foreach (Action<T> subscriber in told)
        {
            // Who was told before may have sent this one away, as a place does with its button.
            if (subscribers != told && (subscribers == null || Array.IndexOf(subscribers, subscriber) < 0))
                continue;
            try { subscriber(data); }
            catch (Exception e) { Log.Fault(e, subscriber.Target as EngineObject, typeof(T).Name); }
        }
    }
}
