/*
 * Lets the base class draw the image and then changes the vertices that it has just added to the
 * batch. Draw first moves the corners if the image is skewed, then mirrors the texture
 * coordinates. The properties only store values, which the next Draw reads.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.UI;

/// <summary>An image that can be mirrored, and pulled out of square by its four corners.</summary>
public class UIImage : Image
{
    [Configured] private bool m_flipX, m_flipY, m_skew;

    // In halves of the rectangle's width and height, from its pivot.
    [Configured] private Vector2 m_botLeft = new(-1, -1), m_topLeft = new(-1, 1), m_topRight = new(1, 1), m_botRight = new(1, -1);

    public bool flipX { get => m_flipX; set => m_flipX = value; }

    public bool flipY { get => m_flipY; set => m_flipY = value; }

    public bool skew { get => m_skew; set => m_skew = value; }

    public Vector2 botLeft { get => m_botLeft; set => m_botLeft = value; }

    public Vector2 topLeft { get => m_topLeft; set => m_topLeft = value; }

    public Vector2 topRight { get => m_topRight; set => m_topRight = value; }

    public Vector2 botRight { get => m_botRight; set => m_botRight = value; }

    public override void Draw(SpriteBatch batch, float alpha)
    {
        // Remembered before the base class draws, so that only this image's vertices are changed
        // and not those already in the batch.
        int first = batch.QuadCount;
        base.Draw(batch, alpha);
        Span<Vertex> corners = batch.CornersSince(first);
        if (m_skew && corners.Length >= 4)
        {
            Vector2 half = Rect.Size / 2;
            Matrix3x2 place = Transform.WorldMatrix;
            // For a rectangle of 200 by 100, half is (100, 50), so (-1, -1) becomes (-100, -50)
            // before the world matrix places it.
            corners[0].Position = Vector2.Transform(m_botLeft * half, place);
            corners[1].Position = Vector2.Transform(m_topLeft * half, place);
            corners[2].Position = Vector2.Transform(m_topRight * half, place);
            corners[3].Position = Vector2.Transform(m_botRight * half, place);
        }
        if (!m_flipX && !m_flipY || Sprite is not { } sprite)
            return;
        // Subtracting from the sum of both edges swaps them: with edges 0.25 and 0.5 the sum is
        // 0.75, so 0.25 becomes 0.5 and 0.5 becomes 0.25.
        Vector2 both = sprite.UvMin + sprite.UvMax;
        foreach (ref Vertex corner in corners)
            corner.Uv = new Vector2(m_flipX ? both.X - corner.Uv.X : corner.Uv.X, m_flipY ? both.Y - corner.Uv.Y : corner.Uv.Y);
    }
}
