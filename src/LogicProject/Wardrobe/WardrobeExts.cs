/*
 * Runs the wardrobe panel with its dressing room, tabs, lists and cells. Model events don't redraw
 * anything themselves: they add the slot concerned to DirtySlots, and the next OnUpdate redraws
 * the dressing room, those tabs, the alerts and the bears in the garden. Tabs are filled when
 * first displayed, and a hidden one is just marked for a later refresh. The lists hold template
 * ids, and the cells look up the current state by id whenever they are drawn.
 */
using Lantern;
using Tolvane.Audio;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The wardrobe as a whole.</summary>
public static class OutfitCustomizeViewExt
{
    /// <summary>
    /// Joined with the three prefixes in Open to make template ids, such as
    /// HdGardenerOutfitTemplate, so it must stay in step with the template data.
    /// </summary>
    private const string FirstSet = "GardenerOutfitTemplate";

    /// <summary>The first time, a whole set hangs there already.</summary>
    internal static void Open(GardenGame game, GardenGameView gameView)
    {
        game.avatarManager.GiveFirstLooks();
        // Level 0 or more means owned. The set is given only while nothing is owned, and before
        // the panel opens, so the first drawing includes it.
        if (!game.outfitManager.outfits.Values.Any(static o => o.lvl >= 0))
            foreach (string part in new[] { "Hd", "Bd", "Hn" })
                game.OutfitLvlUpOnly(part + FirstSet, 1);
        Panel.Open<OutfitCustomizeView>("wardrobe/wardrobe", panel => panel.Initialize(game, gameView));
    }

    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel)
    {
        // The lookup method itself is passed on, not the avatars, so the slots fetch the avatar
        // when they are drawn.
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        panel.nameChangeView?.Initialize(game, gameView);
        panel.outfitTabWidget!.Initialize(game, gameView);
    }

    /// <summary>Draws anew what has changed, once for all changes of a frame.</summary>
    public static void OnUpdate(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, float deltaTime)
    {
        // Most frames end here, as nothing was marked.
        if (panel.DirtySlots.Count == 0)
            return;
        panel.dressingRoom!.Initialize(game, gameView, game.avatarManager.GetByIndex);
        // A tab not filled yet is skipped; it reads the current state when first displayed.
        foreach (GearSlot slot in panel.DirtySlots)
            if (panel.outfitTabWidget!.GetTab(slot) is { IsInitialized: true } tab)
                tab.Refresh();
        OutfitTabWidgetExt.ShowAlerts(game, panel.outfitTabWidget!);
        // Cleared after the loop that reads it; left filled, the slots would be redrawn in each
        // frame.
        panel.DirtySlots.Clear();
        DressInGarden(game, gameView);
    }

    public static void OnModelEventOutfitEquipped(GardenGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventOutfitEquippedData data) => panel.DirtySlots.Add(data.slot);

    /// <summary>
    /// Pets have no outfit template, so their events mark the pet slot directly.
    /// </summary>
    public static void OnModelEventEquippedPetChanged(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventEquippedPetChangedData data) => panel.DirtySlots.Add(GearSlot.Pet);

    public static void OnModelEventOwnedPetUpdated(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventOwnedPetUpdatedData data) => panel.DirtySlots.Add(GearSlot.Pet);

    /// <summary>
    /// Level and shard events carry an id but no slot, so MarkSlotOf finds the slot through the
    /// template.
    /// </summary>
    public static void OnModelEventOutfitLvlUp(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventOutfitLvlData data) => MarkSlotOf(panel, data.templateId);

    public static void OnModelEventOutfitShardCountChanged(GardenGame game, BaseGameView gameView, OutfitCustomizeView panel, ModelEventOutfitShardCountChangedData data) => MarkSlotOf(panel, data.templateId);

    /// <summary>
    /// A click on a bear's slot brings up the matching tab; which bear it was makes no difference.
    /// </summary>
    public static void OnAvatarOutfitSlotClick(BaseGame game, BaseGameView gameView, OutfitCustomizeView panel, int avatarIndex, GearSlot slot) => panel.outfitTabWidget!.SetTab(slot);

    /// <summary>The bears that walk about wear the same.</summary>
    internal static void DressInGarden(BaseGame game, BaseGameView gameView)
    {
        // Without a view or its units part there is nobody to dress, and nothing happens.
        if (gameView?.GetSubView<UnitsSubView>() is { } units)
            UnitsSubViewExt.DressAll(game, units);
    }

    private static void MarkSlotOf(OutfitCustomizeView panel, string outfitId)
    {
        // An id without a template is ignored, since it belongs to no slot.
        if (OutfitTemplate.GetById(outfitId) is { } template)
            panel.DirtySlots.Add(template.slot);
    }
}

public static class OutfitDressingRoomViewExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitDressingRoomView room)
    {
        // The position in the list is the avatar index, so the order of the views decides which
        // bear each one shows.
        for (int i = 0; i < room.avatarOutfitViews.Count; i++)
            room.avatarOutfitViews[i].Initialize(game, gameView, room.GetAvatarByIndex, i);
    }
}

public static class UIAvatarIconExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, UIAvatarIcon icon)
    {
        // Without a figure or an avatar the icon keeps its present look.
        if (icon.figure != null && icon.Avatar != null)
            icon.figure.Look = AvatarLooks.Of(game, icon.Avatar);
    }
}

public static class AvatarOutfitSlotViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, AvatarOutfitSlotView slot, Func<int, Avatar?>? getAvatar, int avatarIndex)
    {
        string? worn = getAvatar?.Invoke(avatarIndex)?.GetOutfitBySlot(slot.outfitSlot);
        // Tests the template, not the id, so an id that no longer has a template shows as an empty
        // slot.
        bool isWorn = OutfitTemplate.GetById(worn) != null;
        slot.equippedPanel?.SetActive(isWorn);
        slot.unequippedPanel?.SetActive(!isWorn);
        if (isWorn)
            slot.outfitInfo?.Initialize(game, gameView, worn);
    }
}

public static class AvatarOutfitPetSlotViewExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, AvatarOutfitPetSlotView slot, Func<int, Avatar?>? getAvatar, int avatarIndex)
    {
        // A null or empty id means that no pet goes along.
        Pet? companion = getAvatar?.Invoke(avatarIndex)?.GetPet() is { Length: > 0 } id ? game.petManager.GetPet(id) : null;
        // The whole slot stays hidden until the first pet is owned.
        slot.GameObject.SetActive(game.petManager.GetPetCount() > 0);
        slot.equippedPanel?.SetActive(companion != null);
        slot.unequippedPanel?.SetActive(companion == null);
        // Hints at a free pet: with two pets and one taken it shows, with both taken it doesn't.
        slot.availablePetPanel?.SetActive(companion == null && game.petManager.GetAllPets().Any(p => !game.avatarManager.IsPetEquipped(p.templateId, out _)));
        slot.petInfo?.Initialize(game, gameView, companion);
    }
}

/// <summary>Tabs in the order of the body: head, body, hand; and who goes along.</summary>
public static class OutfitTabWidgetExt
{
    /// <summary>
    /// The position is also the tab index and the alert index; a change here needs the same change
    /// in the tab widget.
    /// </summary>
    private static readonly GearSlot[] slots = [GearSlot.Head, GearSlot.Body, GearSlot.Hand, GearSlot.Pet];

    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs)
    {
        bool havePets = game.petManager.GetPetCount() > 0;
        tabs.petLock?.SetActive(!havePets);
        // Relies on the pets' tab being the last one.
        tabs.tabWidget!.widgets[^1].toggle!.buttonState = havePets ? ButtonState.Normal : ButtonState.Disabled;
        // Before a tab is chosen the index can be negative, so the first page is filled.
        Show(game, gameView, tabs, Math.Max(0, tabs.tabWidget.CurTabIndex));
        ShowAlerts(game, tabs);
    }

    /// <summary>A sign on each tab behind which something can be sewn.</summary>
    internal static void ShowAlerts(BaseGame game, OutfitTabWidget tabs)
    {
        // There may be no more anchors than slots, or the index runs past the array.
        for (int i = 0; i < tabs.anchorAlerts.Count; i++)
            tabs.anchorAlerts[i]?.AddOrRemoveChild(BearsAlerts.Clothes(game, slots[i]));
    }

    public static void SetTab(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, GearSlot slot) => tabs.tabWidget!.SetTabDisplay(Math.Max(0, Array.IndexOf(slots, slot)), true);

    /// <summary>
    /// A slot without a tab gives null here, while SetTab falls back to the first tab.
    /// </summary>
    public static OutfitSlotWidget? GetTab(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, GearSlot slot) =>
        Array.IndexOf(slots, slot) is >= 0 and var index ? tabs.tabWidget!.GetTabWidget<OutfitSlotWidget>(index) : null;

    public static GearSlot GetCurrentTabSlot(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs) => slots[Math.Max(0, tabs.tabWidget!.CurTabIndex)];

    /// <summary>
    /// Called for hiding too, which needs no work.
    /// </summary>
    public static void OnTabChanged(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, int tabIndex, bool isDisplay)
    {
        if (isDisplay)
            Show(game, gameView, tabs, tabIndex);
    }

    private static void Show(BaseGame game, BaseGameView gameView, OutfitTabWidget tabs, int index)
    {
        // The flag keeps a page from being built again at each visit.
        if (tabs.tabWidget!.GetTabWidget<OutfitSlotWidget>(index) is { IsInitialized: false } tab)
            tab.Initialize(game, gameView, slots[index]);
    }
}

public static class OutfitSlotWidgetExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab, GearSlot slot) => tab.scroller!.Initialize(game, gameView, slot, isDelayLoad: false);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab)
    {
        // Sets the mark while hidden and clears it when displayed, so one line covers both cases.
        tab.IsNeedRefresh = !tab.IsDisplayed;
        if (tab.IsDisplayed)
            tab.scroller!.Refresh();
    }

    public static void OnDisplay(BaseGame game, BaseGameView gameView, OutfitSlotWidget tab)
    {
        // IsDisplayed must be true by now, or Refresh would just set the mark again.
        if (tab.IsNeedRefresh)
            tab.Refresh();
    }
}

public static class OutfitScrollerExt
{
    /// <summary>What can be worn comes first, then what is nearly sewn, each from the rarest down.</summary>
    public static void InitializeData(BaseGame game, BaseGameView gameView, OutfitScroller list)
    {
        // The list is reused, so old ids go first or they would appear twice.
        list.TemplateIds.Clear();
        if (list.GearSlot == GearSlot.Pet)
        {
            list.TemplateIds.AddRange(game.petManager.GetAllPets().Select(static p => p.templateId));
            return;
        }
        // The ordering is stable: clothes equal in all three criteria keep the order of the
        // template list.
        list.TemplateIds.AddRange(StaticData.Get<OutfitTemplateModel>().All.Where(t => t.slot == list.GearSlot)
            .OrderByDescending(t => game.outfitManager.IsOutfitUnlocked(t.templateId)).ThenByDescending(t => game.outfitManager.GetShardCount(t.templateId) > 0)
            .ThenByDescending(static t => t.rarity).Select(static t => t.templateId));
    }

    /// <summary>
    /// Touches the active cells and not TemplateIds, so newly unlocked clothes keep their place
    /// until the data is filled again.
    /// </summary>
    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitScroller list)
    {
        foreach (GridCell cell in list.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    /// <summary>
    /// The slot alone decides the prefab, so all rows of a list look alike.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, OutfitScroller list, int dataIndex) =>
        list.GearSlot == GearSlot.Pet ? Templates.Load<OutfitPetCell>("wardrobe/pet_cell") : Templates.Load<OutfitCell>("wardrobe/cell");

    public static int GetCellCount(BaseGame game, BaseGameView gameView, OutfitScroller list, VirtualGrid grid) => list.TemplateIds.Count;

    public static void UpdateChildCell(BaseGame game, BaseGameView gameView, OutfitScroller list, VirtualGrid grid, GridCell cell, int dataIndex)
    {
        if (cell is not OutfitCellBase outfit)
            return;
        // The index must lie within TemplateIds, whose count GetCellCount reports to the grid.
        outfit.Initialize(game, gameView, list.TemplateIds[dataIndex]);
        // Only pet cells get their click handler here, and only in the garden, as the pet panel
        // needs that game and view.
        if (cell is OutfitPetCell && game is GardenGame garden && gameView is GardenGameView view)
            outfit.onClick = id => UIPetInfoViewExt.Open(garden, view, garden.petManager.GetPet(id)!);
    }
}

public static class OutfitPetCellExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, OutfitPetCell cell) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitPetCell cell)
    {
        cell.petInfo!.Initialize(game, gameView, game.petManager.GetPet(cell.TemplateId!));
        // Asked anew at each drawing, so a pet that changed companions gets the right icon.
        bool goesAlong = game.avatarManager.IsPetEquipped(cell.TemplateId!, out int with);
        cell.equippedPanel!.SetActive(goesAlong);
        if (goesAlong)
            cell.equippedAvatarIcon?.Initialize(game, gameView, game.avatarManager.GetByIndex(with));
    }
}

public static class OutfitCellExt
{
    /// <summary>
    /// Set-up is the same as a refresh, so both give the same picture.
    /// </summary>
    public static void OnInitialize(BaseGame game, BaseGameView gameView, OutfitCell cell) => Refresh(game, gameView, cell);

    public static void Refresh(BaseGame game, BaseGameView gameView, OutfitCell cell)
    {
        string id = cell.TemplateId!;
        bool isOwned = game.outfitManager.IsOutfitUnlocked(id), isWorn = game.avatarManager.IsOutfitEquipped(id, out int wearer);
        cell.outfitInfo!.Initialize(game, gameView, id);
        // The lock is hidden by its alpha and the object stays active, unlike the equipped panel
        // below.
        cell.lockedPanel!.Alpha = isOwned ? 0 : 1;
        cell.equippedPanel!.SetActive(isWorn);
        // The wearer index has a meaning only when the outfit is worn.
        if (isWorn)
            cell.equippedAvatarIcon?.Initialize(game, gameView, game.avatarManager.GetByIndex(wearer));
    }
}
