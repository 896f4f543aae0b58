/*
 * Cuts a drawn picture down to the rectangle that has visible pixels, and keeps the position of
 * that rectangle so that PackStep can place the sprite as if its margins were still there. Of
 * returns the cached raster if its file exists; otherwise it draws, trims and writes one. Write
 * and Read must agree on the layout: four integers, then the pixels without a length.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Merrowdale.ContentBuild.Art;

/// <summary>The pixels of a picture without its empty margins, cached on disk under the picture's key.</summary>
public sealed record Raster(int Left, int Top, int Width, int Height, byte[] Pixels)
{
    public static Raster Of(Picture picture, string cacheFolder)
    {
        string file = Path.Combine(cacheFolder, picture.Key + ".raw");
        if (File.Exists(file))
            return Read(file);
        using SKBitmap bitmap = picture.Draw();
        Raster raster = Trim(bitmap, picture.Slice.Length > 0);
        raster.Write(file);
        return raster;
    }

    private static Raster Trim(SKBitmap bitmap, bool keepAll)
    {
        // Alpha is premultiplied, so a fully transparent pixel is 0 in all four bytes and can be
        // tested as one number.
        ReadOnlySpan<uint> pixels = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
        int width = bitmap.Width, height = bitmap.Height;
        (int left, int top, int right, int bottom) = (width, height, 0, 0);
        for (int y = 0; y < height; y++)
        {
            ReadOnlySpan<uint> row = pixels.Slice(y * width, width);
            int first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            // The right and bottom edges are exclusive: a row with pixels 3 to 5 gives 3 and 6, a
            // width of 3.
            left = Math.Min(left, first);
            right = Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1);
            top = Math.Min(top, y);
            bottom = y + 1;
        }
        // Sliced pictures keep their margins, because PackStep writes their borders unchanged. An
        // empty picture, where right is still 0, becomes one transparent pixel.
        if (keepAll || right <= left)
            (left, top, right, bottom) = keepAll ? (0, 0, width, height) : (0, 0, 1, 1);
        var trimmed = new byte[(right - left) * (bottom - top) * 4];
        Span<uint> target = MemoryMarshal.Cast<byte, uint>(trimmed.AsSpan());
        for (int y = top; y < bottom; y++)
            pixels.Slice(y * width + left, right - left).CopyTo(target[((y - top) * (right - left))..]);
        return new Raster(left, top, right - left, bottom - top, trimmed);
    }

    private void Write(string file)
    {
        // Each thread writes its own temporary file and then moves it, so that others find either
        // no file or a complete one, even if two threads draw the same picture at once.
        string temporary = $"{file}.{Environment.CurrentManagedThreadId}.tmp";
        using (var writer = new BinaryWriter(File.Create(temporary)))
        {
            writer.Write(Left);
            writer.Write(Top);
            writer.Write(Width);
            writer.Write(Height);
            writer.Write(Pixels);
        }
        File.Move(temporary, file, overwrite: true);
    }

    private static Raster Read(string file)
    {
        using var reader = new BinaryReader(File.OpenRead(file));
        (int left, int top, int width, int height) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
        return new Raster(left, top, width, height, reader.ReadBytes(width * height * 4));
    }
}
