using System.Numerics;

namespace Lantern;

/// <summary>Shows a sprite in the world: in its own size, or stretched or tiled to another one.</summary>
public sealed class SpriteRenderer : WorldDrawable
{
    [Configured] private Sprite? sprite;
    [Configured] private bool flipX;
    [Configured] private Effect effect;
    [Configured] private Vector2 drawnSize;
    [Configured] private bool isTiled;

    public Sprite? Sprite { get => sprite; set => sprite = value; }

    public bool FlipX { get => flipX; set => flipX = value; }

    public Effect Effect { get => effect; set => effect = value; }

    /// <summary>
    /// The size to which the sprite is stretched (nine-slice) or tiled, in art units (pixels of the 1080 x 1920 screen); zero for the
    /// sprite's own size.
    /// </summary>
    public Vector2 DrawnSize { get => drawnSize; set => drawnSize = value; }

    public bool IsTiled { get => isTiled; set => isTiled = value; }

    private Rect Area => sprite == null ? default : drawnSize == Vector2.Zero ? sprite.Area
        : new Rect(-drawnSize.X * sprite.Pivot.X, -drawnSize.Y * sprite.Pivot.Y, drawnSize.X, drawnSize.Y);

    private Matrix3x2 Drawn
    {
        get
        {
            Matrix3x2 matrix = ArtMatrix;
            if (flipX)
                (matrix.M11, matrix.M12) = (-matrix.M11, -matrix.M12);
            return matrix;
        }
    }

    public override Rect? WorldBounds => Area.Transformed(Drawn);

    public override void Draw(SpriteBatch batch, float alpha)
    {
        if (sprite == null)
            return;
        Matrix3x2 matrix = Drawn;
        if (drawnSize == Vector2.Zero)
            batch.Sprite(sprite, matrix, Tint(alpha), effect);
        else
            SlicedQuads.Draw(batch, sprite, Area, isTiled, matrix, Tint(alpha), effect);
    }
}
