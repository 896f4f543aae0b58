using Lantern;

namespace Tolvane.UI;

/// <summary>A tab: the toggle that chooses it, and what it shows.</summary>
public class TabWidget
{
    public UIToggle? toggle;
    public UIWidget? widget;
}

/// <summary>Shows one of several contents, chosen by a row of toggles.</summary>
public class UITabWidget : UIWidget
{
    public UIToggleGroup? toggleGroup;
    public List<TabWidget> widgets = [];

    /// <summary>Called with the index of a tab, and whether it is shown or hidden.</summary>
    public Action<int, bool>? onTabChanged;

    public Action<int>? onTabClick;

    [Configured] private int m_startIndex = -1;

    /// <summary>Index of the tab that is shown first; -1 for none.</summary>
    public int startIndex { get => m_startIndex; set => m_startIndex = value; }

    public int CurTabIndex { get; private set; }

    public int GetTabCount() => widgets.Count;

    public UIToggle? GetTabToggle(int index) => Find(index, "GetTabToggle Invalid tab index: ")?.toggle;

    public UIWidget? GetTabWidget(int index) => Find(index, "GetTabWidget Invalid tab index: ")?.widget;

    public T? GetTabWidget<T>(int index) where T : class => GetTabWidget(index)?.GetComponent<T>();

    public void SetTabDisplay(int index, bool isDisplayed)
    {
        if (Find(index, "Invalid tab index: ") is not { } tab)
            return;
        if (m_startIndex >= 0)
            m_startIndex = index;
        tab.toggle?.Set(isDisplayed);
        CurTabIndex = index;
    }

    public int AddTab(UIToggle tabToggle, UIWidget tabWidget)
    {
        var tab = new TabWidget { toggle = tabToggle, widget = tabWidget };
        widgets.Add(tab);
        Join(tab);
        return widgets.Count - 1;
    }

    /// <summary>Enables a tab again. It only shows its content if no other tab has been chosen since.</summary>
    public void EnableTab(int index)
    {
        if (Find(index, "EnableTab(): Invalid index: ")?.toggle is not { } toggle)
            return;
        // A tab that was disabled while it was on would turn off the current one when it joins the group.
        if (index != CurTabIndex)
            toggle.Set(false);
        if (toggle.toggleGroup != toggleGroup)
            toggle.toggleGroup = toggleGroup;
        toggle.buttonState = ButtonState.Normal;
        widgets[index]?.widget?.GameObject.SetActive(toggle.isOn);
    }

    /// <summary>Disables a tab and hides its content. Returns false if there is no such tab.</summary>
    public bool DisableTab(int index)
    {
        if (Find(index, "DisableTab(): Invalid index: ")?.toggle is not { } toggle)
            return false;
        toggle.toggleGroup = null;
        toggle.buttonState = ButtonState.DisabledAndInteractable;
        widgets[index]?.widget?.GameObject.SetActive(false);
        return true;
    }

    public void RemoveTab(int index)
    {
        if (Find(index, "RemoveTab(): Invalid index: ")?.toggle is not { } toggle || !DisableTab(index))
            return;
        toggle.onValueReallyChanged -= OnTabToggled;
        widgets.RemoveAt(index);
        // The index of each tab after the removed one is now lower by one. The current tab may be among them.
        if (CurTabIndex > index)
            CurTabIndex--;
    }

    public override void OnUnload()
    {
        foreach (TabWidget? tab in widgets)
            if (tab?.widget is { } widget && widget.IsAlive())
                widget.Unload();
        base.OnUnload();
    }

    protected override void Created()
    {
        base.Created();
        toggleGroup ??= GetComponent<UIToggleGroup>() ?? GameObject.AddComponent<UIToggleGroup>();
        // All tabs may be off until one is chosen.
        toggleGroup.allowSwitchOff = true;
        CurTabIndex = m_startIndex;
        for (int i = 0; i < widgets.Count; i++)
        {
            Join(widgets[i]);
            widgets[i]?.widget?.SetDisplay(i == m_startIndex);
        }
    }

    protected override void FirstFrame()
    {
        base.FirstFrame();
        if (m_startIndex < 0 || m_startIndex >= widgets.Count)
            return;
        UIToggle? first = widgets[m_startIndex]?.toggle;
        first?.Set(true);
        OnTabToggled(first, true);
        m_startIndex = -1;
    }

    private void Join(TabWidget? tab)
    {
        if (tab?.toggle is not { } toggle)
            return;
        toggle.toggleGroup = toggleGroup;
        toggle.onValueReallyChanged -= OnTabToggled;
        toggle.onValueReallyChanged += OnTabToggled;
        toggle.onClick.AddListener(() => onTabClick?.Invoke(widgets.IndexOf(tab)));
    }

    private void OnTabToggled(UIToggle? tabToggle, bool toggled)
    {
        int index = tabToggle == null ? -1 : widgets.FindIndex(t => t?.toggle == tabToggle);
        if (index < 0)
            return;
        if (toggled)
        {
            CurTabIndex = index;
            toggleGroup!.allowSwitchOff = false;
        }
        widgets[index]?.widget?.SetDisplay(toggled);
        onTabChanged?.Invoke(index, toggled);
    }

    private TabWidget? Find(int index, string problem)
    {
        if (index >= 0 && index < widgets.Count)
            return widgets[index];
        Log.Warning($"[UITabWidget].{problem}{index}", this);
        return null;
    }
}
