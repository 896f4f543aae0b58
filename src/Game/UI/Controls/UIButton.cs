using Lantern;

namespace Tolvane.UI;

/// <summary>A button. It may still raise onPress while it is disabled, so that the game can say why nothing happens.</summary>
public class UIButton : Selectable, IClickable, IPointerClick, IChangingMeaning
{
    private const float PopSec = 0.3f;

    public Label? buttonText;
    public Graphic? buttonGraphic;

    /// <summary>Whether the button still raises onPress if Interactable is set to false directly, not through buttonState.</summary>
    public bool triggerOnNonInteractable;

    /// <summary>
    /// The button's scale while it is pressed. While the mouse pointer only hovers over it, the button grows by half as much as a press
    /// shrinks it, so that even a button as wide as its list stays inside the list.
    /// </summary>
    public float pressScale = 0.94f;

    public readonly Signal onClick = new(), onPress = new(), onRelease = new();

    [Configured] private ButtonState m_buttonState = ButtonState.Normal;

    private Tween giving;
    private bool isGiving;

    /// <summary>
    /// Version number of the button's action. <see cref="ChangeMeaning"/> increases it, so that the pointer notices when a click would do
    /// something else than before, such as pay another price.
    /// </summary>
    public int Meaning { get; private set; }

    public bool isPressed => IsPressed;

    public bool isDown { get; private set; }

    public bool isUp { get; private set; }

    public ButtonState buttonState
    {
        get => m_buttonState;
        set
        {
            m_buttonState = value;
            Interactable = value == ButtonState.Normal;
        }
    }

    /// <summary>Whether a rule shows the button as unavailable. A click then only explains why nothing happens.</summary>
    public bool IsGray
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (GetComponent<SelectableTransition>() is { } look)
                look.PlayStateTransition(instant: true);
            else
                GetComponent<Image>()?.Effect = value ? Effect.Grayscale : Effect.None;
        }
    }

    public Signal OnClickEvent() => onClick;

    public Signal OnPressEvent() => onPress;

    public Signal OnReleaseEvent() => onRelease;

    public bool IsDisabled() => m_buttonState != ButtonState.Normal || !IsActiveAndEnabled || !IsInteractable();

    public IClickableSelectionState GetSelectionState() => IsDisabled() ? IClickableSelectionState.Disabled : State switch
    {
        SelectionState.Highlighted => IClickableSelectionState.Highlighted,
        SelectionState.Pressed => IClickableSelectionState.Pressed,
        _ => IClickableSelectionState.Normal,
    };

    public void SetEnabled(bool isEnabled) => Enabled = isEnabled;

    /// <summary>
    /// Call this when the next click will do something else. The pointer then ignores presses for a moment, so that the player can see the
    /// change first.
    /// </summary>
    public void ChangeMeaning() => Meaning++;

    /// <summary>Hides the button, then lets it pop up, so that it has its full size again after <c>sec</c> seconds.</summary>
    public void PopUpAfter(float sec)
    {
        giving.Stop();
        Transform.ExtraScale = 0;
        giving = Tween.ScaleExtra(Transform, 1, PopSec, delay: sec - PopSec);
    }

    /// <summary>Clicks the button as the player would.</summary>
    public virtual void OnClick() => OnPointerClick(null!);

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (!IsActiveAndEnabled || !IsInteractable())
            return;
        IHearsClicks? holder = GetComponentInParent<IHearsClicks>();
        onClick.Invoke();
        holder?.OnClickInside(this);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!CanReceive())
            return;
        base.OnPointerDown(e);
        isDown = true;
        onPress.Invoke();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isPressed && !e.IsLost)
        {
            Release();
            return;
        }
        base.OnPointerUp(e);
        isUp = true;
    }

    public void Release()
    {
        EndPress();
        isUp = true;
        // Raise onRelease even if a parent object has blocked input since the press. Handlers of onPress may rely on onRelease to end what
        // they started.
        if (IsActiveAndEnabled && m_buttonState != ButtonState.Disabled && (Interactable || CanReceive()))
            onRelease.Invoke();
    }

    protected override void LateFrame()
    {
        isDown = isUp = false;
        if (Interactable && m_buttonState == ButtonState.Disabled)
        {
            m_buttonState = ButtonState.Normal;
            // Update the transition, which still shows the previous state.
            GetComponent<SelectableTransition>()?.PlayStateTransition(instant: true);
        }
        else if (!Interactable && m_buttonState == ButtonState.Normal)
        {
            m_buttonState = triggerOnNonInteractable ? ButtonState.DisabledAndInteractable : ButtonState.Disabled;
        }
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        (isDown, isUp) = (false, true);
        giving.Stop();
        Transform.ExtraScale = 1;
    }

    protected override void OnStateChanged(SelectionState state, bool instant)
    {
        GetComponent<SelectableTransition>()?.PlayStateTransition(instant);
        float size = state switch
        {
            SelectionState.Pressed => pressScale,
            SelectionState.Highlighted => 1 + (1 - pressScale) / 2,
            _ => 1,
        };
        giving.Stop();
        // A tap on a touchpad may end within one frame, before the button has shrunk. Start from the pressed size, so that it still springs
        // back.
        if (isGiving)
            Transform.ExtraScale = pressScale;
        isGiving = state == SelectionState.Pressed;
        if (instant || pressScale == 1)
            Transform.ExtraScale = size;
        else
            giving = Tween.ScaleExtra(Transform, size, state == SelectionState.Pressed ? 0.06f : 0.18f,
                state == SelectionState.Pressed ? Ease.OutQuad : Ease.OutBack);
    }

    protected bool CanReceive() =>
        IsActiveAndEnabled && m_buttonState != ButtonState.Disabled
            && (Interactable
                ? IsInteractable()
                : m_buttonState == ButtonState.DisabledAndInteractable || triggerOnNonInteractable && State == SelectionState.Highlighted);
}
