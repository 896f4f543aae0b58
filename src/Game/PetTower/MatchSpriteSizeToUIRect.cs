using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Keeps a sprite in the world centred on a rectangle of the interface, and can also give it the rectangle's width and height.
/// </summary>
public class MatchSpriteSizeToUIRect : Component
{
    private const float Near = 1e-10f;

    public RectTransform? targetRect;
    public bool resizeX, resizeY;

    [RuntimeOnly] public SpriteRenderer? spriteRenderer;

    /// <summary>The rectangle's corners when the sprite was last adjusted.</summary>
    [RuntimeOnly] public Vector3 topRight, botLeft;

    protected override void Created() => spriteRenderer = GetComponent<SpriteRenderer>();

    protected override void LateFrame()
    {
        if (targetRect == null)
            return;
        Rect area = targetRect.GetWorldRect();
        Vector3 top = new(area.Max, 0), bottom = new(area.Min, 0);
        if (Vector3.DistanceSquared(top, topRight) < Near && Vector3.DistanceSquared(bottom, botLeft) < Near)
            return;
        (topRight, botLeft) = (top, bottom);
        Transform.Position = new Vector3(area.Center, Transform.Position.Z);
        if (spriteRenderer == null || !resizeX && !resizeY)
            return;
        Vector2 now = spriteRenderer.DrawnSize == Vector2.Zero ? spriteRenderer.Sprite?.Size ?? default : spriteRenderer.DrawnSize;
        Vector2 full = area.Size * Sprite.UnitsPerWorld / new Vector2(Transform.LossyScale.X, Transform.LossyScale.Y);
        spriteRenderer.DrawnSize = new Vector2(resizeX ? full.X : now.X, resizeY ? full.Y : now.Y);
    }
}
