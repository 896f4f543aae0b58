/*
 * Collects a pack in memory and writes it as one file: a four-byte text length, UTF-8 text with a
 * line for each page and sprite, then the PNG bytes of the pages. Callers add pages and sprites,
 * then call Save once. A sprite refers to its page by number, which is the page's position in the
 * order of the AddPage calls.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;
using Lantern;
using SkiaSharp;

namespace Merrowdale.ContentBuild.Art;

/// <summary>Writes the files that <see cref="PicturePack"/> reads.</summary>
public sealed class PackWriter
{
    private readonly StringBuilder pageLines = new(), pictureLines = new();
    private readonly List<byte[]> pages = [];
    /// <summary>
    /// Total bytes of the pages so far, and so the offset of the next page, counted from the end of
    /// the text. After pages of 1000 and 500 bytes it is 1500.
    /// </summary>
    private int length;

    /// <summary>
    /// Adds a page. Sprites keep their coordinates of the full-size page, however small this copy is. Early pages are loaded with the pack.
    /// </summary>
    public void AddPage(string name, int fullWidth, int fullHeight, int width, int height, byte[] pixels, bool isEarly = true)
    {
        byte[] packed = Encode(pixels, width, height);
        pageLines.Append(CultureInfo.InvariantCulture,
            $"{PicturePack.PageMark} {name} {fullWidth} {fullHeight} {width} {height} {length} {packed.Length} {(isEarly ? 1 : 0)}\n");
        pages.Add(packed);
        length += packed.Length;
    }

    /// <summary>Adds a sprite with its 16 numbers: two rectangles, canvas size, pivot and borders.</summary>
    public void AddPicture(string name, int page, IEnumerable<float> measures)
    {
        pictureLines.Append(name).Append(' ').Append(page);
        // Rounded to four decimals, with a point in any culture: a third becomes 0.3333.
        foreach (float value in measures)
            pictureLines.Append(' ').Append(value.ToString("0.####", CultureInfo.InvariantCulture));
        pictureLines.Append('\n');
    }

    public void Save(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // This appends the sprite lines to pageLines itself, which is why a writer is saved only
        // once.
        byte[] text = Encoding.UTF8.GetBytes(pageLines.Append(pictureLines).ToString());
        var start = new byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(start, text.Length);
        using FileStream stream = File.Create(file);
        stream.Write(start);
        stream.Write(text);
        pages.ForEach(p => stream.Write(p));
    }

    /// <summary>
    /// Skia reads the pixels through a bare address, so the array is pinned to keep the garbage
    /// collector from moving it. It must hold width * height * 4 bytes, without padding between
    /// rows.
    /// </summary>
    private static byte[] Encode(byte[] pixels, int width, int height)
    {
        GCHandle pin = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            using var pixmap = new SKPixmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul),
                pin.AddrOfPinnedObject());
            using SKData data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 3))
                ?? throw new InvalidOperationException("the page can't be written");
            return data.ToArray();
        }
        finally
        {
            pin.Free();
        }
    }
}
