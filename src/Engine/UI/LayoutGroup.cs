using System.Numerics;

namespace Lantern;

/// <summary>How a layout group places the child that has this component.</summary>
public sealed class LayoutElement : Component
{
    public bool ignoreLayout;

    /// <summary>The child's weight when the group's spare space is shared out; 0 keeps its size.</summary>
    public float flexible;

    /// <summary>The child's fixed width and height; 0 to keep its own.</summary>
    public Vector2 preferred;
}

/// <summary>Places the active children of a rectangle.</summary>
public abstract class LayoutGroup : Component
{
    public Insets padding;
    public TextAnchor align = TextAnchor.TopLeft;

    /// <summary>Whether the group becomes as wide, or as high, as its content.</summary>
    public bool fitWidth, fitHeight;

    private readonly List<RectTransform> children = [];

    protected RectTransform Rect => (RectTransform)Transform;

    protected IReadOnlyList<RectTransform> Children => children;

    protected internal override void Activated() => Layouts.Mark(Transform);

    protected internal override void RectChanged() => Layouts.Mark(Transform);

    internal void Rebuild()
    {
        children.Clear();
        for (int i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.GetChild(i) is not RectTransform child || !child.GameObject.IsActive
                || child.GetComponent<LayoutElement>() is { ignoreLayout: true })
                continue;
            child.GetComponent<LayoutGroup>()?.Rebuild();
            if (child.GetComponent<FitText>() is { IsActiveAndEnabled: true } fit)
                fit.Apply();
            children.Add(child);
        }
        Vector2 content = Arrange();
        Vector2 size = Rect.Size;
        if (fitWidth)
            size.X = content.X + padding.Left + padding.Right;
        if (fitHeight)
            size.Y = content.Y + padding.Top + padding.Bottom;
        if (size == Rect.Size)
            return;
        Rect.SetSize(size);
        Arrange();
    }

    /// <summary>Places the children and returns how much room they take without padding.</summary>
    protected abstract Vector2 Arrange();

    protected static Vector2 SizeOf(RectTransform child)
    {
        Vector2 size = child.Size;
        if (child.GetComponent<LayoutElement>() is { } element)
            size = new Vector2(element.preferred.X > 0 ? element.preferred.X : size.X,
                element.preferred.Y > 0 ? element.preferred.Y : size.Y);
        return size;
    }

    /// <summary>Places a child so that its lower left corner is at a point, measured from the group's lower left corner.</summary>
    protected void Place(RectTransform child, Vector2 corner, Vector2 size) =>
        child.Set(Vector2.Zero, Vector2.Zero, child.Pivot, corner + size * child.Pivot, size);

    /// <summary>
    /// Returns where content of a given length starts in the available space: at its start (side 0), in its middle (1) or at its end (2).
    /// </summary>
    protected static float Start(float room, float length, int side) =>
        side switch { 0 => 0, 1 => (room - length) / 2, _ => room - length };
}

/// <summary>Places the children in a row or a column.</summary>
public sealed class StackLayout : LayoutGroup
{
    public bool vertical;
    public float spacing;

    /// <summary>Whether children become as high as the group in a row, or as wide as the group in a column.</summary>
    public bool stretch;

    protected override Vector2 Arrange()
    {
        Vector2 room = new(Rect.Size.X - padding.Left - padding.Right, Rect.Size.Y - padding.Top - padding.Bottom);
        float length = spacing * Math.Max(0, Children.Count - 1), across = 0, flexible = 0;
        foreach (RectTransform child in Children)
        {
            Vector2 size = SizeOf(child);
            length += vertical ? size.Y : size.X;
            across = Math.Max(across, vertical ? size.X : size.Y);
            flexible += child.GetComponent<LayoutElement>()?.flexible ?? 0;
        }
        float spare = flexible > 0 ? Math.Max(0, (vertical ? room.Y : room.X) - length) / flexible : 0;
        (int column, int row) = ((int)align % 3, (int)align / 3);
        float at = spare > 0 ? 0 : vertical ? Start(room.Y, length, row) : Start(room.X, length, column);
        foreach (RectTransform child in Children)
        {
            Vector2 size = SizeOf(child);
            float extra = spare * (child.GetComponent<LayoutElement>()?.flexible ?? 0);
            if (vertical)
            {
                size = new Vector2(stretch ? room.X : size.X, size.Y + extra);
                Place(child, new Vector2(padding.Left + Start(room.X, size.X, column), padding.Bottom + room.Y - at - size.Y), size);
                at += size.Y + spacing;
            }
            else
            {
                size = new Vector2(size.X + extra, stretch ? room.Y : size.Y);
                Place(child, new Vector2(padding.Left + at, padding.Bottom + room.Y - Start(room.Y, size.Y, row) - size.Y), size);
                at += size.X + spacing;
            }
        }
        return vertical ? new Vector2(across, length) : new Vector2(length, across);
    }
}

/// <summary>Places the children in rows of equal cells.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 cellSize = new(100);
    public Vector2 spacing;

    /// <summary>The number of columns; 0 for as many as fit.</summary>
    public int columns;

    protected override Vector2 Arrange()
    {
        float room = Rect.Size.X - padding.Left - padding.Right;
        int perRow = columns > 0 ? columns : Math.Max(1, (int)((room + spacing.X + 0.5f) / (cellSize.X + spacing.X)));
        int rows = (Children.Count + perRow - 1) / perRow;
        float width = Math.Min(perRow, Children.Count) * (cellSize.X + spacing.X) - spacing.X,
            height = rows * (cellSize.Y + spacing.Y) - spacing.Y;
        float top = Rect.Size.Y - padding.Top;
        for (int i = 0; i < Children.Count; i++)
        {
            // Each row is aligned by its own number of cells, since the last one may not be full.
            int inRow = Math.Min(perRow, Children.Count - i / perRow * perRow);
            float left = padding.Left + Start(room, inRow * (cellSize.X + spacing.X) - spacing.X, (int)align % 3);
            Place(Children[i], new Vector2(left + i % perRow * (cellSize.X + spacing.X),
                top - i / perRow * (cellSize.Y + spacing.Y) - cellSize.Y), cellSize);
        }
        return new Vector2(Math.Max(0, width), Math.Max(0, height));
    }
}

/// <summary>Makes a label's rectangle as large as its text, up to a maximum width.</summary>
public sealed class FitText : Component
{
    public bool width = true, height;
    public Vector2 room;

    /// <summary>
    /// The maximum width of the rectangle; 0 for none. Longer text can wrap if <see cref="height"/> is true; otherwise it can only shrink.
    /// </summary>
    public float maxWidth;

    protected internal override void Activated() => Layouts.Mark(Transform);

    internal void Apply()
    {
        if (GetComponent<Label>() is not { } label)
            return;
        Vector2 wanted = label.PreferredSize(height && !width ? label.Rect.Size.X : height ? maxWidth : 0) + room;
        if (maxWidth > 0)
            wanted.X = Math.Min(wanted.X, maxWidth);
        label.Rect.SetSize(new Vector2(width ? wanted.X : label.Rect.Size.X, height ? wanted.Y : label.Rect.Size.Y));
    }
}
