using Lantern;

namespace Tolvane.UI;

/// <summary>A button. Disabled, it may still tell that it was pressed: to say why nothing happens.</summary>
public class UIButton : Selectable, IClickable, IPointerClick, IChangingMeaning
{
    private const float PopSec = 0.3f;

    public Label? buttonText;
    public Graphic? buttonGraphic;

    /// <summary>Switched off by other code, it still tells presses.</summary>
    public bool triggerOnNonInteractable;

    /// <summary>
    /// How far it gives way under the finger. Towards the mouse it leans half as far: what fills its list must not grow beyond the edge.
    /// </summary>
    public float pressScale = 0.94f;

    public readonly Signal onClick = new(), onPress = new(), onRelease = new();

    [Configured] private ButtonState m_buttonState = ButtonState.Normal;

    private Tween giving;
    private bool isGiving;

    /// <summary>Counts how often the button has come to do something else, such as to ask another price.</summary>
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

    /// <summary>Gray by a rule: it can be pressed all the same, and then says why nothing happens.</summary>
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

    /// <summary>From now on a press does something else: whoever is about to press has to see that first.</summary>
    public void ChangeMeaning() => Meaning++;

    /// <summary>It pops up when what stands around it has been seen, and is there after so many seconds.</summary>
    public void ComeLate(float sec)
    {
        giving.Stop();
        Transform.Swelling = 0;
        giving = Tween.Swell(Transform, 1, PopSec, delay: sec - PopSec);
    }

    /// <summary>Clicks it as the player would.</summary>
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
        // Also when what stands around it has begun to block it meanwhile: who heard the press waits for the end.
        if (IsActiveAndEnabled && m_buttonState != ButtonState.Disabled && (Interactable || CanReceive()))
            onRelease.Invoke();
    }

    protected override void LateFrame()
    {
        isDown = isUp = false;
        if (Interactable && m_buttonState == ButtonState.Disabled)
        {
            m_buttonState = ButtonState.Normal;
            // Its looks were chosen by the state before.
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
        Transform.Swelling = 1;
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
        // A touchpad's tap is over within one frame: the button springs back all the same.
        if (isGiving)
            Transform.Swelling = pressScale;
        isGiving = state == SelectionState.Pressed;
        if (instant || pressScale == 1)
            Transform.Swelling = size;
        else
            giving = Tween.Swell(Transform, size, state == SelectionState.Pressed ? 0.06f : 0.18f,
                state == SelectionState.Pressed ? Ease.OutQuad : Ease.OutBack);
    }

    protected bool CanReceive() =>
        IsActiveAndEnabled && m_buttonState != ButtonState.Disabled
            && (Interactable
                ? IsInteractable()
                : m_buttonState == ButtonState.DisabledAndInteractable || triggerOnNonInteractable && State == SelectionState.Highlighted);
}
