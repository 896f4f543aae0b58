/*
 * Polls Clock.Time each frame and runs one stored callback when it is due; a null triggerAction_
 * means that nothing is pending.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Calls an action after a delay, unless it is unloaded or deactivated before.</summary>
public class DelayedAction : Component, IUnloadable
{
    public float delay;

    /// <summary>
    /// Time at which the action is due: at Clock.Time 10, a delay of 2 gives 12.
    /// </summary>
    private double startTime_;
    private Action? triggerAction_;

    public void Initialize(float seconds, Action? triggerAction)
    {
        (delay, triggerAction_) = (seconds, null);
        if (seconds <= 0)
        {
            triggerAction?.Invoke();
            return;
        }
        (triggerAction_, startTime_) = (triggerAction, Clock.Time + seconds);
    }

    public void Unload() => triggerAction_ = null;

    protected override void EachFrame()
    {
        if (triggerAction_ is not { } action || Clock.Time < startTime_)
            return;
        // Cleared first, so that the action may call Initialize again without losing the new
        // action.
        triggerAction_ = null;
        action();
    }

    protected override void Deactivated() => triggerAction_ = null;
}
