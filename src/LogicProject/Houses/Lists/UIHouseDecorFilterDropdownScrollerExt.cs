/*
 * Lists the filters that can be chosen in the dropdown. The entries come from FilterParent, the
 * highlight from the surrounding filter view, and a click goes out through
 * onFilterSelectionChanged as a row index.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIHouseDecorFilterDropdownScrollerExt
{
    public static void InitializeData(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list)
    {
        list.CellDatas.Clear();
        // FilterParent must hold a DecorFilter array; another type makes the cast throw.
        list.CellDatas.AddRange((DecorFilter[])list.FilterParent!);
    }

    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list, VirtualGrid grid) =>
        list.CellDatas.Count;

    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list,
        int dataIndex) => list.cellPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseDecorFilterDropdownScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        var row = (UIHouseDecorFilterDropdownCell)cell;
        row.Initialize(list.CellDatas[dataIndex]);
        // Without a filter view above the list, or before it has chosen filters, the row is not
        // highlighted.
        row.SetIsSelected(list.GetComponentInParent<UIHouseDecorFilterView>()?.SelectedFilters?.Contains(list.CellDatas[dataIndex])
            == true);
        // The filter passed by the row is ignored, as the receiver looks it up by dataIndex.
        row.onSelected = _ => list.onFilterSelectionChanged?.Invoke(list.SelectedIndex, dataIndex);
    }
}
