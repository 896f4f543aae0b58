using Lantern;

namespace Tolvane.UI;

/// <summary>Forwards the events of an animation by name.</summary>
public class AnimEvent : Component
{
    public readonly Signal<string> onEvent = new();

    public void TriggerEvent(string eventName) => onEvent.Invoke(eventName);
}
