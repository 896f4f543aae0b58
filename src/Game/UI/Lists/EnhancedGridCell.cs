using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>A cell that is hidden through a group instead of being switched off.</summary>
public interface ITolEnhancedGridCell
{
    CanvasGroup? ContainerCanvasGroup { get; set; }
}

/// <summary>The base of all cells of the game's lists.</summary>
public class EnhancedGridCell : GridCell, IUnloadable, ITolEnhancedGridCell
{
    /// <summary>0 takes the size that the template was drawn with.</summary>
    public Vector2 cellSize;

    public float expansionWeight;

    /// <summary>Has a row of its own, however wide the list is: titles.</summary>
    public bool fillsRow;

    public CanvasGroup? ContainerCanvasGroup { get; set; }

    /// <summary>Kept here by the rules: where the cell's badges come from.</summary>
    public UIObjectPool? AlertPool { get; set; }

    public virtual void Unload()
    {
        if (ContainerCanvasGroup.IsAlive())
            ContainerCanvasGroup.Alpha = 0;
        OnUnload();
    }

    public virtual void OnUnload() { }

    public virtual GridCellProperties GetCellProperties() => new(cellSize == default ? Container.Size : cellSize, expansionWeight);

    /// <summary>Draws a shown cell anew.</summary>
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
