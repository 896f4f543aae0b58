using Lantern;

namespace Tolvane.UI;

/// <summary>
/// A grid whose cells appear one after the other. They are hidden by their canvas groups, and reused only for the same kind of content.
/// </summary>
public class TolEnhancedGrid : VirtualGrid
{
    public IReadOnlyList<GridCell> GetActiveCellsReadOnly() => ActiveCells;

    public int GetActiveStartDataIndex() => ActiveCells.Count > 0 ? ActiveCells[0].DataIndex : -1;

    public int GetActiveEndDataIndex() => ActiveCells.Count > 0 ? ActiveCells[^1].DataIndex : -1;

    protected override GameObject? GetTypeTemplate(int dataIndex) =>
        (Source as TolEnhancedGridScroller)?.GetCellPrefab(dataIndex)?.GameObject ?? base.GetTypeTemplate(dataIndex);

    protected override void SetVisible(GridCell cell, bool isVisible)
    {
        if (cell is not ITolEnhancedGridCell hidden)
        {
            base.SetVisible(cell, isVisible);
            return;
        }
        CanvasGroup group = hidden.ContainerCanvasGroup ??= cell.GetComponent<CanvasGroup>() ?? cell.GameObject.AddComponent<CanvasGroup>();
        (group.Alpha, group.BlocksHits) = (isVisible ? 1 : 0, isVisible);
    }
}
