using System.Numerics;

namespace Lantern;

public enum ImageMode
{
    /// <summary>
    /// The whole sprite is stretched to the rectangle or, with <see cref="Image.KeepAspect"/>, made as large as fits into it undistorted.
    /// </summary>
    Simple,
    /// <summary>Nine-slice: the corners keep their size, the edges and the centre are stretched to fill the rest.</summary>
    Sliced,
    Tiled,
}

/// <summary>The direction in which an image is filled. Clockwise begins at the top.</summary>
public enum FillDirection { None, Right, Up, Left, Down, Clockwise }

/// <summary>Shows a sprite in a rectangle. A sprite with a border is a nine-slice even in <see cref="ImageMode.Simple"/>.</summary>
public class Image : Graphic
{
    [Configured] private Sprite? sprite;
    [Configured] private ImageMode mode = ImageMode.Simple;
    [Configured] private bool keepAspect;
    [Configured] private float pixelScale = 1f;
    [Configured] private FillDirection fillDirection;
    [Configured] private float fillAmount = 1f;
    [Configured] private Effect effect;
    [Configured] private bool flipX;
    [Configured] private bool flipY;

    public Sprite? Sprite { get => sprite; set => sprite = value; }

    public ImageMode Mode { get => mode; set => mode = value; }

    public bool KeepAspect { get => keepAspect; set => keepAspect = value; }

    /// <summary>The scale of a sliced sprite's border; 1 is its own size.</summary>
    public float PixelScale { get => pixelScale; set => pixelScale = value; }

    public FillDirection FillDirection { get => fillDirection; set => fillDirection = value; }

    /// <summary>The share of the image that is shown, measured along <see cref="FillDirection"/>.</summary>
    public float FillAmount { get => fillAmount; set => fillAmount = Math.Clamp(value, 0f, 1f); }

    public Effect Effect { get => effect; set => effect = value; }

    public bool FlipX { get => flipX; set => flipX = value; }

    /// <summary>Whether the sprite is shown upside down, within its rectangle.</summary>
    public bool FlipY { get => flipY; set => flipY = value; }

    /// <summary>Makes the rectangle as large as the sprite, including its transparent margins.</summary>
    public void SetNativeSize()
    {
        if (sprite != null)
            Rect.SetSize(sprite.Size);
    }

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (sprite == null || fillAmount <= 0)
            return;
        Matrix3x2 matrix = Transform.WorldMatrix;
        if (flipX)
            (matrix.M11, matrix.M12) = (-matrix.M11, -matrix.M12);
        Rect area = Rect.Rect;
        if (flipY)
            matrix = Matrix3x2.CreateScale(1, -1, area.Center) * matrix;
        uint tint = Tint(alpha * Fade);
        if (mode != ImageMode.Simple || sprite.Border != default)
        {
            DrawSliced(batch, area, matrix, tint);
            return;
        }
        Vector2 scale = new(area.Width / sprite.Size.X, area.Height / sprite.Size.Y);
        if (keepAspect)
            scale = new Vector2(Math.Min(scale.X, scale.Y));
        // The texture holds the sprite without its transparent margins, so place it as if they were still there.
        Vector2 corner = area.Center - sprite.Size * scale / 2 - sprite.Canvas.Min * scale;
        Rect drawn = new(corner.X + sprite.Area.X * scale.X, corner.Y + sprite.Area.Y * scale.Y, sprite.Area.Width * scale.X,
            sprite.Area.Height * scale.Y);
        (Vector2 uvMin, Vector2 uvMax) = (sprite.UvMin, sprite.UvMax);
        if (fillDirection == FillDirection.Clockwise && fillAmount < 1)
        {
            DrawPie(batch, drawn, uvMin, uvMax, matrix, tint);
            return;
        }
        if (fillDirection != FillDirection.None && fillAmount < 1)
            Cut(ref drawn, ref uvMin, ref uvMax);
        batch.Quad(sprite.Texture, drawn, uvMin, uvMax, matrix, tint, effect);
    }

    private void DrawSliced(SpriteBatch batch, Rect area, Matrix3x2 matrix, uint tint)
    {
        // Both ends of the sprite are always drawn whole, however small the filled part is.
        if (fillDirection is FillDirection.Right)
            area = area with { Width = Filled(area.Width, sprite!.Border.Left + sprite.Border.Right) };
        else if (fillDirection is FillDirection.Up)
            area = area with { Height = Filled(area.Height, sprite!.Border.Bottom + sprite.Border.Top) };
        if (pixelScale != 1f)
        {
            matrix = Matrix3x2.CreateScale(pixelScale) * matrix;
            area = new Rect(area.X / pixelScale, area.Y / pixelScale, area.Width / pixelScale, area.Height / pixelScale);
        }
        SlicedQuads.Draw(batch, sprite!, area, mode == ImageMode.Tiled, matrix, tint, effect);
    }

    private float Filled(float length, float ends)
    {
        ends = Math.Min(length, ends * pixelScale);
        return fillAmount > 0 ? ends + (length - ends) * fillAmount : 0;
    }

    /// <summary>Draws the sector of the image that is filled, clockwise from the top, with one quad for each quarter turn.</summary>
    private void DrawPie(SpriteBatch batch, Rect area, Vector2 uvMin, Vector2 uvMax, Matrix3x2 matrix, uint tint)
    {
        int quarters = (int)MathF.Ceiling(fillAmount * 4);
        Span<Vertex> corners = batch.Quads(sprite!.Texture, quarters, out uint slot, effect);
        for (int quarter = 0; quarter < quarters; quarter++)
        {
            float angle = Math.Min(1, fillAmount * 4 - quarter) * MathF.PI / 2;
            bool isBeforeCorner = angle <= MathF.PI / 4;
            Vector2 end = isBeforeCorner ? new Vector2(MathF.Tan(angle), 1) : new Vector2(1, 1 / MathF.Tan(angle));
            Span<Vector2> points = [Vector2.Zero, Vector2.UnitY, isBeforeCorner ? end : Vector2.One, end];
            for (int i = 0; i < 4; i++)
            {
                Vector2 at = points[i];
                for (int turn = 0; turn < quarter; turn++)
                    at = new Vector2(at.Y, -at.X);
                at = (at + Vector2.One) / 2;
                corners[quarter * 4 + i] = new Vertex
                {
                    Position = Vector2.Transform(area.Min + at * new Vector2(area.Width, area.Height), matrix),
                    Uv = new Vector2(uvMin.X + (uvMax.X - uvMin.X) * at.X, uvMax.Y + (uvMin.Y - uvMax.Y) * at.Y),
                    Color = tint,
                    Slot = slot,
                };
            }
        }
    }

    private void Cut(ref Rect area, ref Vector2 uvMin, ref Vector2 uvMax)
    {
        float rest = 1 - fillAmount, width = uvMax.X - uvMin.X, height = uvMax.Y - uvMin.Y;
        switch (fillDirection)
        {
            case FillDirection.Right: uvMax.X -= width * rest; area.Width *= fillAmount; break;
            case FillDirection.Left: uvMin.X += width * rest; area.X += area.Width * rest; area.Width *= fillAmount; break;
            case FillDirection.Up: uvMin.Y += height * rest; area.Height *= fillAmount; break;
            case FillDirection.Down: uvMax.Y -= height * rest; area.Y += area.Height * rest; area.Height *= fillAmount; break;
        }
    }
}

/// <summary>A plain rectangle of one colour.</summary>
public sealed class Fill : Graphic
{
    private static readonly Texture white = new("white", 4, 4, [.. Enumerable.Repeat((byte)255, 64)], hasMipmaps: false);

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (Color.A > 0)
            batch.Quad(white, Rect.Rect, new Vector2(0.25f), new Vector2(0.75f), Transform.WorldMatrix, Tint(alpha * Fade));
    }
}

/// <summary>A whole texture in a rectangle, such as one that a camera draws into.</summary>
public sealed class RawImage : Graphic
{
    [RuntimeOnly] public Texture? Texture;

    /// <summary>Whether the texture's first row is the lowest, as in textures that a camera has drawn.</summary>
    [RuntimeOnly] public bool IsUpsideDown;

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (Texture != null)
            batch.Quad(Texture, Rect.Rect, new Vector2(0, IsUpsideDown ? 1 : 0), new Vector2(1, IsUpsideDown ? 0 : 1),
                Transform.WorldMatrix, Tint(alpha * Fade));
    }
}
