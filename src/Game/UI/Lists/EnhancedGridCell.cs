using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>A cell that is hidden by its canvas group instead of being deactivated.</summary>
public interface ITolEnhancedGridCell
{
    CanvasGroup? ContainerCanvasGroup { get; set; }
}

/// <summary>The base of all cells of the game's lists.</summary>
public class EnhancedGridCell : GridCell, IUnloadable, ITolEnhancedGridCell
{
    /// <summary>Minimum size of the cell; zero for the size of its template.</summary>
    public Vector2 cellSize;

    public float expansionWeight;

    /// <summary>Whether the cell takes a whole row, as titles do.</summary>
    public bool fillsRow;

    public CanvasGroup? ContainerCanvasGroup { get; set; }

    /// <summary>A pool for the cell's badges, for downloaded logic modules: the game itself doesn't use it.</summary>
    public UIObjectPool? AlertPool { get; set; }

    public virtual void Unload()
    {
        if (ContainerCanvasGroup.IsAlive())
            ContainerCanvasGroup.Alpha = 0;
        OnUnload();
    }

    public virtual void OnUnload() { }

    public virtual GridCellProperties GetCellProperties() => new(cellSize == default ? Container.Size : cellSize, expansionWeight);

    /// <summary>Updates what the cell shows, after the data have changed while it is visible.</summary>
    public virtual void Refresh() { }

    public virtual void OnVisibilityChanged(bool isVisible) { }

    public virtual void OnGridCellWillRecycle() { }

    public virtual void OnGridCellDidRecycle() => Unload();

    public virtual void OnGridCellReused() { }

    protected override void Destroyed() => Unload();
}

/// <summary>A cell that is one large button.</summary>
public class EnhancedGridButtonCell : EnhancedGridCell
{
    public UIButton? button;
    public Action? onClick;

    public virtual void OnButtonClick() => onClick?.Invoke();
}
