using Lantern;

namespace Tolvane.UI;

/// <summary>Raises its event once, some time after each activation.</summary>
public class DelayedTrigger : Component
{
    public float delayTime;
    public bool useRealTime;
    public readonly Signal triggerEvent = new();

    private bool m_isTriggered;
    private double m_startTime;

    private double Now => useRealTime ? Clock.RealTime : Clock.Time;

    protected override void Activated() => (m_isTriggered, m_startTime) = (false, Now);

    protected override void EachFrame()
    {
        if (m_isTriggered || Now - m_startTime < delayTime)
            return;
        m_isTriggered = true;
        triggerEvent.Invoke();
    }
}

/// <summary>Lets a template react to its object's own coming and going.</summary>
public class GameObjectTrigger : Component
{
    public readonly Signal onStart = new(), onEnable = new(), onDisable = new();

    protected override void Activated() => onEnable.Invoke();

    protected override void FirstFrame() => onStart.Invoke();

    protected override void Deactivated() => onDisable.Invoke();
}
