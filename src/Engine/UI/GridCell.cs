using System.Numerics;

namespace Lantern;

/// <summary>The minimum size of a cell, and its weight when the space left in its row is shared out.</summary>
public readonly record struct GridCellProperties(Vector2 MinimumSize, float ExpansionWeight);

/// <summary>
/// The place of a cell: the index of its data, the index of its row or column, and its area, measured downwards from the content's upper
/// left corner.
/// </summary>
public readonly record struct GridCellLayout(int DataIndex, int Group, Rect Area);

/// <summary>A row or column: the index of its first cell, its number of cells, and its start and end along the scroll direction.</summary>
public readonly record struct GridGroupLayout(int First, int Count, float Start, float End);

/// <summary>A cell of a <see cref="VirtualGrid"/>. Cells are pooled and reused for other data.</summary>
public class GridCell : Component
{
    [RuntimeOnly] public int DataIndex;

    /// <summary>The position in a list that repeats its data endlessly. No list does, so this always equals DataIndex.</summary>
    [RuntimeOnly] public int RepeatIndex;

    /// <summary>The template that the cell was made from. The cell is reused only for data with the same template.</summary>
    internal GameObject? MadeFor;

    /// <summary>Whether the cell stays in place when its list is rebuilt, and is only filled again.</summary>
    public virtual bool IsFilledInPlace => false;

    public RectTransform Container => (RectTransform)Transform;
}

/// <summary>The data source of a grid: provides its cells and their content.</summary>
public interface IGridSource
{
    int GetCellCount(VirtualGrid grid);

    GameObject? GetCellPrefab(VirtualGrid grid, int dataIndex);

    GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex);

    /// <summary>Fills a cell with its content when it is shown, and again after each new layout of the grid.</summary>
    void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout);
}
