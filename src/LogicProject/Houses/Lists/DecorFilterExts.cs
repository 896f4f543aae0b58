/*
 * Narrows the box of decor, lootboxes and pets by the filters the player picks. SelectedFilters on
 * the filter view is the shared state: the scroller of chosen filters draws it, the dropdown marks
 * its rows from it, and the IsInFilter family tests against it. A click on a dropdown row travels
 * through the scroller and the dropdown view to Choose, which updates the list. Change then closes
 * the dropdown, redraws and raises onFilterChanged. The views carry filters as plain objects,
 * which are cast back to DecorFilter where needed.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One way to narrow the box: a kind of thing or a style.</summary>
internal sealed record DecorFilter(string Term, Func<HouseDecorTemplate, bool> Passes, bool IsForPets = false, bool IsStyle = false)
{
    /// <summary>
    /// The choices are built once and shared. Record equality also compares the Passes delegate, so
    /// a kind or style filter built again with the same term would not be found by Contains or
    /// Remove. Pets has an entry of its own that no decor passes: only IsPetInFilter looks at it,
    /// through IsForPets.
    /// </summary>
    internal static readonly DecorFilter[] All =
    [
        .. Enum.GetValues<HouseDecorSubType>().Where(static kind => kind is not (HouseDecorSubType.None or HouseDecorSubType.Pets or HouseDecorSubType.PetItems or HouseDecorSubType.Vehicles))
            .Select(static kind => new DecorFilter("HouseDecorSubType/" + kind, decor => decor.decorSubType == kind)),
        new DecorFilter("HouseDecorSubType/" + HouseDecorSubType.Pets, static _ => false, IsForPets: true),
        .. Enum.GetValues<HouseDecorTags>().Where(static tag => tag != HouseDecorTags.None)
            .Select(static tag => new DecorFilter("HouseDecorTag/" + tag, decor => decor.decorTag.HasFlag(tag), IsStyle: true)),
    ];
}

public static class UIHouseDecorFilterViewExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, House house, object filterModel)
    {
        // Must be set before ShowChosen, which hands this list to the scroller. It also drops the
        // choices of an earlier use.
        view.SelectedFilters = [];
        view.dropdownView?.Initialize(game, gameView);
        // Picking in the dropdown and removing in the scroller both lead to Choose, which adds or
        // removes depending on the current state.
        view.dropdownView?.onFilterAddRequested = filter => Choose(game, gameView, view, filter);
        ShowChosen(game, gameView, view);
    }

    public static void ClearAllFilters(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view)
    {
        view.SelectedFilters!.Clear();
        Change(game, gameView, view);
    }

    public static void OnClearAllButtonClick(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view) => view.ClearAllFilters();

    /// <summary>
    /// Filters of the same sort widen the result, and the two sorts narrow each other. With two
    /// kinds and one style chosen, a decor needs either kind and also the style. With no filter
    /// there are no groups, so every known decor passes. An unknown id never does.
    /// </summary>
    public static bool IsInFilter(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, string decorId) =>
        HouseDecorTemplate.GetById(decorId) is { } decor && Chosen(view).GroupBy(static f => f.IsStyle).All(group => group.Any(f => f.Passes(decor)));

    /// <summary>
    /// Any chosen filter hides all lootboxes. A list that is not set yet counts as empty.
    /// </summary>
    public static bool IsLootboxInFilter(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, string lootboxId) => view.SelectedFilters is not { Count: > 0 };

    /// <summary>
    /// Pets are shown when nothing is chosen or when the pets filter is among the choices. A style
    /// alone hides them, but a style next to the pets filter does not.
    /// </summary>
    public static bool IsPetInFilter(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, string petId) =>
        !Chosen(view).Any() || Chosen(view).Any(static f => f.IsForPets);

    private static IEnumerable<DecorFilter> Chosen(UIHouseDecorFilterView view) => view.SelectedFilters?.OfType<DecorFilter>() ?? [];

    /// <summary>What is chosen again goes.</summary>
    private static void Choose(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view, object filter)
    {
        // Remove also tells whether the filter was chosen, so it must run before the list is
        // cleared. In single mode with A chosen, picking B clears A and adds B. Picking B again
        // removes it and leaves nothing chosen.
        bool wasChosen = view.SelectedFilters!.Remove(filter);
        if (view.isSingleFilter)
            view.SelectedFilters.Clear();
        if (!wasChosen)
            view.SelectedFilters.Add(filter);
        Change(game, gameView, view);
    }

    /// <summary>
    /// Expects SelectedFilters to be updated already. Listeners are told last, so they find the
    /// dropdown closed and the chosen filters redrawn.
    /// </summary>
    private static void Change(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view)
    {
        view.dropdownView?.CloseAllDropdowns();
        ShowChosen(game, gameView, view);
        view.onFilterChanged?.Invoke();
    }

    private static void ShowChosen(HouseGame game, HouseGameView gameView, UIHouseDecorFilterView view)
    {
        // Appears from two filters on, since a single one can be removed with its own cell.
        view.clearAllButton?.GameObject.SetActive(view.SelectedFilters is { Count: > 1 });
        if (view.selectedScroller is not { } chosen)
            return;
        chosen.onAddFilterClick = () => view.dropdownView?.OpenDropdown(game, gameView, view.FilterModel!);
        chosen.onRemoveFilterClick = filter => Choose(game, gameView, view, filter);
        chosen.Initialize(game, gameView, view.SelectedFilters!, isDelayLoad: false, isKeepPosition: false);
    }
}

/// <summary>The chosen filters; with none, the button that opens the list.</summary>
public static class UIHouseDecorFilterSelectedScrollerExt
{
    /// <summary>
    /// The extra cell is the add button, which follows the chosen filters.
    /// </summary>
    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list, VirtualGrid grid) => (list.Filters?.Count ?? 0) + 1;

    /// <summary>
    /// With two filters, indexes 0 and 1 are chosen filters and index 2 is the small add button.
    /// With none, index 0 is past the end already and gets the large button.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list, int dataIndex) =>
        dataIndex < list.Filters!.Count ? list.selectedFilterPrefab : dataIndex > 0 ? list.addFilterSmallPrefab : list.addFilterPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        if (cell is UIHouseDecorFilterSelectedCell chosen)
        {
            // Read only for a filter cell, because the index of the add cell lies past the end of
            // the list. The click captures the filter and not its index, so it still means the
            // same filter after the list changes.
            object filter = list.Filters![dataIndex];
            chosen.filterText!.Text = CommonUtil.LString(((DecorFilter)filter).Term);
            chosen.onClick = () => list.onRemoveFilterClick?.Invoke(filter);
        }
        else if (cell is UIHouseDecorFilterSelectAddCell add)
        {
            add.onClick = () => list.onAddFilterClick?.Invoke();
        }
    }
}

public static class UIHouseDecorFilterDropdownViewExt
{
    /// <summary>
    /// Opens the list in the first anchor and returns null if no scroller could be created there.
    /// In that case the close button is left as it was.
    /// </summary>
    public static UIHouseDecorFilterDropdownScroller? OpenDropdown(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownView view, object filterParent)
    {
        if (view.anchorDropdowns[0].AddChild()?.GameObject.GetComponentInChildren<UIHouseDecorFilterDropdownScroller>() is not { } list)
            return null;
        view.Dropdowns = [list];
        view.closeButton?.GameObject.SetActive(true);
        list.SelectedIndex = -1;
        // The scroller reports row numbers, which are turned back into the filter here. The
        // previous row is not needed, because Choose finds out by itself whether the filter was
        // chosen.
        list.onFilterSelectionChanged = (_, now) => view.onFilterAddRequested?.Invoke(list.CellDatas[now]);
        list.Initialize(game, gameView, filterParent, isDelayLoad: false, isKeepPosition: false);
        return list;
    }

    /// <summary>
    /// Also runs after every choice, through Change, so it must work when no dropdown is open.
    /// </summary>
    public static void CloseAllDropdowns(UIHouseDecorFilterDropdownView view)
    {
        foreach (UIAnchor anchor in view.anchorDropdowns)
            anchor.Unload();
        view.closeButton?.GameObject.SetActive(false);
        view.Dropdowns = [];
    }

    public static void OnCloseButtonClick(UIHouseDecorFilterDropdownView view) => view.CloseAllDropdowns();

    public static void Unload(UIHouseDecorFilterDropdownView view) => view.CloseAllDropdowns();
}

public static class UIHouseDecorFilterDropdownScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list)
    {
        // Cleared first, so that initializing again does not list the filters twice. FilterParent
        // must be a DecorFilter array, because the cast throws on another type.
        list.CellDatas.Clear();
        list.CellDatas.AddRange((DecorFilter[])list.FilterParent!);
    }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list, VirtualGrid grid) => list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list, int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list, VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseDecorFilterDropdownCell)cell;
        row.Initialize(list.CellDatas[dataIndex]);
        // The chosen filters belong to the filter view further up the hierarchy, not to this list.
        // If no such view is found, the row is drawn as not selected.
        row.SetIsSelected(list.GetComponentInParent<UIHouseDecorFilterView>()?.SelectedFilters?.Contains(list.CellDatas[dataIndex]) == true);
        // Reports the row number captured here and ignores the filter that the cell passes along.
        row.onSelected = _ => list.onFilterSelectionChanged?.Invoke(list.SelectedIndex, dataIndex);
    }
}

public static class UIHouseDecorFilterDropdownCellExt
{
    public static void Initialize(UIHouseDecorFilterDropdownCell cell, object filter) => cell.filterText!.Text = CommonUtil.LString(((DecorFilter)filter).Term);

    /// <summary>
    /// Sets the background and the text colour for both states, so a cell that is updated again
    /// does not keep the look of its previous filter.
    /// </summary>
    public static void SetIsSelected(UIHouseDecorFilterDropdownCell cell, bool isSelected)
    {
        cell.selectedBg?.SetActive(isSelected);
        cell.filterText!.Color = isSelected ? cell.selectedTextColor : cell.notSelectedTextColor;
    }

    public static void OnButtonClick(UIHouseDecorFilterDropdownCell cell) => cell.onSelected?.Invoke(cell.Filter!);
}
