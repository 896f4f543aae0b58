namespace Lantern;

public enum SelectionState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>The base of all controls that can be pressed. Tells subclasses which state to show, such as highlighted or pressed.</summary>
public abstract class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    [Configured] private bool interactable = true;

    private bool isOver;

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value)
                return;
            interactable = value;
            RefreshState(instant: false);
        }
    }

    public SelectionState State { get; private set; }

    /// <summary>Whether a press that began on this control still lasts.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>Whether the control and all canvas groups above it are interactable.</summary>
    public virtual bool IsInteractable() => interactable && (GameObject.GetComponentInParent<CanvasGroup>()?.InteractableInTree ?? true);

    public virtual void OnPointerEnter(PointerEvent e)
    {
        isOver = true;
        RefreshState(instant: false);
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        isOver = false;
        RefreshState(instant: false);
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        IsPressed = true;
        RefreshState(instant: false);
    }

    public virtual void OnPointerUp(PointerEvent e) => EndPress();

    protected internal override void Activated() => RefreshState(instant: true);

    protected internal override void Deactivated() => isOver = IsPressed = false;

    protected void EndPress()
    {
        IsPressed = false;
        RefreshState(instant: false);
    }

    protected void RefreshState(bool instant)
    {
        SelectionState next = !IsInteractable() ? SelectionState.Disabled
            : IsPressed && isOver ? SelectionState.Pressed
            : isOver ? SelectionState.Highlighted
            : SelectionState.Normal;
        if (next == State && !instant)
            return;
        State = next;
        OnStateChanged(next, instant);
    }

    /// <summary>
    /// Overridden by subclasses to show the state. <paramref name="instant"/> is set if the control has just appeared and needs no
    /// transition.
    /// </summary>
    protected virtual void OnStateChanged(SelectionState state, bool instant) { }
}
