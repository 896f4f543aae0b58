/*
 * Checks the selection rules of UIToggleGroup and UITabWidget by clicking toggles directly,
 * without the input system. Row and Tabs build the objects from templates; the tests note the
 * events in heard and compare them with the final state.
 */
using Lantern;
using Tolvane.UI;

namespace Merrowdale.Tests.UI;

public class ToggleTests : IDisposable
{
    private readonly List<string> heard = [];

    public ToggleTests() => ComponentTypes.Add(typeof(UIToggle).Assembly);

    public void Dispose() => Scenes.Clear();

    /// <summary>
    /// A plus means switched on, a minus switched off. With the default limit of one, clicking A
    /// and B turns A off before B comes on. With a limit of 2, the click on C removes A, the
    /// oldest. If the first must not give way, B is refused and reported as off twice. A second
    /// click on A keeps it on, with two more events, unless allowSwitchOff is set.
    /// </summary>
    [Theory]
    [InlineData("", "A B", "B", "A+ A- B+")]
    [InlineData("turnOffFirstWhenMax=false", "A B", "A", "A+ B- B-")]
    [InlineData("maxTogglesOn=2", "A B C", "B C", "A+ B+ A- C+")]
    [InlineData("", "A A", "A", "A+ A+ A+")]
    [InlineData("allowSwitchOff", "A A", "", "A+ A-")]
    public void A_toggle_group_keeps_its_limit_of_selected_toggles(string settings, string clicks, string on, string told)
    {
        GameObject row = Row(settings);
        UIToggleGroup group = row.GetComponent<UIToggleGroup>()!;
        group.onToggleValueChanged += (toggle, isOn) => heard.Add(toggle.Name + (isOn ? "+" : "-"));
        foreach (string name in clicks.Split(' '))
            row.Find(name)!.GetComponent<UIToggle>()!.OnPointerClick(new PointerEvent());
        Assert.Equal(on, string.Join(' ', group.GetAllOnToggles().Select(t => t.Name)));
        // The group's own list and the state of the toggles are separate, so both are compared.
        Assert.Equal(on, string.Join(' ', group.GetAllToggles().Where(t => t.isOn).Select(t => t.Name)));
        Assert.Equal(told, string.Join(' ', heard));
    }

    [Fact]
    public void A_tab_widget_shows_only_the_selected_tab_and_raises_an_event_for_each_change()
    {
        UITabWidget tabs = Tabs();
        Assert.True(tabs.GetTabWidget(0)!.IsDisplayed);

        // Subscribed after the start tab was shown, so that change is not heard.
        tabs.onTabChanged += (index, isShown) => heard.Add($"{index}{(isShown ? "+" : "-")}");
        tabs.onTabClick += index => heard.Add($"click {index}");
        tabs.GetTabToggle(2)!.OnPointerClick(new PointerEvent());
        Assert.Equal(["0-", "2+", "click 2"], heard);
        Assert.Equal([false, false, true], tabs.widgets.Select(t => t.widget!.IsDisplayed));

        // The tabs after a removed one move up, and the selected tab stays selected.
        tabs.RemoveTab(1);
        Assert.Equal(1, tabs.CurTabIndex);
        heard.Clear();
        tabs.GetTabToggle(0)!.OnPointerClick(new PointerEvent());
        // The old third tab now has index 1, and events use the new numbers.
        Assert.Equal(["1-", "0+", "click 0"], heard);
        Assert.Null(tabs.GetTabWidget(5));
    }

    /// <summary>
    /// The cases are: the start tab disabled and then left, the chosen tab itself disabled, the
    /// start tab as the chosen one, and a tab that was not shown before.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    public void A_tab_that_is_enabled_again_stays_behind_the_current_one(int disabled, int chosen)
    {
        // A chosen tab must be shown before it is disabled; in the other cases the choice comes
        // afterwards, so a disabled tab isn't selected.
        UITabWidget tabs = Tabs();
        if (disabled == chosen)
            tabs.SetTabDisplay(chosen, isDisplayed: true);
        tabs.DisableTab(disabled);
        if (disabled != chosen)
            tabs.SetTabDisplay(chosen, isDisplayed: true);

        tabs.EnableTab(disabled);
        Assert.Equal(chosen, tabs.CurTabIndex);
        // Toggle and page must agree for each tab, so a page that reappears beside the current one
        // fails here.
        for (int i = 0; i < tabs.GetTabCount(); i++)
            Assert.Equal((i == chosen, i == chosen), (tabs.GetTabToggle(i)!.isOn, tabs.GetTabWidget(i)!.GameObject.ActiveSelf));
    }

    private static UITabWidget Tabs()
    {
        GameObject panel = GameObject.Instantiate(Templates.Parse("""
            Panel rect
              + UITabWidget m_startIndex=0 widgets=[{toggle=@A widget=@PageA}, {toggle=@B widget=@PageB}, {toggle=@C widget=@PageC}]
              A
                + UIToggle
              B
                + UIToggle
              C
                + UIToggle
              PageA
                + UIWidget displayOnEnable=false
              PageB
                + UIWidget displayOnEnable=false
              PageC
                + UIWidget displayOnEnable=false
            """));
        // Lets the widget start and show the tab of m_startIndex before a test looks at it.
        FrameLoop.Run(0.02f);
        return panel.GetComponent<UITabWidget>()!;
    }

    private static GameObject Row(string settings) => GameObject.Instantiate(Templates.Parse($"""
        Row rect
          + UIToggleGroup {settings}
          A
            + UIToggle m_ToggleGroup=@Row
          B
            + UIToggle m_ToggleGroup=@Row
          C
            + UIToggle m_ToggleGroup=@Row
        """.Replace("@Row", "^UIToggleGroup")));
}
