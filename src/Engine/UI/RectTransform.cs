using System.Numerics;

namespace Lantern;

/// <summary>
/// A rectangle that is laid out relative to its parent's: the anchors name two points of the parent as fractions, the offsets are the
/// distances of the rectangle's corners from them. When the parent's size changes, the rectangle follows at once.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f);
    private Vector2 anchoredPosition, sizeDelta = new(100, 100);
    private Vector2 size = new(100, 100);

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set { anchorMin = value; Refresh(); }
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set { anchorMax = value; Refresh(); }
    }

    public Vector2 Pivot
    {
        get => pivot;
        set => Set(anchorMin, anchorMax, value, anchoredPosition, sizeDelta);
    }

    /// <summary>The position of the pivot, measured from where it would be if the rectangle filled the area between its anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set { anchoredPosition = value; Refresh(); }
    }

    /// <summary>How much larger the rectangle is than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set { sizeDelta = value; Refresh(); }
    }

    /// <summary>The lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            Vector2 change = value - OffsetMin;
            sizeDelta -= change;
            anchoredPosition += change * (Vector2.One - pivot);
            Refresh();
        }
    }

    /// <summary>The upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            Vector2 change = value - OffsetMax;
            sizeDelta += change;
            anchoredPosition += change * pivot;
            Refresh();
        }
    }

    public Vector2 Size => size;

    /// <summary>The rectangle in the object's own units, the pivot at (0, 0).</summary>
    public Rect Rect => new(-size.X * pivot.X, -size.Y * pivot.Y, size.X, size.Y);

    protected override Vector2 Middle => size * (new Vector2(0.5f) - pivot);

    /// <summary>Returns the corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        Rect r = Rect;
        corners[0] = TransformPoint(new Vector3(r.X, r.Y, 0));
        corners[1] = TransformPoint(new Vector3(r.X, r.YMax, 0));
        corners[2] = TransformPoint(new Vector3(r.XMax, r.YMax, 0));
        corners[3] = TransformPoint(new Vector3(r.XMax, r.Y, 0));
    }

    /// <summary>Sets the size along one axis (0 = width, 1 = height) and leaves the anchors as they are.</summary>
    public void SetSizeWithCurrentAnchors(int axis, float length)
    {
        Vector2 between = (anchorMax - anchorMin) * ParentSize;
        if (axis == 0)
            SizeDelta = sizeDelta with { X = length - between.X };
        else
            SizeDelta = sizeDelta with { Y = length - between.Y };
    }

    public void SetSize(Vector2 wanted) => SizeDelta = wanted - (anchorMax - anchorMin) * ParentSize;

    /// <summary>Fills the parent completely.</summary>
    public void Stretch()
    {
        anchorMin = Vector2.Zero;
        anchorMax = Vector2.One;
        anchoredPosition = sizeDelta = Vector2.Zero;
        Refresh();
    }

    /// <summary>
    /// Sets the anchors, the pivot, <see cref="AnchoredPosition"/> and <see cref="SizeDelta"/> together, so that the rectangle is updated
    /// only once.
    /// </summary>
    public void Set(Vector2 min, Vector2 max, Vector2 pivotPoint, Vector2 position, Vector2 delta)
    {
        bool isPivotMoved = pivot != pivotPoint;
        (anchorMin, anchorMax, pivot, anchoredPosition, sizeDelta) = (min, max, pivotPoint, position, delta);
        Refresh(isPivotMoved);
    }

    private Vector2 ParentSize => Parent is RectTransform parent ? parent.size : Vector2.Zero;

    /// <summary>The point of the parent from which <see cref="AnchoredPosition"/> is measured, in the parent's units.</summary>
    private Vector2 Reference
    {
        get
        {
            if (Parent is not RectTransform parent)
                return Vector2.Zero;
            Vector2 share = anchorMin + (anchorMax - anchorMin) * pivot;
            return (share - parent.pivot) * parent.size;
        }
    }

    private void Refresh(bool isPivotMoved = false)
    {
        Vector2 newSize = (anchorMax - anchorMin) * ParentSize + sizeDelta;
        PlaceByLayout(Reference + anchoredPosition);
        if (newSize == size)
        {
            // If the size stays the same, children only move if the pivot has moved: their positions are relative to it.
            if (isPivotMoved)
                RefreshChildren();
            return;
        }
        size = newSize;
        MarkMoved();
        RefreshChildren();
        if (GameObject.IsTemplate)
            return;
        // While layouts run, the size is being set by a layout group, which needn't be marked again.
        if (!Layouts.IsRunning)
            Layouts.Mark(this);
        for (int i = 0; i < GameObject.Components.Count; i++)
            if (GameObject.Components[i].LifeStage != Stage.New)
                GameObject.Call(GameObject.Components[i], static c => c.RectChanged(), nameof(RectChanged));
    }

    private void RefreshChildren()
    {
        for (int i = 0; i < ChildCount; i++)
            if (GetChild(i) is RectTransform child)
                child.Refresh();
    }

    protected override void ChildrenChanged()
    {
        if (!GameObject.IsTemplate)
            Layouts.Mark(this);
    }

    protected override void LocalPositionSet() => anchoredPosition = new Vector2(LocalPosition.X, LocalPosition.Y) - Reference;

    protected override void ParentReplaced() => Refresh();
}
