namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// What an event tells. Payloads are lent for the call: whoever keeps one longer pins it with <see cref="IncUseCount"/> and lets
/// go with <see cref="DecUseCount"/>.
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

/// <summary>An event that all modes want to hear of. It is told on once, with the mark of the mode that it comes from.</summary>
public abstract class SharedEventData : EventData
{
    public CoreGameType src;
}

/// <summary>Names the pool's getter of a payload, where it isn't "Get" and the payload's own name.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class LentByAttribute(string getter) : Attribute
{
    public string Getter => getter;
}
