using System.Numerics;
using SkiaSharp;

namespace Lantern;

/// <summary>The picture of a character at one size: where it lies in the atlas and around its place on the line.</summary>
internal sealed record Glyph(Texture Page, Vector2 UvMin, Vector2 UvMax, Rect Area, float Advance)
{
    internal bool IsEmpty => Area.Width <= 0;
}

/// <summary>Characters drawn once for each font, size and outline, side by side on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024, Gap = 2;

    private readonly record struct Key(FontAsset Font, int Character, int Pixels, int Outline);

    private static readonly Dictionary<Key, Glyph> glyphs = [];
    private static readonly List<Texture> pages = [];
    private static int x = Gap, y = Gap, rowHeight;

    /// <summary>Sizes are in pixels, the outline in quarters of one.</summary>
    internal static Glyph Find(FontAsset font, int character, int pixels, int outline)
    {
        var key = new Key(font, character, pixels, outline);
        if (!glyphs.TryGetValue(key, out Glyph? glyph))
            glyphs[key] = glyph = Draw(key);
        return glyph;
    }

    private static Glyph Draw(in Key key)
    {
        using var font = new SKFont(key.Font.Typeface, key.Pixels) { Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None, Subpixel = true };
        ushort number = key.Font.GlyphOf(key.Character);
        float advance = font.GetGlyphWidths([number])[0];
        using SKPath? path = font.GetGlyphPath(number);
        if (path == null || path.IsEmpty)
            return new Glyph(PageWithRoom(1, 1), default, default, default, advance);
        float stroke = key.Outline / 4f;
        SKRect bounds = path.TightBounds;
        int left = (int)MathF.Floor(bounds.Left - stroke) - 1, top = (int)MathF.Floor(bounds.Top - stroke) - 1;
        int width = (int)MathF.Ceiling(bounds.Right + stroke) + 1 - left, height = (int)MathF.Ceiling(bounds.Bottom + stroke) + 1 - top;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Translate(-left, -top);
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        if (stroke > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.StrokeWidth = stroke * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
        }
        canvas.DrawPath(path, paint);
        canvas.Flush();

        Texture page = PageWithRoom(width, height);
        page.Upload(x, y, width, height, bitmap.GetPixelSpan().ToArray());
        var uvMin = new Vector2(x, y) / PageSize;
        var glyph = new Glyph(page, uvMin, uvMin + new Vector2(width, height) / PageSize, new Rect(left, -top - height, width, height), advance);
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        return glyph;
    }

    private static Texture PageWithRoom(int width, int height)
    {
        if (x + width + Gap > PageSize)
            (x, y, rowHeight) = (Gap, y + rowHeight + Gap, 0);
        if (pages.Count == 0 || y + height + Gap > PageSize)
        {
            pages.Add(new Texture($"glyphs{pages.Count}", PageSize, PageSize, new byte[PageSize * PageSize * 4], hasMipmaps: false));
            (x, y, rowHeight) = (Gap, Gap, 0);
        }
        return pages[^1];
    }
}
