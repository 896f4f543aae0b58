using Lantern;

namespace Tolvane.UI;

/// <summary>Passes on by name what an animation has come to.</summary>
public class AnimEvent : Component
{
    public readonly Signal<string> onEvent = new();

    public void TriggerEvent(string eventName) => onEvent.Invoke(eventName);
}

/// <summary>Does what belongs to each name.</summary>
public class AnimEventListener : Component
{
    public class EventData
    {
        public string eventName = "Event";
        public Signal onEvent = new();
    }

    public EventData[] eventData = [];

    public void OnEvent(string eventName)
    {
        foreach (EventData data in eventData)
            if (data.eventName == eventName)
                data.onEvent.Invoke();
    }
}
