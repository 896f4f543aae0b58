/*
 * Links the tabs to the gear slots by position in Wearables.GearSlots, and fills each tab the
 * first time it is displayed. Initialize shows the current tab and sets the alerts; later changes
 * arrive through OnTabChanged.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>The tabs of the gear panel, one for each gear slot.</summary>
public static class GearTabWidgetExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearTabWidget tabs)
    {
        Show(game, gameView, tabs, Math.Max(0, tabs.tabWidget!.CurTabIndex));
        ShowAlerts(game, tabs);
    }

    internal static void ShowAlerts(GardenGame game, GearTabWidget tabs)
    {
        // The anchors share the order of the slots, so there must not be more of them than slots.
        for (int i = 0; i < tabs.anchorAlerts.Length; i++)
            tabs.anchorAlerts[i]?.AddOrRemoveChild(BearsAlerts.Gear(game, Wearables.GearSlots[i]));
    }

    /// <summary>
    /// An unknown slot selects the first tab, whereas GetTab answers null for it.
    /// </summary>
    public static void SetTab(this GearTabWidget tabs, GearSlot slot) =>
        tabs.tabWidget!.SetTabDisplay(Math.Max(0, Array.IndexOf(Wearables.GearSlots, slot)), true);

    public static GearSlotWidget? GetTab(this GearTabWidget tabs, GearSlot slot) =>
        Array.IndexOf(Wearables.GearSlots, slot) is >= 0 and var index ? tabs.tabWidget!.GetTabWidget<GearSlotWidget>(index) : null;

    public static GearSlot GetCurrentTabSlot(this GearTabWidget tabs) => Wearables.GearSlots[Math.Max(0, tabs.tabWidget!.CurTabIndex)];

    public static void OnTabChanged(GardenGame game, GardenGameView gameView, GearTabWidget tabs, int tabIndex, bool isDisplay)
    {
        if (isDisplay)
            Show(game, gameView, tabs, tabIndex);
    }

    private static void Show(GardenGame game, GardenGameView gameView, GearTabWidget tabs, int index)
    {
        // A tab that is missing or already filled does not match, so its list is built once.
        if (tabs.tabWidget!.GetTabWidget<GearSlotWidget>(index) is { IsInitialized: false } tab)
            tab.Initialize(game, gameView, Wearables.GearSlots[index]);
    }
}
