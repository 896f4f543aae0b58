/*
 * Feeds the grid from list.Neighbors, one cell for each pair; dataIndex is an index into that
 * array, so it must stay below the count from GetCellCount. Cells that aren't a NeighborCell are
 * left alone.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class NeighborScrollerExt
{
    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, NeighborScroller list, int dataIndex) =>
        list.cellPrefab;

    public static int GetCellCount(GardenGame game, GardenGameView gameView, NeighborScroller list, VirtualGrid grid) =>
        list.Neighbors.Length;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, NeighborScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group) =>
        (cell as NeighborCell)?.Initialize(game, gameView, list.Neighbors[dataIndex]);
}
