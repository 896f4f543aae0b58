using System.Numerics;

namespace Lantern;

/// <summary>
/// A virtualized list or grid: it holds only the cells that can be seen, and reuses those that have left the window. Its data come from an
/// <see cref="IGridSource"/>. The scroll view, the clipping and the content object are added automatically.
/// </summary>
public class VirtualGrid : Component
{
    public GridFlow flow;
    public Insets padding;
    public Vector2 spacing;

    /// <summary>The maximum number of cells in each row, or in each column if the grid fills columns; 0 for as many as fit.</summary>
    public int maxPerGroup;

    /// <summary>Whether cells that don't fill the window are centred along the scroll direction, not placed at the start.</summary>
    public bool isCentred;

    /// <summary>The distance from the window, in the grid's own units, at which cells are created before they come into view.</summary>
    public float margin = 40;

    /// <summary>Called when the grid has scrolled, with the scroll position in units and as a fraction of the scroll range.</summary>
    public Action<VirtualGrid, Vector2, Vector2>? onScrolled;

    public Action<VirtualGrid, GridCell, bool>? onCellVisibilityChanged;

    public Action<VirtualGrid, GridCell>? onCellCreated, onCellReused, onCellWillRecycle, onCellDidRecycle;

    private readonly GridPlan plan = new();
    private readonly List<GridCell> active = [], pool = [];
    private readonly HashSet<int> shown = [];
    private ScrollView scroll = null!;
    private Tween jump;
    private bool isStale;

    public IGridSource? Source { get; private set; }

    /// <summary>The cells in the window or close to it, in the order of their data.</summary>
    public IReadOnlyList<GridCell> ActiveCells => active;

    /// <summary>The scroll position: 0 is left and top, 1 right and bottom.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(scroll.Range.X > 0 ? -scroll.Offset.X / scroll.Range.X : 0, scroll.Range.Y > 0 ? scroll.Offset.Y / scroll.Range.Y : 0);
        set => ScrollTo(new Vector2(-value.X * scroll.Range.X, value.Y * scroll.Range.Y));
    }

    /// <summary>The <see cref="NormalizedPosition"/> at which the first cell is in view.</summary>
    public Vector2 StartPosition => new(flow.IsRightToLeft() ? 1 : 0, flow.IsBottomToTop() ? 1 : 0);

    private RectTransform Window => (RectTransform)Transform;

    public void SetSource(IGridSource source)
    {
        Source = source;
        Prepare();
    }

    /// <summary>Lays out all cells again and scrolls to a position.</summary>
    public void Rebuild(Vector2 normalizedPosition)
    {
        LayOut(isRefill: false);
        NormalizedPosition = normalizedPosition;
        ShowVisible();
    }

    /// <summary>Lays out all cells again, and keeps the cell in the middle of the window in its place.</summary>
    public void RebuildKeepingPosition()
    {
        Vector2 middle = WindowArea.Center;
        GridCell? kept = active.MinBy(c => Vector2.DistanceSquared(plan.Cells[c.DataIndex].Area.Center, middle));
        Vector2 distance = kept == null ? default : plan.Cells[kept.DataIndex].Area.Center - middle;
        int index = kept?.DataIndex ?? 0;
        LayOut(isRefill: true);
        if (kept != null && plan.Cells.Count > 0)
            middle = plan.Cells[Math.Min(index, plan.Cells.Count - 1)].Area.Center - distance;
        Vector2 corner = middle - Window.Size / 2;
        ScrollTo(new Vector2(-corner.X, corner.Y));
        ShowVisible();
    }

    public bool IsVisible(int dataIndex) =>
        dataIndex >= 0 && dataIndex < plan.Cells.Count && plan.Cells[dataIndex].Area.Overlaps(WindowArea);

    /// <summary>
    /// Scrolls until a point of the cell lies on the same point of the window. The point is a fraction of their sizes: (0, 0) aligns the
    /// upper left corners, (0.5, 0.5) the centres.
    /// </summary>
    public void JumpTo(int dataIndex, Vector2 point = default, float seconds = 0, Ease ease = Ease.OutQuart)
    {
        if (dataIndex < 0 || dataIndex >= plan.Cells.Count)
            return;
        Rect area = plan.Cells[dataIndex].Area;
        Vector2 corner = area.Min + area.Size * point - Window.Size * point;
        Glide(new Vector2(-corner.X, corner.Y), seconds, ease);
    }

    /// <summary>Scrolls just far enough to show the whole cell.</summary>
    public void JumpToFullyVisible(int dataIndex, float seconds = 0, Ease ease = Ease.OutQuart)
    {
        if (dataIndex < 0 || dataIndex >= plan.Cells.Count)
            return;
        Rect area = plan.Cells[dataIndex].Area, window = WindowArea;
        Vector2 corner = Vector2.Min(Vector2.Max(window.Min, area.Max - window.Size), area.Min);
        Glide(new Vector2(-corner.X, corner.Y), seconds, ease);
    }

    /// <summary>Returns the template for a data index. A cell is reused only for data with the same template.</summary>
    protected virtual GameObject? GetTypeTemplate(int dataIndex) => Source!.GetCellPrefab(this, dataIndex);

    protected virtual void SetVisible(GridCell cell, bool isVisible) => cell.GameObject.SetActive(isVisible);

    protected internal override void RectChanged() => isStale = true;

    protected internal override void LateFrame()
    {
        if (Source == null || !isStale)
            return;
        isStale = false;
        RebuildKeepingPosition();
    }

    /// <summary>The part of the content that the window shows, measured from the content's upper left corner, y down.</summary>
    private Rect WindowArea => new(-scroll.Offset.X, scroll.Offset.Y, Window.Size.X, Window.Size.Y);

    private void Prepare()
    {
        if (scroll != null)
            return;
        scroll = GetComponent<ScrollView>() ?? GameObject.AddComponent<ScrollView>();
        (scroll.horizontal, scroll.vertical) = (flow.IsInColumns(), !flow.IsInColumns());
        if (GetComponent<RectClip>() == null)
            GameObject.AddComponent<RectClip>();
        if (GetComponent<Graphic>() == null)
            GameObject.AddComponent<Fill>().Color = Color.Clear;
        if (scroll.content == null)
        {
            var content = new GameObject("Content", isRect: true);
            content.Transform.SetParent(Transform, keepWorldPosition: false);
            scroll.content = content.RectTransform!;
        }
        scroll.onScrolled.AddListener(OnScrolled);
    }

    private void LayOut(bool isRefill)
    {
        isStale = false;
        jump.Stop();
        int count = Source!.GetCellCount(this);
        for (int i = active.Count - 1; i >= 0; i--)
            if (!isRefill || !active[i].IsFilledInPlace || active[i].DataIndex >= count
                || active[i].MadeFor != GetTypeTemplate(active[i].DataIndex))
                Recycle(i);
        plan.Make(count, i => Source.GetCellProperties(this, i), flow, Window.Size, padding, spacing, maxPerGroup, isCentred);
        scroll.content!.Set(new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1), scroll.Offset, plan.Size);
        for (int i = 0; i < active.Count; i++)
            Fill(active[i]);
    }

    private void OnScrolled(Vector2 offset)
    {
        ShowVisible();
        onScrolled?.Invoke(this, offset, NormalizedPosition);
    }

    private void ShowVisible()
    {
        Rect near = WindowArea;
        near = new Rect(near.X - margin, near.Y - margin, near.Width + 2 * margin, near.Height + 2 * margin);
        for (int i = active.Count - 1; i >= 0; i--)
            if (!plan.Cells[active[i].DataIndex].Area.Overlaps(near))
                Recycle(i);
        (float from, float to) = flow.IsInColumns() ? (near.X, near.XMax) : (near.Y, near.YMax);
        IReadOnlyList<GridGroupLayout> groups = plan.Groups;
        for (int g = FirstGroupBetween(from, to); g < groups.Count && groups[g].End > from && groups[g].Start < to; g++)
            for (int i = groups[g].First; i < groups[g].First + groups[g].Count; i++)
                if (!shown.Contains(i))
                    Show(i);
    }

    /// <summary>
    /// Returns the index of the first group (row or column) between two positions, by binary search. If the grid grows upwards or to the
    /// left, the groups' positions descend, so the comparison is reversed.
    /// </summary>
    private int FirstGroupBetween(float from, float to)
    {
        bool isBackwards = flow.IsInColumns() ? flow.IsRightToLeft() : flow.IsBottomToTop();
        int low = 0, high = plan.Groups.Count;
        while (low < high)
        {
            int middle = (low + high) / 2;
            GridGroupLayout group = plan.Groups[middle];
            if (isBackwards ? group.Start < to : group.End > from)
                high = middle;
            else
                low = middle + 1;
        }
        return low;
    }

    private void Show(int dataIndex)
    {
        GameObject? wanted = GetTypeTemplate(dataIndex);
        GridCell? cell = TakeFromPool(wanted, dataIndex);
        bool isReused = cell != null;
        if (!isReused && Source!.GetCellPrefab(this, dataIndex) is { } template)
            cell = GameObject.Instantiate(template, scroll.content).GetComponent<GridCell>();
        if (cell == null)
            return;
        (cell.DataIndex, cell.RepeatIndex, cell.MadeFor) = (dataIndex, dataIndex, wanted);
        int place = active.Count;
        while (place > 0 && active[place - 1].DataIndex > dataIndex)
            place--;
        active.Insert(place, cell);
        shown.Add(dataIndex);
        SetVisible(cell, true);
        if (isReused)
        {
            onCellVisibilityChanged?.Invoke(this, cell, true);
            onCellReused?.Invoke(this, cell);
        }
        else
        {
            onCellCreated?.Invoke(this, cell);
        }
        Fill(cell);
    }

    private void Fill(GridCell cell)
    {
        GridCellLayout layout = plan.Cells[cell.DataIndex];
        Place(cell.Container, layout.Area);
        Source!.UpdateCell(this, cell, cell.DataIndex, cell.DataIndex, layout, plan.Groups[layout.Group]);
    }

    /// <summary>
    /// Takes a cell from the pool, preferably the one that last showed this data: other code may still refer to that cell.
    /// </summary>
    private GridCell? TakeFromPool(GameObject? wanted, int dataIndex)
    {
        GridCell? found = null;
        foreach (GridCell cell in pool)
            if (cell.MadeFor == wanted && (found == null || cell.DataIndex == dataIndex))
                found = cell;
        if (found != null)
            pool.Remove(found);
        return found;
    }

    private void Recycle(int place)
    {
        GridCell cell = active[place];
        onCellWillRecycle?.Invoke(this, cell);
        SetVisible(cell, false);
        active.RemoveAt(place);
        shown.Remove(cell.DataIndex);
        pool.Add(cell);
        onCellVisibilityChanged?.Invoke(this, cell, false);
        onCellDidRecycle?.Invoke(this, cell);
    }

    private static void Place(RectTransform cell, Rect area)
    {
        Vector2 corner = new(0, 1), pivot = cell.Pivot;
        cell.Set(corner, corner, pivot, new Vector2(area.X + area.Width * pivot.X, -area.Y - area.Height * (1 - pivot.Y)), area.Size);
    }

    private void Glide(Vector2 offset, float seconds, Ease ease)
    {
        jump.Stop();
        if (seconds <= 0)
        {
            ScrollTo(offset);
            ShowVisible();
            return;
        }
        Vector2 from = scroll.Offset, to = Clamped(offset);
        scroll.Velocity = default;
        jump = Tween.Run(this, seconds, ease, part =>
        {
            // A drag by the player ends the jump.
            if (scroll.IsDragged)
                jump.Stop();
            else
                scroll.Offset = Vector2.Lerp(from, to, part);
        }, unscaled: true);
    }

    private void ScrollTo(Vector2 offset) => (scroll.Offset, scroll.Velocity) = (Clamped(offset), default);

    private Vector2 Clamped(Vector2 offset) => new(Math.Clamp(offset.X, -scroll.Range.X, 0), Math.Clamp(offset.Y, 0, scroll.Range.Y));
}
