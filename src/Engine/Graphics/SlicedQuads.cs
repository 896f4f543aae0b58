using System.Numerics;

namespace Lantern;

/// <summary>
/// Draws stretched (nine-slice) sprites: corners keep their size, edges are repeated a whole number of times (stretched a little to fit),
/// the centre is stretched. A sprite without a border is tiled or stretched as a whole.
/// </summary>
public static class SlicedQuads
{
    public static void Draw(SpriteBatch batch, Sprite sprite, in Rect area, bool isTiled, in Matrix3x2 matrix, uint color,
        Effect effect = Effect.None)
    {
        Insets b = sprite.Border;
        if (b == default)
        {
            if (isTiled)
                Fill(batch, sprite, area, sprite.UvMin, sprite.UvMax, sprite.Size, matrix, color, effect);
            else
                batch.Quad(sprite.Texture, area, sprite.UvMin, sprite.UvMax, matrix, color, effect);
            return;
        }
        // If the rectangle is too small for the corners, all of them shrink evenly.
        float shrink = Math.Min(1, Math.Min(area.Width / Math.Max(1, b.Left + b.Right), area.Height / Math.Max(1, b.Top + b.Bottom)));
        Span<float> xs = [area.X, area.X + b.Left * shrink, area.XMax - b.Right * shrink, area.XMax];
        Span<float> ys = [area.YMax, area.YMax - b.Top * shrink, area.Y + b.Bottom * shrink, area.Y];
        Vector2 perUnit = (sprite.UvMax - sprite.UvMin) / sprite.Size;
        Span<float> us = [sprite.UvMin.X, sprite.UvMin.X + b.Left * perUnit.X, sprite.UvMax.X - b.Right * perUnit.X, sprite.UvMax.X];
        Span<float> vs = [sprite.UvMin.Y, sprite.UvMin.Y + b.Top * perUnit.Y, sprite.UvMax.Y - b.Bottom * perUnit.Y, sprite.UvMax.Y];
        var middle = new Vector2(sprite.Size.X - b.Left - b.Right, sprite.Size.Y - b.Top - b.Bottom);
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                Rect part = Rect.FromMinMax(new Vector2(xs[column], ys[row + 1]), new Vector2(xs[column + 1], ys[row]));
                if (part.Width <= 0.01f || part.Height <= 0.01f)
                    continue;
                var uvMin = new Vector2(us[column], vs[row]);
                var uvMax = new Vector2(us[column + 1], vs[row + 1]);
                var tile = new Vector2(column == 1 && row != 1 ? middle.X : 0, row == 1 && column != 1 ? middle.Y : 0);
                // An edge that is much shorter than its texture shows only a part of it: thin lines in a squeezed texture would fade.
                if (part.Width < tile.X / 2)
                    uvMax.X = uvMin.X + (uvMax.X - uvMin.X) * part.Width / tile.X;
                if (part.Height < tile.Y / 2)
                    uvMax.Y = uvMin.Y + (uvMax.Y - uvMin.Y) * part.Height / tile.Y;
                Fill(batch, sprite, part, uvMin, uvMax, tile, matrix, color, effect);
            }
        }
    }

    /// <summary>
    /// Fills an area with a part of the sprite. The part is repeated along each axis for which <paramref name="tile"/> contains a length,
    /// and stretched along an axis without one.
    /// </summary>
    private static void Fill(SpriteBatch batch, Sprite sprite, in Rect area, Vector2 uvMin, Vector2 uvMax, Vector2 tile,
        in Matrix3x2 matrix, uint color, Effect effect)
    {
        int columns = tile.X > 1 ? Math.Max(1, (int)MathF.Round(area.Width / tile.X)) : 1;
        int rows = tile.Y > 1 ? Math.Max(1, (int)MathF.Round(area.Height / tile.Y)) : 1;
        float width = area.Width / columns, height = area.Height / rows;
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
                batch.Quad(sprite.Texture, new Rect(area.X + x * width, area.Y + y * height, width, height), uvMin, uvMax, matrix, color,
                    effect);
    }
}
