using Lantern;

namespace Tolvane.UI;

/// <summary>Raises a separate signal for each event of an animation, chosen by the event's name.</summary>
public class AnimEventListener : Component
{
    public class EventData
    {
        public string eventName = "Event";
        public readonly Signal onEvent = new();
    }

    public EventData[] eventData = [];

    public void OnEvent(string eventName)
    {
        foreach (EventData known in eventData)
            if (known.eventName == eventName)
                known.onEvent.Invoke();
    }
}
