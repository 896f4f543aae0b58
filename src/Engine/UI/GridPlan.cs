using System.Numerics;

namespace Lantern;

/// <summary>Computes the place of every cell of a grid, in view or not, from the cells' sizes.</summary>
public sealed class GridPlan
{
    private readonly List<GridCellLayout> cells = [];
    private readonly List<GridGroupLayout> groups = [];

    public IReadOnlyList<GridCellLayout> Cells => cells;

    public IReadOnlyList<GridGroupLayout> Groups => groups;

    /// <summary>The size of the grid's content with its padding, but at least that of the grid's visible area.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>
    /// Fills one row after the other up to the window's width (or columns up to its height). Space left in a row goes to its cells by their
    /// weights. If even the longest row is shorter than the window, all rows are moved to the middle by the same distance, so that their
    /// first cells are aligned. If <paramref name="isCentred"/> is true, the rows are also centred vertically (columns horizontally).
    /// </summary>
    public void Make(int count, Func<int, GridCellProperties> propertiesOf, GridFlow flow, Vector2 window, Insets padding, Vector2 spacing,
        int maxPerGroup = 0, bool isCentred = false)
    {
        cells.Clear();
        groups.Clear();
        bool isInColumns = flow.IsInColumns();
        // One calculation serves rows and columns: in a column, "along" means downwards and "across" means sideways.
        float room = isInColumns ? window.Y - padding.Top - padding.Bottom : window.X - padding.Left - padding.Right;
        (float gap, float groupGap) = isInColumns ? (spacing.Y, spacing.X) : (spacing.X, spacing.Y);
        float across = 0;
        var properties = new GridCellProperties[count];
        for (int i = 0; i < count; i++)
            properties[i] = isInColumns && propertiesOf(i) is var p
                ? p with { MinimumSize = new Vector2(p.MinimumSize.Y, p.MinimumSize.X) }
                : propertiesOf(i);

        for (int first = 0; first < count;)
        {
            float length = properties[first].MinimumSize.X, thickness = properties[first].MinimumSize.Y,
                weight = properties[first].ExpansionWeight;
            int end = first + 1;
            for (; end < count && (maxPerGroup == 0 || end - first < maxPerGroup)
                && length + gap + properties[end].MinimumSize.X <= room + 0.1f; end++)
            {
                length += gap + properties[end].MinimumSize.X;
                thickness = Math.Max(thickness, properties[end].MinimumSize.Y);
                weight += properties[end].ExpansionWeight;
            }
            float spare = weight > 0 ? Math.Max(0, room - length) / weight : 0, at = 0;
            for (int i = first; i < end; i++)
            {
                float size = properties[i].MinimumSize.X + spare * properties[i].ExpansionWeight;
                cells.Add(new GridCellLayout(i, groups.Count, new Rect(at, across, size, thickness)));
                at += size + gap;
            }
            groups.Add(new GridGroupLayout(first, end - first, across, across + thickness));
            across += thickness + groupGap;
            first = end;
        }
        across = Math.Max(0, across - groupGap);
        Finish(flow, window, padding, room, across, isCentred);
    }

    private void Finish(GridFlow flow, Vector2 window, Insets padding, float room, float across, bool isCentred)
    {
        bool isInColumns = flow.IsInColumns(), isRightToLeft = flow.IsRightToLeft(), isBottomToTop = flow.IsBottomToTop();
        Size = isInColumns
            ? new Vector2(Math.Max(window.X, across + padding.Left + padding.Right), window.Y)
            : new Vector2(window.X, Math.Max(window.Y, across + padding.Top + padding.Bottom));
        if (isCentred && isInColumns)
            padding.Left += (Size.X - across - padding.Left - padding.Right) / 2;
        else if (isCentred)
            padding.Top += (Size.Y - across - padding.Top - padding.Bottom) / 2;
        float widest = 0;
        foreach (GridCellLayout cell in cells)
            widest = Math.Max(widest, cell.Area.XMax);
        float indent = Math.Max(0, (room - widest) / 2);
        for (int i = 0; i < cells.Count; i++)
        {
            Rect a = cells[i].Area;
            Rect placed = isInColumns
                ? new Rect(padding.Left + a.Y, padding.Top + indent + a.X, a.Height, a.Width)
                : new Rect(padding.Left + indent + a.X, padding.Top + a.Y, a.Width, a.Height);
            if (isRightToLeft)
                placed = placed with { X = Size.X - placed.XMax };
            if (isBottomToTop)
                placed = placed with { Y = Size.Y - placed.YMax };
            cells[i] = cells[i] with { Area = placed };
        }
        for (int i = 0; i < groups.Count; i++)
        {
            float start = groups[i].Start + (isInColumns ? padding.Left : padding.Top), end = start + groups[i].End - groups[i].Start;
            if (isInColumns ? isRightToLeft : isBottomToTop)
                (start, end) = isInColumns ? (Size.X - end, Size.X - start) : (Size.Y - end, Size.Y - start);
            groups[i] = groups[i] with { Start = start, End = end };
        }
    }
}
