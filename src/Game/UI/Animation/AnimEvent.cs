using Lantern;

namespace Tolvane.UI;

/// <summary>Passes on by name what an animation has come to.</summary>
public class AnimEvent : Component
{
    public readonly Signal<string> onEvent = new();

    public void TriggerEvent(string eventName) => onEvent.Invoke(eventName);
}
