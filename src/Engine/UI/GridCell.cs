using System.Numerics;

namespace Lantern;

/// <summary>What a cell needs at least, and its share of the room that is left in its row.</summary>
public readonly record struct GridCellProperties(Vector2 MinimumSize, float ExpansionWeight);

/// <summary>Where a cell lies, from the content's upper left corner and downwards, and in which row or column.</summary>
public readonly record struct GridCellLayout(int DataIndex, int Group, Rect Area);

/// <summary>A row or column: its first cell, how many there are, and where it begins and ends across the flow.</summary>
public readonly record struct GridGroupLayout(int First, int Count, float Start, float End);

/// <summary>A cell of a <see cref="VirtualGrid"/>: made once, shown again and again for other data.</summary>
public class GridCell : Component
{
    [RuntimeOnly] public int DataIndex;

    /// <summary>Counts on where a list repeats itself without end; else the same as the data index.</summary>
    [RuntimeOnly] public int RepeatIndex;

    /// <summary>Cells are used again only where the same template is wanted.</summary>
    internal GameObject? MadeFor;

    /// <summary>When its list is built anew it stays where it is, and only hears what it holds now.</summary>
    public virtual bool IsFilledInPlace => false;

    public RectTransform Container => (RectTransform)Transform;
}

/// <summary>Tells a grid what to show.</summary>
public interface IGridSource
{
    int GetCellCount(VirtualGrid grid);

    GameObject? GetCellPrefab(VirtualGrid grid, int dataIndex);

    GridCellProperties GetCellProperties(VirtualGrid grid, int dataIndex);

    /// <summary>Fills a cell that has just come into view.</summary>
    void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout);
}
