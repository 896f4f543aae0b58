/*
 * Feeds a virtual grid with cells and passes the grid's events on to them. OnInitialize starts a
 * fill, at once or through the FillLater routine; both ways lead to InitializeGrid, which
 * registers this object as the source, rebuilds the grid and shows or hides the empty panel.
 * Subclasses supply the cell count, the templates and the content. Activated and Deactivated
 * attach and detach the event handlers, so enhancedGrid has to be assigned before the component is
 * activated.
 */
using System.Collections;
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>
/// The base of all lists: provides the cells of a grid, fills it at once or after a delay, and forwards the grid's events to the cells.
/// </summary>
public abstract class EnhancedGridScroller : Component, IUnloadable, IGridSource
{
    public float loadDelay;
    public VirtualGrid? enhancedGrid;
    public GameObject? emptyPanel;

    /// <summary>
    /// Stays false during the whole first rebuild, so that code that fills cells can tell the first
    /// fill from later ones.
    /// </summary>
    protected bool isInitializedOnce_;

    private Routine? delayedFill_;

    /// <summary>Whether the grid has been filled. False while a delayed fill is still running.</summary>
    public bool IsInitialized { get; private set; }

    public virtual void OnInitialize(bool isDelayLoad, bool isKeepPosition)
    {
        IsInitialized = false;
        // Stop a fill that is still pending, or it would fill the grid a second time and set
        // IsInitialized too early.
        StopRoutine(delayedFill_);
        delayedFill_ = null;
        if (isDelayLoad)
        {
            delayedFill_ = StartRoutine(FillLater(isKeepPosition));
            return;
        }
        InitializeGrid(isKeepPosition);
        IsInitialized = true;
    }

    public virtual void OnPostInitialize() { }

    /// <summary>Fills the grid. Returns the number of seconds until all cells exist.</summary>
    public virtual float InitializeGrid(bool isKeepPosition)
    {
        if (!enhancedGrid.IsAlive())
            return 0;
        if (!isInitializedOnce_)
            enhancedGrid.SetSource(this);
        // The position is kept only from the second fill on: the first one begins at StartPosition
        // even if isKeepPosition is true.
        if (isInitializedOnce_ && isKeepPosition)
            enhancedGrid.RebuildKeepingPosition();
        else
            enhancedGrid.Rebuild(enhancedGrid.StartPosition);
        isInitializedOnce_ = true;
        emptyPanel?.SetActive(GetCellCount(enhancedGrid) <= 0);
        OnPostInitialize();
        return 0;
    }

    public virtual void Unload()
    {
        OnUnload();
        StopRoutine(delayedFill_);
        delayedFill_ = null;
        if (!enhancedGrid.IsAlive())
            return;
        // Loop over a copy, since unloading a cell may change the list of active cells.
        foreach (GridCell cell in enhancedGrid.ActiveCells.ToArray())
            (cell as EnhancedGridCell)?.Unload();
    }

    public virtual void OnUnload() { }

    /// <summary>
    /// The active cells are copied when the caller starts to enumerate, not when it calls this
    /// method. Later changes to the grid don't disturb the loop.
    /// </summary>
    public virtual IEnumerable<GridCell> GetActiveCells()
    {
        foreach (GridCell cell in enhancedGrid!.ActiveCells.ToArray())
            yield return cell;
    }

    public virtual GridCell? GetActiveCellByDataIndex(int dataIndex) =>
        enhancedGrid.IsAlive() ? enhancedGrid.ActiveCells.FirstOrDefault(c => c.DataIndex == dataIndex) : null;

    // The following methods provide the content of the grid.

    public abstract int GetCellCount(VirtualGrid grid);

    /// <summary>
    /// Returns the template of the content cell. GetCellProperties measures this one, even if the
    /// overload below gives the grid another object.
    /// </summary>
    public abstract EnhancedGridCell? GetCellPrefab(int dataIndex);

    public virtual GameObject? GetCellPrefab(VirtualGrid grid, int dataIndex) => GetCellPrefab(dataIndex)?.GameObject;

    public virtual GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex)
    {
        if (GetCellPrefab(dataIndex) is not { } template)
            return default;
        GridCellProperties cell = template.GetCellProperties();
        // A cell that fills its row is as wide as the grid without its padding: 380 for a width of
        // 400 and paddings of 10. The lower limit of 1 keeps the width positive if the padding
        // uses up all the room.
        float room = ((RectTransform)grid.Transform).Size.X - grid.padding.Left - grid.padding.Right;
        return template.fillsRow ? cell with { MinimumSize = cell.MinimumSize with { X = Math.Max(1, room) } } : cell;
    }

    public virtual void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout)
    { }

    // The following methods handle the events of the grid.

    public virtual void OnGridScrolled(VirtualGrid grid, Vector2 scrollPosition, Vector2 normalizedScrollPosition) { }

    public virtual void OnGridCellVisibilityChanged(VirtualGrid grid, GridCell cell, bool isVisible) =>
        (cell as EnhancedGridCell)?.OnVisibilityChanged(isVisible);

    public virtual void OnGridCellWillRecycle(VirtualGrid grid, GridCell cell) => (cell as EnhancedGridCell)?.OnGridCellWillRecycle();

    public virtual void OnGridCellDidRecycle(VirtualGrid grid, GridCell cell) => (cell as EnhancedGridCell)?.OnGridCellDidRecycle();

    public virtual void OnGridCellReused(VirtualGrid grid, GridCell cell) => (cell as EnhancedGridCell)?.OnGridCellReused();

    protected override void Activated()
    {
        if (!enhancedGrid.IsAlive())
            return;
        enhancedGrid.onScrolled += OnGridScrolled;
        enhancedGrid.onCellVisibilityChanged += OnGridCellVisibilityChanged;
        enhancedGrid.onCellWillRecycle += OnGridCellWillRecycle;
        enhancedGrid.onCellDidRecycle += OnGridCellDidRecycle;
        enhancedGrid.onCellReused += OnGridCellReused;
    }

    protected override void Deactivated()
    {
        if (!enhancedGrid.IsAlive())
            return;
        enhancedGrid.onScrolled -= OnGridScrolled;
        enhancedGrid.onCellVisibilityChanged -= OnGridCellVisibilityChanged;
        enhancedGrid.onCellWillRecycle -= OnGridCellWillRecycle;
        enhancedGrid.onCellDidRecycle -= OnGridCellDidRecycle;
        enhancedGrid.onCellReused -= OnGridCellReused;
    }

    protected override void Destroyed() => Unload();

    private IEnumerator FillLater(bool isKeepPosition)
    {
        if (loadDelay > 0)
            yield return Wait.Seconds(loadDelay);
        // The result is the time for which cells go on appearing after the fill, so IsInitialized
        // turns true only when it has passed.
        float seconds = InitializeGrid(isKeepPosition);
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
        IsInitialized = true;
    }
}
