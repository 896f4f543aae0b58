/*
 * Draws sprites into a grid, in list order from left to right and row by row, with each name in a
 * strip below its cell, and saves the grid as one PNG.
 */
using SkiaSharp;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Creates an image of many sprites with their names, for a visual check after a change.</summary>
public static class ContactSheet
{
    private const int Label = 22, Width = 1700;

    public static void Write(string file, IReadOnlyList<KeyValuePair<string, Picture>> pictures, string fontFile)
    {
        // If there are at most nine drawings, they are shown larger.
        int columns = pictures.Count <= 9 ? 3 : 10, cell = Width / columns, rows = (pictures.Count + columns - 1) / columns;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Math.Max(1, rows) * (cell + Label)));
        SKCanvas canvas = surface.Canvas;
        canvas.Clear(new SKColor(0xF5, 0xE6, 0xCB));
        using SKTypeface? face = File.Exists(fontFile) ? SKTypeface.FromFile(fontFile) : null;
        // A missing font file is no error; the names then use the default typeface.
        using var font = new SKFont(face ?? SKTypeface.Default, 13);
        using var ink = new SKPaint { Color = new SKColor(0x5A, 0x2F, 0x45), IsAntialias = true };
        for (int i = 0; i < pictures.Count; i++)
        {
            using SKBitmap bitmap = pictures[i].Value.Draw();
            // Sprites shrink to fit but are not enlarged: in a cell of 170, one of 1000 by 400
            // gets 0.162 and one of 50 by 50 keeps 1. The 8 leaves at least 4 pixels free on each
            // side.
            float scale = Math.Min(1, Math.Min((cell - 8f) / bitmap.Width, (cell - 8f) / bitmap.Height));
            float x = i % columns * cell, y = i / columns * (cell + Label);
            SKRect to = SKRect.Create(x + (cell - bitmap.Width * scale) / 2, y + (cell - bitmap.Height * scale) / 2, bitmap.Width * scale,
                bitmap.Height * scale);
            using SKImage image = SKImage.FromBitmap(bitmap);
            canvas.DrawImage(image, to, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            // The baseline is 13 pixels into the 22 pixel strip, so descenders stay above the next
            // row.
            canvas.DrawText(pictures[i].Key, x + cell / 2f, y + cell + 13, SKTextAlign.Center, font, ink);
        }
        using SKImage sheet = surface.Snapshot();
        using SKData data = sheet.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
