/*
 * Provides two components for the tower's interface: a scroll view that ignores drags on demand,
 * and a sprite that follows a rectangle of the screen.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A scroll view that the player can't drag while it is blocked.</summary>
public class BlockScrollRectDrag : ScrollView
{
    /// <summary>
    /// Blocked from the start, so dragging works only after this is set to false.
    /// </summary>
    public bool blockDrag = true;

    public override void OnBeginDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnBeginDrag(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnDrag(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (!blockDrag)
            base.OnEndDrag(e);
    }
}

/// <summary>Keeps a picture of the world as large as a rectangle of the screen, and in its middle.</summary>
public class MatchSpriteSizeToUIRect : Component
{
    public RectTransform? targetRect;
    public bool resizeX, resizeY;
    public SpriteRenderer? spriteRenderer;

    private Vector3 topRight, botLeft;

    protected override void Created() => spriteRenderer = GetComponent<SpriteRenderer>();

    protected override void LateFrame()
    {
        if (!targetRect.IsAlive() || !spriteRenderer.IsAlive())
            return;
        Span<Vector3> corners = stackalloc Vector3[4];
        targetRect.GetWorldCorners(corners);
        // Squared distances: 1e-10 means that a corner moved by less than 0.00001. While both
        // corners stay put, the work below is skipped, so the resize flags are read again only
        // after the rectangle has moved.
        if (Vector3.DistanceSquared(corners[2], topRight) < 1e-10f && Vector3.DistanceSquared(corners[0], botLeft) < 1e-10f)
            return;
        (botLeft, topRight) = (corners[0], corners[2]);
        Transform.Position = new Vector3((topRight.X + botLeft.X) / 2, (topRight.Y + botLeft.Y) / 2, Transform.Position.Z);
        Vector3 scale = spriteRenderer.Transform.LossyScale;
        // A drawn size of zero means that none was set, so the sprite's own size is used. An axis
        // that is not resized keeps this value.
        Vector2 drawn = spriteRenderer.DrawnSize == Vector2.Zero && spriteRenderer.Sprite is { } sprite ? sprite.Size : spriteRenderer.DrawnSize;
        // Dividing by the scale cancels what the transform adds. A width of 4 at scale 2 gives 2
        // times Sprite.UnitsPerWorld.
        spriteRenderer.DrawnSize = new Vector2(
            resizeX ? (topRight.X - botLeft.X) / scale.X * Sprite.UnitsPerWorld : drawn.X, resizeY ? (topRight.Y - botLeft.Y) / scale.Y * Sprite.UnitsPerWorld : drawn.Y);
    }
}
