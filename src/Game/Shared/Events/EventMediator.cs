namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// An event bus for publishers and subscribers that don't know each other. Handlers are called in the order of subscription.
/// </summary>
public abstract class EventMediator
{
    protected readonly Dictionary<Type, Delegate?> _subscribers = [];

    public void Subscribe<T>(Action<T> handler) where T : EventData =>
        _subscribers[typeof(T)] = Delegate.Combine(_subscribers.GetValueOrDefault(typeof(T)), handler);

    public void Unsubscribe<T>(Action<T> handler) where T : EventData
    {
        Delegate[] handlers = _subscribers.GetValueOrDefault(typeof(T))?.GetInvocationList() ?? [];
        int first = Array.IndexOf(handlers, handler);
        if (first >= 0)
            _subscribers[typeof(T)] = Delegate.Combine([.. handlers[..first], .. handlers[(first + 1)..]]);
    }

    public void Publish<T>(T gameEvent) where T : EventData => (_subscribers.GetValueOrDefault(typeof(T)) as Action<T>)?.Invoke(gameEvent);
}

/// <summary>The event bus between the panel and the rules of the pet tower, a minigame.</summary>
public sealed class TowerEventMediator : EventMediator
{
    public static TowerEventMediator Instantiate() => new();
}
