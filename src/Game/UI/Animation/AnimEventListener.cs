using Lantern;

namespace Tolvane.UI;

/// <summary>Answers what an animation has come to, by name.</summary>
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
