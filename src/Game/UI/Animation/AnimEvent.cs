using Lantern;

namespace Tolvane.UI;

/// <summary>Raises one signal for all events of an animation, with the event's name.</summary>
public class AnimEvent : Component
{
    public readonly Signal<string> onEvent = new();

    public void TriggerEvent(string eventName) => onEvent.Invoke(eventName);
}
