using System.Numerics;

namespace Lantern;

public enum TextAlign { Left, Center, Right }

/// <summary>
/// A text set in lines and ready to draw: quads in the order drop, outline, fill. The arrays are kept, so that a counter whose
/// number changes costs no memory. Understands &lt;color=#RRGGBB&gt;, &lt;size=..&gt;, &lt;mspace=..em&gt;, &lt;sprite=name&gt;,
/// &lt;link=id&gt; and &lt;br&gt;.
/// </summary>
public sealed class TextLayout
{
    private struct Mark
    {
        internal int Character;
        internal FontAsset Font;
        internal Sprite? Sprite;
        internal float X, Size, Advance;
        internal uint Color;
        internal int Line, Link;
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

    private record struct Line(float Width, float Height, int End);

    private Mark[] marks = new Mark[16];
    private Quad[] quads = new Quad[48];
    private int markCount, quadCount;
    private readonly List<Line> lines = [];
    private readonly List<string> links = [];
    private TextStyle style = new();
    private FontAsset font = null!;

    /// <summary>The size that the text takes up, in canvas units.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Printed characters; tags never count.</summary>
    public int CharacterCount => markCount;

    /// <summary>
    /// Sets the text. A width of 0 never wraps. The scale is pixels for one canvas unit: characters are drawn at the size at
    /// which they are seen.
    /// </summary>
    public void Set(ReadOnlySpan<char> text, TextStyle textStyle, float fontSize, float maxWidth, float scale, bool isRich = true)
    {
        style = textStyle;
        font = Assets.Load<FontAsset>(style.FontName)!;
        markCount = quadCount = 0;
        lines.Clear();
        links.Clear();
        Read(text, fontSize, isRich);
        BreakLines(maxWidth, fontSize);
        MakeQuads(Math.Max(0.25f, scale));
    }

    /// <summary>Draws the text with its upper left corner, or the point that fits the alignment, at the origin of the matrix.</summary>
    public void Draw(SpriteBatch batch, in Matrix3x2 matrix, Color tint, float alpha, int visibleCharacters = int.MaxValue)
    {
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

    /// <summary>The link at a point, measured like the text was drawn; none beside one.</summary>
    public string? LinkAt(Vector2 point, TextAlign align)
    {
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            float top = -TopOf(mark.Line), left = mark.X + OffsetOf(mark.Line, align);
            if (mark.Link >= 0 && point.Y <= top && point.Y >= top - lines[mark.Line].Height && point.X >= left && point.X <= left + mark.Advance)
                return links[mark.Link];
        }
        return null;
    }

    private void Read(ReadOnlySpan<char> text, float fontSize, bool isRich)
    {
        (float size, float fixedAdvance, int link, int before) = (fontSize, 0, -1, -1);
        uint color = style.Fill.Packed;
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (isRich && c == '<' && text[i..].IndexOf('>') is > 1 and var length && ReadTag(text.Slice(i + 1, length - 1), fontSize, ref size, ref fixedAdvance, ref link, ref color))
            {
                i += length;
                before = -1;
                continue;
            }
            int character = c;
            if (char.IsHighSurrogate(c) && i + 1 < text.Length)
                character = char.ConvertToUtf32(c, text[++i]);
            FontAsset writer = font.FontFor(character);
            ref Mark mark = ref NewMark();
            mark = new Mark { Character = character, Font = writer, Size = size, Color = color, Link = link };
            if (character == '\n')
            {
                before = -1;
                continue;
            }
            // Widths are taken at one size and scaled: the same word is then as wide on every screen.
            mark.Advance = GlyphAtlas.Find(writer, character, 64, 0).Advance / 64 * size;
            if (fixedAdvance > 0 && char.IsAsciiDigit(c))
                mark.Advance = fixedAdvance * size;
            else if (before >= 0 && markCount > 1)
                marks[markCount - 2].Advance += writer.Kerning(before, character) * size;
            before = writer == font && fixedAdvance == 0 ? character : -1;
        }
    }

    private bool ReadTag(ReadOnlySpan<char> tag, float fontSize, ref float size, ref float fixedAdvance, ref int link, ref uint color)
    {
        int equals = tag.IndexOf('=');
        ReadOnlySpan<char> name = equals < 0 ? tag : tag[..equals], value = equals < 0 ? default : tag[(equals + 1)..].Trim('"');
        switch (name)
        {
            case "color": color = Color.TryParse(value, out Color parsed) ? parsed.Packed : color; return true;
            case "/color": color = style.Fill.Packed; return true;
            case "size": size = ReadSize(value, fontSize); return true;
            case "/size": size = fontSize; return true;
            case "mspace": fixedAdvance = ReadNumber(value.TrimEnd("em")); return true;
            case "/mspace": fixedAdvance = 0; return true;
            case "link":
                links.Add(value.ToString());
                link = links.Count - 1;
                return true;
            case "/link": link = -1; return true;
            case "br": NewMark() = new Mark { Character = '\n', Font = font, Size = size, Link = -1 }; return true;
            case "sprite":
                Sprite? sprite = Assets.Load<Sprite>(value.ToString());
                NewMark() = new Mark { Character = 0xFFFC, Font = font, Sprite = sprite, Size = size, Color = uint.MaxValue, Link = link, Advance = size * 1.1f };
                return true;
            case "b" or "/b": return true;
            default: return false;
        }
    }

    private static float ReadSize(ReadOnlySpan<char> value, float fontSize) =>
        value.EndsWith("%") ? fontSize * ReadNumber(value[..^1]) / 100 : value.StartsWith("+") || value.StartsWith("-") ? fontSize + ReadNumber(value) : ReadNumber(value);

    private static float ReadNumber(ReadOnlySpan<char> value) =>
        float.TryParse(value, System.Globalization.CultureInfo.InvariantCulture, out float number) ? number : 0;

    private void BreakLines(float maxWidth, float fontSize)
    {
        int start = 0, lastBreak = -1;
        float x = 0, widthAtBreak = 0, widest = 0;
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            if (mark.Character == '\n')
            {
                EndLine(start, i + 1, x);
                (start, x, lastBreak) = (i + 1, 0, -1);
                continue;
            }
            if (maxWidth > 0 && x + mark.Advance > maxWidth && i > start && mark.Character != ' ')
            {
                int end = lastBreak > start ? lastBreak : i;
                EndLine(start, end, lastBreak > start ? widthAtBreak : x);
                (start, x, lastBreak) = (end, 0, -1);
                i = end - 1;
                continue;
            }
            mark.X = x;
            x += mark.Advance;
            if (mark.Character == ' ')
                (lastBreak, widthAtBreak) = (i + 1, mark.X);
            else if (i + 1 < markCount && IsIdeograph(mark.Character) && CanStartLine(marks[i + 1].Character))
                (lastBreak, widthAtBreak) = (i + 1, x);
        }
        EndLine(start, markCount, x);
        float height = 0;
        foreach (Line line in lines)
            height += line.Height;
        Size = new Vector2(widest, height);

        void EndLine(int from, int to, float width)
        {
            float size = from < to ? 0 : fontSize;
            for (int i = from; i < to; i++)
            {
                marks[i].Line = lines.Count;
                size = Math.Max(size, marks[i].Size);
            }
            widest = Math.Max(widest, width);
            lines.Add(new Line(width, size * 1.2f, to));
        }
    }

    private static bool IsIdeograph(int c) => c is >= 0x3000 and <= 0x9FFF or >= 0xAC00 and <= 0xD7A3 or >= 0xFF00 and <= 0xFFEF;

    private static bool CanStartLine(int c) => !"。、，．！？：；）」』】〉》〜ー…".Contains((char)c) && c != ' ';

    private float TopOf(int line)
    {
        float top = 0;
        for (int i = 0; i < line; i++)
            top += lines[i].Height;
        return top;
    }

    private float OffsetOf(int line, TextAlign align) => align switch
    {
        TextAlign.Center => -lines[line].Width / 2,
        TextAlign.Right => -lines[line].Width,
        _ => 0,
    };

    private TextAlign alignment;

    /// <summary>Where each line stands; to be set before the text is.</summary>
    public TextAlign Align { get => alignment; set => alignment = value; }

    private void MakeQuads(float scale)
    {
        if (style.OutlineWidth > 0)
        {
            if (style.Drop > 0)
                AddPass(scale, style.OutlineWidth, style.Drop);
            AddPass(scale, style.OutlineWidth, 0);
        }
        AddPass(scale, 0, 0);
    }

    private void AddPass(float scale, float outline, float drop)
    {
        (int line, float top) = (0, 0);
        for (int i = 0; i < markCount; i++)
        {
            ref Mark mark = ref marks[i];
            while (line < mark.Line)
                top += lines[line++].Height;
            if (mark.Character is '\n' or ' ')
                continue;
            float x = mark.X + OffsetOf(mark.Line, alignment), baseline = -(top + lines[line].Height * 0.78f) - drop;
            if (mark.Sprite is { } sprite)
            {
                if (outline == 0)
                {
                    float k = mark.Size * 1.05f / Math.Max(sprite.Size.X, sprite.Size.Y);
                    Rect canvas = sprite.Canvas;
                    var area = new Rect(x + (sprite.Area.X - canvas.X) * k, baseline - mark.Size * 0.17f + (sprite.Area.Y - canvas.Y) * k, sprite.Area.Width * k, sprite.Area.Height * k);
                    NewQuad() = new Quad { Texture = sprite.Texture, Area = area, UvMin = sprite.UvMin, UvMax = sprite.UvMax, Color = mark.Color, Mark = i };
                }
                continue;
            }
            int pixels = Math.Max(4, (int)MathF.Round(mark.Size * scale));
            Glyph glyph = GlyphAtlas.Find(mark.Font, mark.Character, pixels, (int)MathF.Round(outline * scale * 4));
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

    private ref Mark NewMark()
    {
        if (markCount == marks.Length)
            Array.Resize(ref marks, markCount * 2);
        return ref marks[markCount++];
    }

    private ref Quad NewQuad()
    {
        if (quadCount == quads.Length)
            Array.Resize(ref quads, quadCount * 2);
        return ref quads[quadCount++];
    }

    /// <summary>Two packed colours, channel by channel.</summary>
    private static uint Multiply(uint a, uint b)
    {
        uint result = 0;
        for (int shift = 0; shift < 32; shift += 8)
            result |= ((a >> shift & 255) * (b >> shift & 255) + 127) / 255 << shift;
        return result;
    }
}
