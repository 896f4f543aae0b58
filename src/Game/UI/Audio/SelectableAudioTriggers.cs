using Lantern;
using Tolvane.UI;

namespace Tolvane.Audio;

/// <summary>Plays the sounds of a button.</summary>
public class SelectableAudioTriggers : Component, IPointerEnter
{
    public SelectableTriggerEvent onClick = new() { playEvent = "click" }, onPress = new() { disabledPlayEvent = "deny" },
        onRelease = new();

    /// <summary>Sounds that are played when the mouse pointer moves over the button.</summary>
    public SelectableTriggerEvent onHover = new() { playEvent = "hover" };

    /// <summary>Sounds that are played when the player clicks a gray button, which then only shows what is missing.</summary>
    public TriggerEvent onRefused = new() { playEvent = "deny" };

    private IClickable? m_selectable;
    private UIButton? button;

    /// <summary>
    /// The button's state at the start of the press. It is stored, since the click may disable the button or turn it gray before the sound
    /// is chosen.
    /// </summary>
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

    public void OnPointerEnter(PointerEvent e)
    {
        if (!e.IsTouch)
            onHover.Trigger(IsControlEnabled);
    }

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
