namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// The payload of an event. Payloads are pooled and valid only during the call: a subscriber that keeps one longer pins it with
/// <see cref="IncUseCount"/> and releases it with <see cref="DecUseCount"/>.
/// </summary>
public abstract class EventData
{
    public int useCount { get; private set; }

    public double lastUseUpdateSec { get; private set; } = EventDataPool.PlayedSec;

    public void IncUseCount()
    {
        useCount++;
        lastUseUpdateSec = EventDataPool.PlayedSec;
    }

    public void DecUseCount()
    {
        useCount = Math.Max(useCount - 1, 0);
        lastUseUpdateSec = EventDataPool.PlayedSec;
    }

    internal void ResetUseCount() => (useCount, lastUseUpdateSec) = (0, 0);
}

/// <summary>
/// An event that is forwarded from the mode that raised it to all others. Forwarding sets <see cref="src"/> to that mode.
/// </summary>
public abstract class SharedEventData : EventData
{
    public CoreGameType src;
}

/// <summary>
/// Specifies the name of the <see cref="EventDataPool"/> method that provides payloads of this class. Only needed if it isn't "Get"
/// followed by the name of the class.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class LentByAttribute(string getter) : Attribute
{
    public string Getter => getter;
}
