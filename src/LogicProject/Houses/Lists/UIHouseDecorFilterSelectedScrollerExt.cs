/*
 * Shows the chosen filters as a row of cells with an add button in the last place. The list
 * changes no filters itself: clicks go out through onRemoveFilterClick and onAddFilterClick.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>List of the chosen filters, followed by a button that adds one.</summary>
public static class UIHouseDecorFilterSelectedScrollerExt
{
    /// <summary>
    /// The extra cell is the add button, so there is one cell even without filters.
    /// </summary>
    public static int GetCellCount(HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list, VirtualGrid grid) =>
        (list.Filters?.Count ?? 0) + 1;

    /// <summary>
    /// With two filters, cells 0 and 1 show them and cell 2 is the small add button. With none,
    /// cell 0 is the add button from addFilterPrefab.
    /// </summary>
    public static EnhancedGridCell? GetCellPrefab(HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list,
        int dataIndex) =>
        dataIndex < list.Filters!.Count ? list.selectedFilterPrefab : dataIndex > 0 ? list.addFilterSmallPrefab : list.addFilterPrefab;

    public static void UpdateCell(
        HouseGame game, HouseGameView gameView, UIHouseDecorFilterSelectedScroller list, VirtualGrid grid, GridCell cell, int dataIndex,
        int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        if (cell is UIHouseDecorFilterSelectedCell chosen)
        {
            // The click keeps the filter itself rather than its index, so it still names the right
            // one if the positions shift.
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
