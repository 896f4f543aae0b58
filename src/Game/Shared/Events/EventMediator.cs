namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// An event bus for publishers and subscribers that don't know each other. Handlers are called in the order of subscription.
/// </summary>
public abstract class EventMediator
{
    protected readonly Dictionary<Type, List<Delegate?>> _subscribers = [];

    public void Subscribe<T>(Action<T>? handler) where T : EventData
    {
        if (!_subscribers.TryGetValue(typeof(T), out List<Delegate?>? handlers))
            _subscribers[typeof(T)] = handlers = [];
        handlers.Add(handler);
    }

    public void Unsubscribe<T>(Action<T>? handler) where T : EventData => _subscribers.GetValueOrDefault(typeof(T))?.Remove(handler);

    /// <summary>Calls all handlers of this class. Those that a handler adds or removes count from the next event.</summary>
    public void Publish<T>(T gameEvent) where T : EventData
    {
        foreach (Delegate? handler in _subscribers.GetValueOrDefault(typeof(T))?.ToArray() ?? [])
            ((Action<T>?)handler)?.Invoke(gameEvent);
    }
}

/// <summary>The event bus between the panel and the rules of the pet tower, a minigame.</summary>
public sealed class TowerEventMediator : EventMediator
{
    public static TowerEventMediator Instantiate() => new();
}
