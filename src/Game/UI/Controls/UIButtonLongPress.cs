/*
 * Turns presses of the UIButton on the same object into single or repeated onPressTick signals.
 * OnDown starts the wait; EachFrame turns it into a long press after startDuration and then ticks
 * repeatedly, while OnUp ticks once if the wait was still running. The time fields hold the state,
 * with -1 for "not running": a press is either waiting or long, never both.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>Repeats a button's action while the button is held. A short tap performs the action once.</summary>
public class UIButtonLongPress : Component, IClickable, ICostly
{
    /// <summary>
    /// With the defaults, a press at time 10 becomes long in the first frame after 11 and ticks at
    /// once; the next tick follows when more than 0.1 has passed.
    /// </summary>
    public float startDuration = 1, tickDuration = 0.1f;

    public readonly Signal onPress = new(), onLongPressStart = new(), onPressTick = new(), onLongPressEnd = new(), onRelease = new();

    private double pressStartTime_ = -1, longPressStartTime_ = -1, lastTickTime_ = -1;

    /// <summary>
    /// Whether the pointer has started the press. Such a press ends when the pointer is released; a press that code has started doesn't
    /// depend on the pointer.
    /// </summary>
    private bool isByPointer;

    private UIButton? button_;

    public UIButton? button => button_ ??= GetComponent<UIButton>();

    public bool IsPressStarted() => pressStartTime_ >= 0;

    public bool IsLongPressStarted() => longPressStartTime_ >= 0;

    public Signal OnClickEvent() => onPressTick;

    public Signal OnPressEvent() => onPress;

    public Signal OnReleaseEvent() => onRelease;

    public bool IsDisabled() => button?.IsDisabled() ?? true;

    public IClickableSelectionState GetSelectionState() => button?.GetSelectionState() ?? IClickableSelectionState.Disabled;

    public void SetEnabled(bool isEnabled) => Enabled = isEnabled;

    public void StartDetectLongPress() => (pressStartTime_, longPressStartTime_, lastTickTime_, isByPointer) = (Clock.Time, -1, -1, false);

    public void StopDetectLongPress() => (pressStartTime_, longPressStartTime_, lastTickTime_) = (-1, -1, -1);

    protected override void Activated()
    {
        button?.onPress.AddListener(OnDown);
        button?.onRelease.AddListener(OnUp);
    }

    protected override void Deactivated()
    {
        button?.onPress.RemoveListener(OnDown);
        button?.onRelease.RemoveListener(OnUp);
        Stop();
    }

    protected override void EachFrame()
    {
        if (!IsPressStarted() && !IsLongPressStarted())
            return;
        // Ends the press without a tick if the button can't be used or the pointer no longer holds
        // it.
        if (button?.IsInteractable() != true || isByPointer && !button.isPressed)
        {
            Stop();
        }
        else if (IsLongPressStarted())
        {
            if (Clock.Time - lastTickTime_ > tickDuration)
                Tick();
        }
        else if (Clock.Time - pressStartTime_ > startDuration)
        {
            (pressStartTime_, longPressStartTime_) = (-1, Clock.Time);
            onLongPressStart.Invoke();
            Tick();
        }
    }

    private void OnDown()
    {
        Stop();
        onPress.Invoke();
        StartDetectLongPress();
        // Must come after StartDetectLongPress, which resets the flag to false.
        isByPointer = true;
    }

    private void OnUp()
    {
        // Read before Stop clears it. Once a press has become long this is false, so its release
        // adds no extra tick.
        bool wasShort = IsPressStarted();
        Stop();
        if (wasShort)
            onPressTick.Invoke();
        onRelease.Invoke();
    }

    private void Tick()
    {
        lastTickTime_ = Clock.Time;
        onPressTick.Invoke();
    }

    private void Stop()
    {
        bool wasLong = IsLongPressStarted();
        // The times are cleared before the signal, so listeners see the press as ended and a
        // repeated Stop raises nothing.
        StopDetectLongPress();
        if (wasLong)
            onLongPressEnd.Invoke();
    }
}
