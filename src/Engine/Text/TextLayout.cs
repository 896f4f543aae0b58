using System.Numerics;

namespace Lantern;

public enum TextAlign { Left, Center, Right }

/// <summary>
/// A text laid out in lines and ready to draw: quads in the order drop shadow, outline, fill. Its buffers are reused for each new text, so
/// that a changing number allocates nothing. Understands the tags &lt;color=#RRGGBB&gt;, &lt;size=..&gt;, &lt;b&gt;,
/// &lt;mspace=..em&gt;, &lt;sprite=name&gt;, &lt;link=id&gt;, &lt;nobr&gt; and &lt;br&gt;.
/// </summary>
public sealed partial class TextLayout
{
    /// <summary>A character or a sprite with its place in its line.</summary>
    private struct Mark
    {
        internal int Character;
        internal FontAsset Font;
        internal Sprite? Sprite;
        internal float X, Size, Advance, Shift, Rise;
        internal uint Color;
        internal int Line, Link;
        internal bool IsBound;
    }

    private struct Quad
    {
        internal Texture Texture;
        internal Rect Area;
        internal Vector2 UvMin, UvMax;
        internal uint Color;
        internal int Mark;
        internal bool IsFill;
    }

    private Mark[] marks = new Mark[16];
    private Quad[] quads = new Quad[48];
    private int markCount, quadCount;
    private TextStyle style = new();
    private float scale;
    private bool hasQuads;

    /// <summary>The font to try first for characters that the style's font lacks. Assign it before calling <see cref="Set"/>.</summary>
    public FontAsset? Writer { get; set; }

    /// <summary>The alignment of the lines. Assign it before calling <see cref="Set"/>.</summary>
    public TextAlign Align { get; set; }

    /// <summary>The size that the text takes up, in canvas units.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a word was wider than the line and had to be split.</summary>
    public bool TearsWord { get; private set; }

    public int LineCount => lines.Count;

    /// <summary>The number of printed characters. Tags don't count.</summary>
    public int CharacterCount => markCount;

    /// <summary>Returns a printed character; U+FFFC for a sprite, and for a character that doesn't fit into 16 bits.</summary>
    public char CharacterAt(int index) => marks[index].Character <= char.MaxValue ? (char)marks[index].Character : '\uFFFC';

    /// <summary>
    /// Sets the text and lays it out; a maximum width of 0 means no wrapping. Glyphs are rasterised only in <see cref="Draw"/>, because
    /// a label may set its text at several font sizes until it fits.
    /// </summary>
    public void Set(ReadOnlySpan<char> text, TextStyle textStyle, float fontSize, float maxWidth, float pixelsPerUnit, bool isRich = true)
    {
        (style, scale) = (textStyle, Math.Max(0.25f, pixelsPerUnit));
        markCount = 0;
        hasQuads = false;
        Read(text, fontSize, isRich);
        BalanceLines(maxWidth, fontSize);
    }

    /// <summary>
    /// Draws the text. The origin of the matrix is the text's upper left corner or, if the text is centred or right-aligned, the middle or
    /// the right end of its upper edge.
    /// </summary>
    public void Draw(SpriteBatch batch, in Matrix3x2 matrix, Color tint, float alpha, int visibleCharacters = int.MaxValue)
    {
        if (!hasQuads)
            MakeQuads();
        uint white = Color.White.WithAlpha(tint.A * alpha).Packed;
        bool isTinted = tint.R < 1 || tint.G < 1 || tint.B < 1;
        for (int i = 0; i < quadCount; i++)
        {
            ref Quad quad = ref quads[i];
            if (quad.Mark >= visibleCharacters)
                continue;
            uint color = white == uint.MaxValue ? quad.Color : Multiply(quad.Color, white);
            if (isTinted && quad.IsFill)
                color = Multiply(color, tint.WithAlpha(1).Packed);
            batch.Quad(quad.Texture, quad.Area, quad.UvMin, quad.UvMax, matrix, color);
        }
    }

    /// <summary>Returns the link at a point, measured from the text's origin (see <see cref="Draw"/>); null if there is none.</summary>
    public string? LinkAt(Vector2 point)
    {
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            if (mark.Link < 0 || mark.Line >= lines.Count)
                continue;
            float top = -lines[mark.Line].Top, left = mark.X + OffsetOf(mark.Line);
            if (point.Y <= top && point.Y >= top - lines[mark.Line].Height && point.X >= left && point.X <= left + mark.Advance)
                return links[mark.Link];
        }
        return null;
    }

    private void MakeQuads()
    {
        quadCount = 0;
        hasQuads = true;
        if (style.OutlineWidth > 0)
        {
            if (style.Drop > 0)
                AddPass(style.OutlineWidth, style.Drop);
            AddPass(style.OutlineWidth, 0);
        }
        AddPass(0, 0);
    }

    private void AddPass(float outline, float drop)
    {
        GlyphSet? set = null;
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            if (mark.Character is '\n' or ' ' or NoBreakSpace)
                continue;
            Line line = lines[mark.Line];
            // Text that is smaller than its style's size has a thinner outline, too.
            float share = mark.Size / style.Size;
            float x = mark.X + mark.Shift + OffsetOf(mark.Line), baseline = mark.Rise - line.Top - line.Baseline - drop * share;
            if (mark.Sprite is { } sprite)
            {
                if (outline == 0)
                    AddSprite(sprite, mark, x, baseline, i);
                continue;
            }
            int pixels = Math.Max(4, (int)MathF.Round(mark.Size * scale)), stroke = (int)MathF.Round(outline * share * scale * 4);
            if (set == null || !set.Is(mark.Font, pixels, stroke))
                set = GlyphAtlas.SetOf(mark.Font, pixels, stroke);
            Glyph glyph = set.Find(mark.Character);
            if (glyph.IsEmpty)
                continue;
            float unit = mark.Size / pixels;
            NewQuad() = new Quad
            {
                Texture = glyph.Page,
                Area = new Rect(x + glyph.Area.X * unit, baseline + glyph.Area.Y * unit, glyph.Area.Width * unit, glyph.Area.Height * unit),
                UvMin = glyph.UvMin,
                UvMax = glyph.UvMax,
                Color = outline > 0 ? style.Outline.Packed : mark.Color,
                Mark = i,
                IsFill = outline == 0,
            };
        }
    }

    private void AddSprite(Sprite sprite, in Mark mark, float x, float baseline, int index)
    {
        float unit = mark.Size * 1.05f / Math.Max(sprite.Size.X, sprite.Size.Y);
        Rect canvas = sprite.Canvas;
        NewQuad() = new Quad
        {
            Texture = sprite.Texture,
            Area = new Rect(x + (sprite.Area.X - canvas.X) * unit, baseline - mark.Size * 0.17f + (sprite.Area.Y - canvas.Y) * unit,
                sprite.Area.Width * unit, sprite.Area.Height * unit),
            UvMin = sprite.UvMin,
            UvMax = sprite.UvMax,
            Color = mark.Color,
            Mark = index,
        };
    }

    private ref Mark NewMark()
    {
        if (markCount == marks.Length)
            Arrays.Grow(ref marks, markCount * 2);
        return ref marks[markCount++];
    }

    private ref Quad NewQuad()
    {
        if (quadCount == quads.Length)
            Arrays.Grow(ref quads, quadCount * 2);
        return ref quads[quadCount++];
    }

    /// <summary>Multiplies two packed colours, channel by channel.</summary>
    private static uint Multiply(uint a, uint b)
    {
        uint result = 0;
        for (int shift = 0; shift < 32; shift += 8)
            result |= ((a >> shift & 255) * (b >> shift & 255) + 127) / 255 << shift;
        return result;
    }
}
