using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>An object in the world that can be tapped and dragged. While it isn't interactable, the pointer goes through it.</summary>
public class SelectableObject : Component, IClickable, IPointerClick, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    [Configured] private bool m_isInteractable = true;

    public readonly Signal onClick = new(), onPress = new(), onRelease = new();
    public readonly Signal<PointerEvent> onBeginDrag = new(), onDrag = new(), onEndDrag = new();

    private Collider? m_coll;
    private bool m_isDragging;

    /// <summary>
    /// Function that returns whether a drag moves this object, such as a piece of furniture. If not, the drag goes to the world behind the
    /// object. If the function is null, the object takes all drags, provided that its drag events have subscribers.
    /// </summary>
    public Func<bool>? IsCarrying { get; set; }

    public bool IsInteractable { get => m_isInteractable; set => SetIsInteractable(value); }

    public void SetIsInteractable(bool isInteractable)
    {
        m_isInteractable = isInteractable;
        GetCollider()?.Enabled = isInteractable;
    }

    public Collider? GetCollider() => m_coll ??= GetComponent<Collider>();

    public Rect GetBounds() => GetCollider()?.Bounds ?? default;

    public Vector2 GetSize() =>
        GetCollider() switch { BoxCollider box => box.size, CapsuleCollider capsule => capsule.size, _ => GetBounds().Size };

    /// <summary>Returns the offset from the object's position to the center of its collider.</summary>
    public Vector2 GetColliderShift() => GetBounds().Center - new Vector2(Transform.Position.X, Transform.Position.Y);

    public Signal OnClickEvent() => onClick;

    public Signal OnPressEvent() => onPress;

    public Signal OnReleaseEvent() => onRelease;

    public bool IsDisabled() => !Enabled;

    public IClickableSelectionState GetSelectionState() => IClickableSelectionState.Normal;

    public void SetEnabled(bool isEnabled) => Enabled = isEnabled;

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (m_isInteractable && !m_isDragging)
            onClick.Invoke();
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (m_isInteractable)
            onPress.Invoke();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (m_isInteractable && !e.IsLost)
            onRelease.Invoke();
    }

    public bool Follows(Vector2 way) => IsCarrying?.Invoke() ?? (onBeginDrag.IsHeard || onDrag.IsHeard || onEndDrag.IsHeard);

    public virtual void OnBeginDrag(PointerEvent e)
    {
        m_isDragging = true;
        onBeginDrag.Invoke(e);
    }

    public virtual void OnDrag(PointerEvent e) => onDrag.Invoke(e);

    public virtual void OnEndDrag(PointerEvent e)
    {
        m_isDragging = false;
        onEndDrag.Invoke(e);
    }

    protected override void FirstFrame() => SetIsInteractable(m_isInteractable);
}
