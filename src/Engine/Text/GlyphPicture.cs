/*
 * Renders one glyph's vector path into an 8-bit coverage bitmap, optionally thickened by a stroke
 * for outlines, and can expand that coverage to four-channel pixels.
 */
using SkiaSharp;

namespace Lantern;

/// <summary>The bitmap of a character: how much of each pixel it covers. Any thread may draw one.</summary>
internal sealed record GlyphPicture(int Left, int Top, int Width, int Height, byte[] Coverage)
{
    private static readonly GlyphPicture empty = new(0, 0, 0, 0, []);

    internal static GlyphPicture Draw(SKTypeface typeface, ushort glyph, int pixels, int outline)
    {
        using var font = new SKFont(typeface, pixels)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            Subpixel = true
        };
        using SKPath? path = font.GetGlyphPath(glyph);
        // A glyph without a shape, such as a space, gives the shared picture of zero size.
        if (path == null || path.IsEmpty)
            return empty;
        // The outline comes in quarter pixels: 6 means 1.5 pixels on each side. The paint's stroke
        // is centred on the path, hence twice that width below.
        float stroke = outline / 4f;
        SKRect bounds = path.TightBounds;
        // Rounds outwards and adds a spare pixel on each side for soft edges. With a stroke of
        // 1.5, bounds from 0.3 to 10.2 give left -3 and width 16.
        int left = (int)MathF.Floor(bounds.Left - stroke) - 1, top = (int)MathF.Floor(bounds.Top - stroke) - 1;
        int width = (int)MathF.Ceiling(bounds.Right + stroke) + 1 - left, height = (int)MathF.Ceiling(bounds.Bottom + stroke) + 1 - top;

        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Alpha8, SKAlphaType.Premul));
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
        var coverage = new byte[width * height];
        // Copies row by row because the bitmap's rows may be padded beyond the width.
        for (int row = 0; row < height; row++)
            bitmap.GetPixelSpan().Slice(row * bitmap.RowBytes, width).CopyTo(coverage.AsSpan(row * width));
        return new GlyphPicture(left, top, width, height, coverage);
    }

    /// <summary>Returns white, premultiplied pixels: each channel is the coverage.</summary>
    internal byte[] ToPixels()
    {
        var pixels = new byte[Coverage.Length * 4];
        for (int i = 0; i < Coverage.Length; i++)
            pixels.AsSpan(i * 4, 4).Fill(Coverage[i]);
        return pixels;
    }
}
