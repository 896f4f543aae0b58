using System.Numerics;

namespace Lantern;

/// <summary>
/// A part of a texture, with its dimensions in art units (pixels of the 1080 x 1920 screen). Transparent margins are trimmed in the
/// texture, so <see cref="Area"/> is what is drawn and <see cref="Size"/> the size of the drawing's whole canvas.
/// </summary>
public sealed class Sprite : EngineObject
{
    /// <summary>Art units in one unit of the world.</summary>
    public const float UnitsPerWorld = 280f;

    public Sprite(string name, Texture texture, Vector2 uvMin, Vector2 uvMax, Rect area, Vector2 size, Vector2 pivot,
        Insets border = default)
    {
        Name = name;
        (Texture, UvMin, UvMax, Area, Size, Pivot, Border) = (texture, uvMin, uvMax, area, size, pivot, border);
    }

    /// <summary>Creates a sprite that shows a whole texture.</summary>
    public Sprite(string name, Texture texture, float scale = 1)
        : this(name, texture, Vector2.Zero, Vector2.One,
            new Rect(-texture.Width * scale / 2, -texture.Height * scale / 2, texture.Width * scale, texture.Height * scale),
            new Vector2(texture.Width, texture.Height) * scale, new Vector2(0.5f))
    {
    }

    public Texture Texture { get; }

    /// <summary>The upper left corner in the texture; v grows downwards.</summary>
    public Vector2 UvMin { get; }

    /// <summary>The lower right corner in the texture.</summary>
    public Vector2 UvMax { get; }

    /// <summary>The drawn rectangle without the transparent margins, relative to the pivot; y points up.</summary>
    public Rect Area { get; }

    /// <summary>The size of the whole canvas of the drawing, including the transparent margins.</summary>
    public Vector2 Size { get; }

    /// <summary>The pivot as a fraction of the canvas, from its lower left corner.</summary>
    public Vector2 Pivot { get; }

    /// <summary>
    /// The widths of the edges that keep their size when the sprite is stretched (nine-slice); 0 for sprites without a border.
    /// </summary>
    public Insets Border { get; }

    /// <summary>The rectangle of the whole canvas, relative to the pivot; y points up.</summary>
    public Rect Canvas => new(-Size.X * Pivot.X, -Size.Y * Pivot.Y, Size.X, Size.Y);
}
