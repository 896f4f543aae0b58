/*
 * Links the wardrobe's tabs to gear slots and fills a page when it is first shown. Tab indexes and
 * slots are translated through one array, which both directions share.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Tabs for head, body, hand and pets.</summary>
public static class OutfitTabWidgetExt
{
    /// <summary>
    /// The order must match the tabs and the alert anchors, since all are found by the same index.
    /// </summary>
    private static readonly GearSlot[] slots = [GearSlot.Head, GearSlot.Body, GearSlot.Hand, GearSlot.Pet];

    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs)
    {
        bool havePets = game.petManager.GetPetCount() > 0;
        tabs.petLock?.SetActive(!havePets);
        // The last tab is the pets' one; it stays disabled until a pet is owned.
        tabs.tabWidget!.GetTabToggle(tabs.tabWidget.GetTabCount() - 1)!.buttonState = havePets ? ButtonState.Normal : ButtonState.Disabled;
        Show(game, gameView, tabs, tabs.GetCurrentTabSlot());
        ShowAlerts(game, tabs);
    }

    /// <summary>Shows an alert on each tab with clothes that can level up.</summary>
    internal static void ShowAlerts(BaseGame game, OutfitTabWidget tabs)
    {
        for (int i = 0; i < tabs.anchorAlerts.Count; i++)
            tabs.anchorAlerts[i]?.AddOrRemoveChild(BearsAlerts.Clothes(game, slots[i]));
    }

    /// <summary>
    /// A slot without a tab gives -1, which is raised to 0 and opens the first tab.
    /// </summary>
    public static void SetTab(this OutfitTabWidget tabs, GearSlot slot) =>
        tabs.tabWidget!.SetTabDisplay(Math.Max(0, Array.IndexOf(slots, slot)), true);

    public static OutfitSlotWidget? GetTab(this OutfitTabWidget tabs, GearSlot slot) =>
        Array.IndexOf(slots, slot) is >= 0 and var index ? tabs.tabWidget!.GetTabWidget<OutfitSlotWidget>(index) : null;

    /// <summary>
    /// A negative index, with no tab chosen, counts as the first tab.
    /// </summary>
    public static GearSlot GetCurrentTabSlot(this OutfitTabWidget tabs) => slots[Math.Max(0, tabs.tabWidget!.CurTabIndex)];

    public static void OnTabChanged(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, int tabIndex, bool isDisplay)
    {
        if (isDisplay)
            Show(game, gameView, tabs, slots[tabIndex]);
    }

    /// <summary>
    /// Pages already initialised are skipped, so changing tabs doesn't build them again.
    /// </summary>
    private static void Show(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, GearSlot slot)
    {
        if (tabs.GetTab(slot) is { IsInitialized: false } tab)
            tab.Initialize(game, gameView, slot);
    }
}
