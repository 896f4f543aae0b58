using System.Numerics;
using SkiaSharp;

namespace Lantern;

/// <summary>The picture of a character at one size: where it lies in the atlas and around its place on the line.</summary>
internal sealed record Glyph(Texture Page, Vector2 UvMin, Vector2 UvMax, Rect Area)
{
    internal bool IsEmpty => Area.Width <= 0;
}

/// <summary>The characters of a font at one size in pixels and with one outline, in quarters of a pixel.</summary>
internal sealed class GlyphSet(FontAsset font, int pixels, int outline)
{
    private readonly Glyph?[] latin = new Glyph?[256];
    private readonly Dictionary<int, Glyph> others = [];

    internal Glyph Find(int character)
    {
        if (character < latin.Length)
            return latin[character] ??= GlyphAtlas.Draw(font, character, pixels, outline);
        if (!others.TryGetValue(character, out Glyph? glyph))
            others[character] = glyph = GlyphAtlas.Draw(font, character, pixels, outline);
        return glyph;
    }

    internal bool Is(FontAsset otherFont, int otherPixels, int otherOutline) =>
        font == otherFont && pixels == otherPixels && outline == otherOutline;
}

/// <summary>Characters drawn once for each font, size and outline, side by side on shared textures.</summary>
internal static class GlyphAtlas
{
    private const int PageSize = 1024, Gap = 2;

    private static readonly Dictionary<(FontAsset, int, int), GlyphSet> sets = [];
    private static readonly List<Texture> pages = [];
    private static int x = Gap, y = Gap, rowHeight;

    internal static GlyphSet SetOf(FontAsset font, int pixels, int outline)
    {
        if (!sets.TryGetValue((font, pixels, outline), out GlyphSet? set))
            sets[(font, pixels, outline)] = set = new GlyphSet(font, pixels, outline);
        return set;
    }

    internal static Glyph Draw(FontAsset asset, int character, int pixels, int outline)
    {
        using var font = new SKFont(asset.Typeface, pixels)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = true
        };
        ushort number = asset.GlyphOf(character);
        using SKPath? path = font.GetGlyphPath(number);
        if (path == null || path.IsEmpty)
            return new Glyph(PageWithRoom(1, 1), default, default, default);
        float stroke = outline / 4f;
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
        var glyph = new Glyph(page, uvMin, uvMin + new Vector2(width, height) / PageSize, new Rect(left, -top - height, width, height));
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
