/*
 * Feeds the tower to a scrolling list, one row for each line, and records the row views in
 * grid.Lines, where UITowerGameViewExt finds them by line id. Initialize creates that array, so it
 * has to run before the list asks for rows.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UITowerGridViewExt
{
    public static void Initialize(GardenGame game, GardenGameView gameView, UITowerGridView grid, UITowerGameView panel,
        EventMediator mediator, Vector2Int size) =>
        grid.Lines = new UITowerGridLineView?[size.Y];

    public static void Refresh(GardenGame game, GardenGameView gameView, UITowerGridView grid, UITowerGameView panel)
    {
        // Lines without an active cell are left out; UpdateChildCell restores their state when it
        // fills a row with them.
        foreach (UITowerGridLineView line in grid.GetActiveCells().OfType<UITowerGridLineView>())
        {
            line.Refresh();
            UITowerGameViewExt.Restore(panel, line);
        }
    }

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, UITowerGridView grid, int dataIndex) =>
        grid.CellPrefab.GetPrefab<EnhancedGridCell>();

    public static int GetCellCount(GardenGame game, GardenGameView gameView, UITowerGridView grid, VirtualGrid list) => grid.TowerSize.Y;

    /// <summary>
    /// Fills a row of the list with a line of the tower. The order is reversed, since the list begins at the top and the tower at the
    /// bottom.
    /// </summary>
    public static void UpdateChildCell(GardenGame game, GardenGameView gameView, UITowerGridView grid, VirtualGrid list, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout cellLayout, GridGroupLayout groupLayout)
    {
        int lineId = grid.TowerSize.Y - 1 - dataIndex;
        var line = (UITowerGridLineView)cell;
        // Stored before Restore runs, because showing a revealed line looks it up here.
        grid.Lines![lineId] = line;
        line.Initialize(game, gameView, grid.TowerView!, grid.Mediator!, grid.TowerSize.X, lineId, grid.TowerView!.IsFancyLine(lineId));
        UITowerGameViewExt.Restore(grid.TowerView, line);
    }
}
