using Lantern;

namespace Tolvane.UI;

/// <summary>A button that stays on or off.</summary>
public class UIToggle : UIButton
{
    private const float FadeTime = 0.1f;

    public Graphic? graphic, offGraphic;

    /// <summary>The toggle's text, if its style depends on the value.</summary>
    public Label? text;
    public TextStyle? onStyle, offStyle;

    /// <summary>
    /// onValueEdited is raised before a value is set. onValueChanged is raised afterwards, by default even if the toggle already had the
    /// value.
    /// </summary>
    public readonly Signal<bool> onValueChanged = new(), onValueEdited = new();

    public readonly Signal onToggleOn = new(), onToggleOff = new();

    /// <summary>Raised when the pointer enters and leaves, while the toggle takes input.</summary>
    public readonly Signal onEnter = new(), onExit = new();

    public Action<UIToggle, bool>? onValueReallyChanged;

    /// <summary>
    /// Despite its name, only called when a value is set that the toggle already has. <see cref="onValueReallyChanged"/> reports changes.
    /// </summary>
    public Action<UIToggle, bool>? onToggleValueChanged;

    [Configured] private bool m_isOn;
    [Configured] private UIToggleGroup? m_ToggleGroup;

    public bool isOn { get => m_isOn; set => Set(value); }

    public UIToggleGroup? toggleGroup
    {
        get => m_ToggleGroup;
        set
        {
            SetToggleGroup(value, setMemberValue: true);
            PlayEffect(instant: true);
        }
    }

    public void Toggle() => Set(!m_isOn);

    public void Set(bool value, bool sendCallback = true)
    {
        onValueEdited.Invoke(value);
        bool isChange = value != m_isOn;
        if (!isChange && !sendCallback)
            return;
        m_isOn = value;
        onValueChanged.Invoke(value);
        if (isChange)
            TellChange();
        else
            onToggleValueChanged?.Invoke(this, value);
    }

    public void SetToggleGroup(UIToggleGroup? newGroup, bool setMemberValue)
    {
        UIToggleGroup? before = m_ToggleGroup;
        before?.UnregisterToggle(this);
        if (setMemberValue)
            m_ToggleGroup = newGroup;
        m_ToggleGroup?.RegisterToggle(this);
        if (newGroup != null && newGroup != before && IsActiveAndEnabled)
            newGroup.NotifyToggleChanged(this);
    }

    /// <summary>Raises the click event when other code clicks the toggle. Unlike a click by the player, doesn't change the value.</summary>
    public override void OnClick()
    {
        if (Interactable || triggerOnNonInteractable)
            onClick.Invoke();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!CanReceive() || buttonState == ButtonState.DisabledAndInteractable && !triggerOnNonInteractable)
            return;
        Toggle();
        onClick.Invoke();
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        if (CanReceive())
            onEnter.Invoke();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        if (CanReceive())
            onExit.Invoke();
    }

    protected override void Created() => SetToggleGroup(m_ToggleGroup, setMemberValue: false);

    protected override void Activated()
    {
        base.Activated();
        PlayEffect(instant: true);
    }

    /// <summary>Reports the initial value to all subscribers.</summary>
    protected override void FirstFrame()
    {
        Set(m_isOn);
        TellChange();
    }

    protected override void Destroyed() => m_ToggleGroup?.OnToggleDestroy(this);

    private void TellChange()
    {
        PlayEffect(instant: false);
        (m_isOn ? onToggleOn : onToggleOff).Invoke();
        onValueReallyChanged?.Invoke(this, m_isOn);
    }

    private void PlayEffect(bool instant)
    {
        graphic?.FadeAlpha(m_isOn ? 1 : 0, instant ? 0 : FadeTime);
        offGraphic?.FadeAlpha(m_isOn ? 0 : 1, instant ? 0 : FadeTime);
        text?.Style = m_isOn ? onStyle : offStyle;
    }
}
