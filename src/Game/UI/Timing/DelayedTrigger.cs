using Lantern;

namespace Tolvane.UI;

/// <summary>Tells once that some time has passed since it was switched on.</summary>
public class DelayedTrigger : Component
{
    public float delayTime;

    /// <summary>Goes on while the game's time stands still.</summary>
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
