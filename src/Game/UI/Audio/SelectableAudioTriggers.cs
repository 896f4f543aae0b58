using Lantern;
using Tolvane.UI;

namespace Tolvane.Audio;

/// <summary>Lets a button be heard.</summary>
public class SelectableAudioTriggers : Component, IPointerEnter
{
    public SelectableTriggerEvent onClick = new() { playEvent = "click" }, onPress = new() { disabledPlayEvent = "deny" },
        onRelease = new();

    /// <summary>The mouse has come over it.</summary>
    public SelectableTriggerEvent onHover = new() { playEvent = "hover" };

    /// <summary>It is gray since something is missing, and only says what.</summary>
    public TriggerEvent onRefused = new() { playEvent = "deny" };

    private IClickable? m_selectable;
    private UIButton? button;

    /// <summary>As it was when the finger came: what the press does may turn the button off, or the next price gray.</summary>
    private bool wasEnabled = true, isRefused;

    protected override void Created()
    {
        m_selectable = GetComponent<IClickable>();
        button = GetComponent<UIButton>();
        m_selectable?.OnClickEvent()?.AddListener(OnClick);
        m_selectable?.OnPressEvent()?.AddListener(OnPress);
        m_selectable?.OnReleaseEvent()?.AddListener(OnRelease);
    }

    protected override void Destroyed()
    {
        m_selectable?.OnClickEvent()?.RemoveListener(OnClick);
        m_selectable?.OnPressEvent()?.RemoveListener(OnPress);
        m_selectable?.OnReleaseEvent()?.RemoveListener(OnRelease);
    }

    public void OnPointerEnter(PointerEvent e) => onHover.Trigger(IsControlEnabled);

    private bool IsControlEnabled => m_selectable?.IsDisabled() == false;

    private void OnClick()
    {
        if (isRefused)
            onRefused.Trigger();
        else
            onClick.Trigger(wasEnabled);
    }

    private void OnPress()
    {
        wasEnabled = IsControlEnabled;
        isRefused = wasEnabled && button is { IsGray: true };
        onPress.Trigger(wasEnabled);
    }

    private void OnRelease() => onRelease.Trigger(IsControlEnabled);
}
