using Lantern;

namespace Tolvane.Merrowdale.Model;

/// <summary>
/// The subscribers of one event of a model or a view, called in the order of subscription. An exception in one of them is logged, and the
/// others are still called. Subscribing again has no effect.
/// </summary>
[NotStored, RuntimeOnly]
public struct GameEvent<T> where T : class
{
    private Action<T>[]? subscribers;

    public readonly bool IsEmpty => subscribers is not { Length: > 0 };

    /// <summary>Adds the subscriber unless it is already subscribed.</summary>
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

    /// <summary>Removes all subscribers that are methods of a <typeparamref name="TListener"/> object.</summary>
    public void Dismiss<TListener>() =>
        subscribers = subscribers == null ? null : [.. subscribers.Where(static s => s.Target is not TListener)];

    /// <summary>Subscribes or unsubscribes, so that a view can list its events in a single method that does both.</summary>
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
            // Skip a subscriber that an earlier one has just unsubscribed.
            if (subscribers != told && (subscribers == null || Array.IndexOf(subscribers, subscriber) < 0))
                continue;
            try { subscriber(data); }
            catch (Exception e) { Log.Fault(e, subscriber.Target as EngineObject, typeof(T).Name); }
        }
    }
}
