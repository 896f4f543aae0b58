/*
 * Shows the scroller's Chests in a grid, one cell for each entry, with the list index as the data
 * index.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class LootScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(BaseGame game, BaseGameView gameView, LootScroller scroller, int dataIndex) =>
        scroller.cellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(BaseGame game, BaseGameView gameView, LootScroller scroller, VirtualGrid grid) => scroller.Chests.Count;

    /// <summary>
    /// Needs a UIChestInfo component on the cell prefab, since a missing one isn't handled here.
    /// </summary>
    public static void UpdateCell(BaseGame game, BaseGameView gameView, LootScroller scroller, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout) =>
        cell.GetComponent<UIChestInfo>()!.Initialize(game, gameView, scroller.Chests[dataIndex]);
}
