using Lantern;

namespace Tolvane.UI;

/// <summary>
/// Marks an object that can be touched in selective mode, and runs an action at the first click. On a control it subscribes to the
/// control's clicks; an object without a graphic gets an invisible one, so that it can be clicked.
/// </summary>
public class SelectiveInputTarget : Component, IPointerClick, IBeginDrag, IEndDrag
{
    public readonly Signal onClick = new();

    private readonly List<Signal> m_onClicks = [];
    private long clickedAt = -1;
    private Action? onClickAction;
    private Action<PointerEvent>? onBeginDrag, onEndDrag;

    public void SetOnClick(Action? action) => onClickAction = action;

    public void SetOnBeginDragCallback(Action<PointerEvent>? callback) => onBeginDrag = callback;

    public void SetOnEndDragCallback(Action<PointerEvent>? callback) => onEndDrag = callback;

    public void OnPointerClick(PointerEvent e)
    {
        // Don't call OnClick twice for one click: if m_onClicks contains a control's click event, that event calls it. OnClick can empty
        // the list, so also check that it hasn't run in this frame.
        if (m_onClicks.Count == 0 && clickedAt != Clock.FrameCount)
            OnClick();
    }

    public virtual void OnClick()
    {
        clickedAt = Clock.FrameCount;
        onClick.Invoke();
        if (onClickAction is not { } action)
            return;
        onClickAction = null;
        Detach();
        action();
    }

    public void OnBeginDrag(PointerEvent e) => onBeginDrag?.Invoke(e);

    public void OnEndDrag(PointerEvent e) => onEndDrag?.Invoke(e);

    protected override void Created()
    {
        if (Transform is RectTransform && GetComponent<Graphic>() == null)
            GameObject.AddComponent<Fill>().Color = Color.Clear;
        for (int i = 0; i < GameObject.Components.Count; i++)
        {
            if (GameObject.Components[i] is not IClickable control)
                continue;
            control.OnClickEvent().AddListener(OnClick);
            m_onClicks.Add(control.OnClickEvent());
        }
    }

    protected override void Destroyed() => Detach();

    private void Detach()
    {
        foreach (Signal click in m_onClicks)
            click.RemoveListener(OnClick);
        m_onClicks.Clear();
    }
}
