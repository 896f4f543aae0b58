using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>An image that can be mirrored, and distorted by moving its four corners.</summary>
public class UIImage : Image
{
    /// <summary>Whether the image is distorted: drawn between the four corners set below instead of in its rectangle.</summary>
    public bool skew;

    /// <summary>
    /// The corners of the distorted image, in half widths and half heights of the rectangle from its pivot. With a centred pivot, the
    /// defaults match the rectangle.
    /// </summary>
    public Vector2 botLeft = new(-1, -1), topLeft = new(-1, 1), topRight = new(1, 1), botRight = new(1, -1);

    public bool flipX { get => FlipX; set => FlipX = value; }

    public bool flipY { get => FlipY; set => FlipY = value; }

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (!skew || Sprite is not { } sprite)
        {
            base.Draw(batch, alpha);
            return;
        }
        Span<Vertex> corners = batch.Quads(sprite.Texture, 1, out uint slot, Effect);
        uint tint = Tint(alpha * Fade);
        Matrix3x2 matrix = Transform.WorldMatrix;
        for (int i = 0; i < corners.Length; i++)
        {
            // The corners are numbered clockwise from the lower left one.
            Vector2 part = new(i / 2, i is 1 or 2 ? 1 : 0);
            Vector2 drawn = new(FlipX ? 1 - part.X : part.X, FlipY ? part.Y : 1 - part.Y);
            corners[i] = new Vertex
            {
                Position = Vector2.Transform(PlaceOf((sprite.Area.Min + part * sprite.Area.Size - sprite.Canvas.Min) / sprite.Size),
                    matrix),
                Uv = sprite.UvMin + drawn * (sprite.UvMax - sprite.UvMin),
                Color = tint,
                Slot = slot,
            };
        }
    }

    /// <summary>
    /// Returns the local position at which a point of the sprite is drawn, by interpolating between the four corners. The point is given
    /// from (0, 0) at the lower left to (1, 1) at the upper right.
    /// </summary>
    private Vector2 PlaceOf(Vector2 part) =>
        Vector2.Lerp(Vector2.Lerp(botLeft, botRight, part.X), Vector2.Lerp(topLeft, topRight, part.X), part.Y) * Rect.Size / 2;
}
