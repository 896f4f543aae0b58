/*
 * Opens and closes the dropdown of filters. A picked row is turned from an index into its filter
 * and sent out through onFilterAddRequested. The view does not close itself after a pick; the
 * handler has to call CloseAllDropdowns.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorFilterDropdownViewExt
{
    public static UIHouseDecorFilterDropdownScroller? OpenDropdown(this UIHouseDecorFilterDropdownView view, HouseGame game,
        HouseGameView gameView, object filterParent)
    {
        // Only the first anchor is used for opening. Null tells the caller that no list could be
        // created.
        if (view.anchorDropdowns[0].AddChild()?.GameObject.GetComponentInChildren<UIHouseDecorFilterDropdownScroller>() is not { } list)
            return null;
        view.Dropdowns = [list];
        view.closeButton?.GameObject.SetActive(true);
        // No row counts as the previous selection, and the callback below ignores that argument.
        list.SelectedIndex = -1;
        list.onFilterSelectionChanged = (_, now) => view.onFilterAddRequested?.Invoke(list.CellDatas[now]);
        list.Initialize(game, gameView, filterParent, isDelayLoad: false, isKeepPosition: false);
        return list;
    }

    /// <summary>
    /// Can be called with nothing open, and leaves Dropdowns empty rather than null.
    /// </summary>
    public static void CloseAllDropdowns(this UIHouseDecorFilterDropdownView view)
    {
        foreach (UIAnchor anchor in view.anchorDropdowns)
            anchor.Unload();
        view.closeButton?.GameObject.SetActive(false);
        view.Dropdowns = [];
    }

    public static void OnCloseButtonClick(UIHouseDecorFilterDropdownView view) => view.CloseAllDropdowns();

    public static void Unload(UIHouseDecorFilterDropdownView view) => view.CloseAllDropdowns();
}
