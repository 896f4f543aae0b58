using Lantern;

namespace Tolvane.UI;

/// <summary>Raises an event once, a given time after it was activated.</summary>
public class DelayedTrigger : Component
{
    public float delayTime;

    /// <summary>Whether the time also runs while the game is paused.</summary>
    public bool useRealTime;

    public readonly Signal triggerEvent = new();

    private double startTime;
    private bool isTriggered;

    private double Now => useRealTime ? Clock.UnscaledTime : Clock.Time;

    protected override void Activated() => (startTime, isTriggered) = (Now, false);

    protected override void EachFrame()
    {
        if (isTriggered || Now - startTime < delayTime)
            return;
        isTriggered = true;
        triggerEvent.Invoke();
    }
}
