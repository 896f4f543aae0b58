/*
 * Gives the grid placeholder anchors, which create the content cells after a delay, so that the
 * list builds up step by step. UpdateCell works out the delay and hands the anchor a callback that
 * fills the finished cell through UpdateChildCell. InitializeGrid returns the longest delay, for
 * which a delayed fill waits before the list counts as initialized.
 */
using Lantern;

namespace Tolvane.UI;

/// <summary>A list that builds up cell by cell when it opens.</summary>
public abstract class TolEnhancedGridScroller : EnhancedGridScroller
{
    /// <summary>Seconds between the appearance of one cell and the next.</summary>
    public float cellDelay = 0.03f;

    public TolAssetPrefab cellAnchorPrefab = new("ui/cell_anchor");

    private float gridDelay_;

    public TolEnhancedGrid? tolEnhancedGrid => enhancedGrid as TolEnhancedGrid;

    public override float InitializeGrid(bool isKeepPosition)
    {
        gridDelay_ = 0;
        base.InitializeGrid(isKeepPosition);
        return gridDelay_;
    }

    /// <summary>
    /// Without an anchor template the grid gets the content cell itself, which UpdateCell then
    /// fills at once.
    /// </summary>
    public override GameObject? GetCellPrefab(VirtualGrid grid, int dataIndex) =>
        cellAnchorPrefab.GetPrefab() ?? GetChildCellPrefab(grid, dataIndex);

    public GameObject? GetChildCellPrefab(VirtualGrid grid, int dataIndex) => GetCellPrefab(dataIndex)?.GameObject;

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout)
    {
        if (cell is not TolEnhancedGridCellAnchor anchor)
        {
            UpdateChildCell(grid, cell, dataIndex, repeatIndex, cellLayout, groupLayout);
            return;
        }
        float delay = cellDelay;
        // On the first fill the delay grows with the distance from the first active cell: with
        // 0.03 s and a first index of 5, cell 7 waits 0.03 * 3 = 0.09 s. Later, a cell waits just
        // cellDelay.
        if (cellDelay > 0 && !isInitializedOnce_)
            delay *= Math.Max(0, dataIndex - (tolEnhancedGrid?.GetActiveStartDataIndex() ?? 0)) + 1;
        gridDelay_ = Math.Max(gridDelay_, delay);
        anchor.Initialize(delay, GetCellPrefab(dataIndex),
            made => UpdateChildCell(grid, made, dataIndex, repeatIndex, cellLayout, groupLayout));
    }

    /// <summary>Fills a cell once it has been created.</summary>
    public abstract void UpdateChildCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout);

    /// <summary>
    /// Returns the content cells in place of their anchors, and skips anchors whose cell doesn't
    /// exist yet.
    /// </summary>
    public override IEnumerable<GridCell> GetActiveCells()
    {
        foreach (GridCell cell in base.GetActiveCells())
            if ((cell is TolEnhancedGridCellAnchor anchor ? anchor.ChildCell : cell) is { } real)
                yield return real;
    }

    public override GridCell? GetActiveCellByDataIndex(int dataIndex) =>
        base.GetActiveCellByDataIndex(dataIndex) is TolEnhancedGridCellAnchor anchor
            ? anchor.ChildCell
            : base.GetActiveCellByDataIndex(dataIndex);
}
