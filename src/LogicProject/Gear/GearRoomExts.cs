/*
 * Runs the gear room: a dressing room that shows what each avatar wears, and beside it one tab of
 * gear for each slot. Open first makes sure that avatars and starting gear exist, then opens the
 * panel, whose Initialize fills the dressing room and the current tab. Other tabs are filled when
 * they are first displayed. Afterwards model events keep the room current: added or removed gear
 * rebuilds the lists, while wearing, levelling or seeing gear refreshes a tab. A click on a cell
 * leads through OpenPiece to the panel for that piece or pattern.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The gear room as a whole.</summary>
public static class GearCustomizeViewExt
{
    /// <summary>The first time, a set for each bear hangs there already.</summary>
    private static readonly string[] firstGear = ["StrawHatGearTemplate", "PocketApronGearTemplate", "KnittedCapGearTemplate", "OverallsGearTemplate", "BarrowGearTemplate"];

    /// <summary>
    /// Avatars are created only where missing, and gear is given only while gearManager.gid is
    /// still 1, so a game that is further along keeps what it has.
    /// </summary>
    internal static void GiveFirst(GardenGame game)
    {
        game.avatarManager.you ??= Avatar.CreateRandom("YouAvatarUnitTemplate");
        game.avatarManager.partner ??= Avatar.CreateRandom("PartnerAvatarUnitTemplate");
        if (game.gearManager.gid == 1)
            foreach (string piece in firstGear)
                game.CreateNewGear(piece);
    }

    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        // Must run before the panel opens, since the dressing room and the lists read what it
        // creates.
        GiveFirst(game);
        Panel.Open<GearCustomizeView>("gear/gear", panel => panel.Initialize(game, gameView));
    }

    public static void Initialize(GardenGame game, GardenGameView gameView, GearCustomizeView panel)
    {
        // The lookup is passed as a method, so the slot views fetch each avatar by its index when
        // they are drawn.
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.gearTabWidget!.Initialize(game, gameView);
    }

    public static void OnModelEventGearAdded(GardenGame game, GardenGameView gameView, GearCustomizeView panel, ModelEventGearAddedData data) => ListAgain(game, gameView, panel);

    public static void OnModelEventEquipementRemoved(GardenGame game, GardenGameView gameView, GearCustomizeView panel, ModelEventEquipementRemovedData data) => ListAgain(game, gameView, panel);

    public static void OnModelEventGearSeenUpdated(GardenGame game, GardenGameView gameView, GearCustomizeView panel, ModelEventGearSeenUpdatedData data)
    {
        // Seeing a piece changes neither the ids nor their order, so refreshing the current tab is
        // enough and no list is rebuilt.
        panel.gearTabWidget!.GetTab(panel.gearTabWidget.GetCurrentTabSlot())?.Refresh();
        GearTabWidgetExt.ShowAlerts(game, panel.gearTabWidget);
    }

    public static void OnModelEventGearEquipped(GardenGame game, GardenGameView gameView, GearCustomizeView panel, ModelEventGearEquippedData data)
    {
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        // The tab is chosen by the slot in the event, which need not be the one on display.
        panel.gearTabWidget!.GetTab(data.slot)?.Refresh();
        // The avatars in the garden are dressed again too, so that they match the dressing room.
        OutfitCustomizeViewExt.DressInGarden(game, gameView);
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearCustomizeView panel, ModelEventGearLvlUpData data)
    {
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.gearTabWidget!.GetTab(panel.gearTabWidget.GetCurrentTabSlot())?.Refresh();
    }

    /// <summary>
    /// Both avatars choose from the same lists, so the avatar index plays no part in which tab
    /// opens.
    /// </summary>
    public static void OnAvatarGearSlotClick(GardenGame game, GardenGameView gameView, GearCustomizeView panel, int avatarIndex, GearSlot slot) => panel.gearTabWidget!.SetTab(slot);

    private static void ListAgain(GardenGame game, GardenGameView gameView, GearCustomizeView panel)
    {
        // Tabs that were not shown yet are skipped, because Show fills them from the current gear
        // on their first display.
        foreach (GearSlot slot in Wearables.GearSlots)
            if (panel.gearTabWidget!.GetTab(slot) is { IsInitialized: true } tab)
                tab.scroller!.Initialize(game, gameView, slot, isDelayLoad: false);
        GearTabWidgetExt.ShowAlerts(game, panel.gearTabWidget!);
    }
}

public static class AvatarDressingRoomViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AvatarDressingRoomView room)
    {
        // The position in the array is also the avatar index, so the order of the views decides
        // who is shown where.
        for (int i = 0; i < room.avatarGearViews.Length; i++)
            room.avatarGearViews[i]?.Initialize(game, gameView, room.GetAvatarByIndex, i);
    }
}

public static class AvatarGearSlotViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, AvatarGearSlotView slot, Func<int, Avatar?>? getAvatar, int avatarIndex)
    {
        // A missing lookup, a missing avatar and an empty slot all end as null and show the
        // unequipped panel.
        Gear? worn = getAvatar?.Invoke(avatarIndex)?.GetGearBySlot(game, slot.gearSlot);
        slot.equippedPanel?.SetActive(worn != null);
        slot.unequippedPanel?.SetActive(worn == null);
        if (worn != null)
            slot.gearInfo?.Initialize(game, gameView, worn.gid);
    }
}

/// <summary>Tabs in the order of the slots.</summary>
public static class GearTabWidgetExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, GearTabWidget tabs)
    {
        // A negative current index, as with no tab chosen, becomes 0, the first tab.
        Show(game, gameView, tabs, Math.Max(0, tabs.tabWidget!.CurTabIndex));
        ShowAlerts(game, tabs);
    }

    internal static void ShowAlerts(GardenGame game, GearTabWidget tabs)
    {
        // Alerts and slots are matched by position, so the anchors must follow the order of
        // Wearables.GearSlots and must not outnumber it.
        for (int i = 0; i < tabs.anchorAlerts.Length; i++)
            tabs.anchorAlerts[i]?.AddOrRemoveChild(BearsAlerts.Gear(game, Wearables.GearSlots[i]));
    }

    /// <summary>
    /// A slot without a tab, such as GearSlot.None if it is not in the array, gives -1 and falls
    /// back to the first tab; GetTab returns null for it instead.
    /// </summary>
    public static void SetTab(GardenGame game, GardenGameView gameView, GearTabWidget tabs, GearSlot slot) => tabs.tabWidget!.SetTabDisplay(Math.Max(0, Array.IndexOf(Wearables.GearSlots, slot)), true);

    public static GearSlotWidget? GetTab(GardenGame game, GardenGameView gameView, GearTabWidget tabs, GearSlot slot) =>
        Array.IndexOf(Wearables.GearSlots, slot) is >= 0 and var index ? tabs.tabWidget!.GetTabWidget<GearSlotWidget>(index) : null;

    public static GearSlot GetCurrentTabSlot(GardenGame game, GardenGameView gameView, GearTabWidget tabs) => Wearables.GearSlots[Math.Max(0, tabs.tabWidget!.CurTabIndex)];

    public static void OnTabChanged(GardenGame game, GardenGameView gameView, GearTabWidget tabs, int tabIndex, bool isDisplay)
    {
        // The event also comes for a tab that is being hidden, which needs no work.
        if (isDisplay)
            Show(game, gameView, tabs, tabIndex);
    }

    private static void Show(GardenGame game, GardenGameView gameView, GearTabWidget tabs, int index)
    {
        // Matches only a tab that exists and has not been filled, so going back to a tab does not
        // build its list again.
        if (tabs.tabWidget!.GetTabWidget<GearSlotWidget>(index) is { IsInitialized: false } tab)
            tab.Initialize(game, gameView, Wearables.GearSlots[index]);
    }
}

public static class GearScrollerExt
{
    /// <summary>What is worn first, then patterns that can be made, then the rarest.</summary>
    public static void InitializeData(GardenGame game, GardenGameView gameView, GearScroller list)
    {
        list.GearIds.Clear();
        list.GearIds.AddRange(Sorted(game, game.gearManager.GetGidsBySlot(list.GearSlot)));
    }

    /// <summary>
    /// Redraws the active cells but leaves GearIds as they are; a new order needs InitializeData.
    /// </summary>
    public static void Refresh(GardenGame game, GardenGameView gameView, GearScroller list)
    {
        foreach (GridCell cell in list.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    /// <summary>
    /// Patterns use their own prefab if the list has one, otherwise the one for gear.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, GearScroller list, int dataIndex) =>
        game.gearManager.GetBlueprint(list.GearIds[dataIndex]) != null ? list.blueprintCellPrefab ?? list.gearCellPrefab : list.gearCellPrefab;

    public static int GetCellCount(GardenGame game, GardenGameView gameView, GearScroller list, VirtualGrid grid) => list.GearIds.Count;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GearScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group)
    {
        if (cell is not GearCell gear)
            return;
        gear.Initialize(game, gameView, list.GearIds[dataIndex]);
        gear.onClick = gid => OpenPiece(game, gameView, gid);
    }

    /// <summary>
    /// True sorts before false when descending, so worn gear leads. An unknown template has a null
    /// rarity and comes last in its group, and a pattern counts as level -1, just below a level 0
    /// piece of equal rarity.
    /// </summary>
    internal static IEnumerable<long> Sorted(GardenGame game, IEnumerable<long> gids) =>
        gids.OrderByDescending(game.IsGearEquipped).ThenByDescending(gid => GardenGameExt.FindParts(game, gid) != null)
            .ThenByDescending(gid => GearTemplate.GetById(game.gearManager.GetEquipment(gid)?.templateId)?.rarity).ThenByDescending(gid => game.gearManager.GetGear(gid)?.lvl ?? -1);

    internal static void OpenPiece(GardenGame game, GardenGameView gameView, long gid)
    {
        // Marked as seen by template, before either panel opens. The id must belong to an existing
        // piece or pattern.
        game.OnSeenEquipment(game.gearManager.GetEquipment(gid)!.templateId);
        if (game.gearManager.GetBlueprint(gid) != null)
            Panel.Open<BlueprintCraftView>("gear/blueprint", panel => panel.Initialize(game, gameView, gid, isShowButton: true));
        else
            Panel.Open<GearInfoView>("gear/info", panel => panel.Initialize(game, gameView, gid));
    }
}

public static class GearCellExt
{
    /// <summary>
    /// Works only through the inner info cell; a cell without one is left untouched.
    /// </summary>
    public static void Initialize(GardenGame game, GardenGameView gameView, GearCell cell, long gearId) => cell.gearInfoCell?.Initialize(game, gameView, gearId);

    public static void Refresh(GardenGame game, GardenGameView gameView, GearCell cell) => cell.gearInfoCell?.Refresh(game, gameView, cell.GearId);
}
