using Lantern;

namespace Tolvane.UI;

/// <summary>Raises the same signal for every event of an animation, and passes the event's name.</summary>
public class AnimEvent : Component
{
    public readonly Signal<string> onEvent = new();

    public void TriggerEvent(string eventName) => onEvent.Invoke(eventName);
}
