/*
 * Fetches one page's byte range from a pack, either still encoded or decoded into a texture with
 * its mipmaps. Each call opens its own stream, so calls share no file position.
 */
using SkiaSharp;

namespace Lantern;

/// <summary>The place of an atlas page's image in a pack file. The image can be read on any thread.</summary>
internal sealed record PageFile(string File, long Start, int Length)
{
    internal byte[] ReadPacked()
    {
        var packed = new byte[Length];
        using FileStream stream = System.IO.File.OpenRead(File);
        // Start counts from the beginning of the file: with an index of 1000 bytes, a page at
        // offset 500 starts at 4 + 1000 + 500 = 1504.
        stream.Position = Start;
        // Throws if the file ends before Length bytes are read, so a truncated page is never
        // returned.
        stream.ReadExactly(packed);
        return packed;
    }

    internal void Read(Texture into)
    {
        using var packed = new PixelBlock(Length);
        using (FileStream stream = System.IO.File.OpenRead(File))
        {
            stream.Position = Start;
            stream.ReadExactly(packed.GetSpan());
        }
        using SKData data = SKData.Create(packed.Address, Length);
        using SKCodec codec = SKCodec.Create(data) ?? throw new InvalidDataException("no picture");
        SKImageInfo info = new(into.Width, into.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new PixelBlock(info.BytesSize);
        codec.GetPixels(info, pixels.Address);
        (int width, int height) = (info.Width, info.Height);
        into.UploadLevel(0, width, height, pixels);
        // Runs until both sides are 1, so a long, narrow page also gets its last levels. Each
        // level is shrunk from the one before it, which fixes the order.
        for (int level = 1; width > 1 || height > 1; level++)
        {
            (int smallWidth, int smallHeight) = Mipmaps.Half(width, height);
            var small = new PixelBlock(smallWidth * smallHeight * 4);
            Mipmaps.Shrink(pixels.GetSpan(), width, height, small.GetSpan());
            (pixels, width, height) = (small, smallWidth, smallHeight);
            into.UploadLevel(level, width, height, pixels);
        }
    }
}
