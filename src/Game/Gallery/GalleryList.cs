/*
 * Feeds a scrolling grid with numbered sample cells, starting in the first frame. The data index
 * selects the prefab and also gives the number that UpdateCell shows, counted from 1.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Sample list in the <see cref="GalleryWindow"/>. Its entries use all cell types in turn.</summary>
public class GalleryList : EnhancedGridScroller
{
    public int count;
    public GalleryCell[] cellPrefabs = [];

    public override int GetCellCount(VirtualGrid grid) => count;

    /// <summary>
    /// With 3 prefabs, indices 0 to 4 use prefabs 0, 1, 2, 0, 1. The array must not be empty, since
    /// its length is the divisor.
    /// </summary>
    public override EnhancedGridCell? GetCellPrefab(int dataIndex) => cellPrefabs[dataIndex % cellPrefabs.Length];

    public override void UpdateCell(VirtualGrid grid, GridCell cell, int dataIndex, int repeatIndex, GridCellLayout cellLayout,
        GridGroupLayout groupLayout) =>
        ((GalleryCell)cell).Show(dataIndex + 1);

    protected override void FirstFrame() => OnInitialize(isDelayLoad: false, isKeepPosition: false);
}

public class GalleryCell : EnhancedGridCell
{
    public Label? number;

    internal void Show(int value)
    {
        // Twelve characters are enough for an int, as -2147483648 takes 11. The stack buffer
        // avoids creating a string here.
        Span<char> digits = stackalloc char[12];
        value.TryFormat(digits, out int length);
        number?.SetText(digits[..length]);
    }
}
