/*
 * Builds both formats by hand, byte by byte, in memory. Each writer first has As convert the
 * picture to the pixel layout its format stores, then puts a header before the pixels. The caller
 * keeps ownership of the picture passed in; the converted copy is disposed here.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Tolvane;

/// <summary>Writes uncompressed image files (TGA and EXR), for tools that need exact pixel values.</summary>
internal static class PlainImageFiles
{
    internal static byte[] Tga(SKBitmap picture)
    {
        // 0x28 combines 0x20, which puts the top row first, with 8, the number of alpha bits.
        const byte TrueColor = 2, BitsPerPixel = 32, TopRowFirstWithAlpha = 0x28;
        (int width, int height) = (picture.Width, picture.Height);
        using SKBitmap pixels = As(picture, new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        // The header is 18 bytes long. Sizes take two bytes, low byte first: a width of 300
        // becomes 44, 1. Sizes above 65535 don't fit.
        return
        [
            0, 0, TrueColor, 0, 0, 0, 0, 0, 0, 0, 0, 0, (byte)width, (byte)(width >> 8), (byte)height, (byte)(height >> 8),
            BitsPerPixel, TopRowFirstWithAlpha, .. pixels.GetPixelSpan(),
        ];
    }

    /// <summary>Encodes an EXR file with four 32-bit floats per pixel, in linear colour space.</summary>
    internal static byte[] Exr(SKBitmap picture)
    {
        const int Magic = 20000630, Version = 2, Float = 2;
        (int width, int height) = (picture.Width, picture.Height);
        using SKColorSpace linear = SKColorSpace.CreateSrgbLinear();
        using SKBitmap pixels = As(picture, new SKImageInfo(width, height, SKColorType.RgbaF32, SKAlphaType.Premul, linear));
        ReadOnlySpan<float> values = MemoryMarshal.Cast<byte, float>(pixels.GetPixelSpan());

        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(Magic);
        writer.Write(Version);
        // Each channel entry takes 18 bytes, a letter, a zero and four ints, and one zero ends the
        // list: 73 in all.
        Attribute("channels", "chlist", 4 * 18 + 1);
        // EXR wants the channels in alphabetical order; the pixel rows below must follow the same
        // order.
        foreach (char channel in "ABGR")
        {
            writer.Write([(byte)channel, 0]);
            foreach (int number in (ReadOnlySpan<int>)[Float, 0, 1, 1])
                writer.Write(number);
        }
        writer.Write((byte)0);
        Attribute("compression", "compression", 1);
        writer.Write((byte)0);
        foreach (string window in (ReadOnlySpan<string>)["dataWindow", "displayWindow"])
        {
            Attribute(window, "box2i", 16);
            // The edges are inclusive, hence the minus one.
            foreach (int edge in (ReadOnlySpan<int>)[0, 0, width - 1, height - 1])
                writer.Write(edge);
        }
        Attribute("lineOrder", "lineOrder", 1);
        writer.Write((byte)0);
        Attribute("pixelAspectRatio", "float", 4);
        writer.Write(1f);
        Attribute("screenWindowCenter", "v2f", 8);
        // Eight zero bytes, the same as two floats of 0.
        writer.Write(0L);
        Attribute("screenWindowWidth", "float", 4);
        writer.Write(1f);
        // An empty name ends the header.
        writer.Write((byte)0);

        // The file contains the offset of each row, then the rows. Each row holds all values of one channel, then of the next.
        int row = width * 16;
        // The offset table starts at the current position with 8 bytes per row, and each row is
        // preceded by 8 bytes for its number and size. At 2 x 3 pixels, row is 32, the first row
        // starts 24 bytes from here and the others follow 40 bytes apart.
        long first = file.Position + height * 8L;
        for (int y = 0; y < height; y++)
            writer.Write(first + y * (row + 8L));
        for (int y = 0; y < height; y++)
        {
            writer.Write(y);
            writer.Write(row);
            // Values lie in memory as R, G, B, A, so counting down from 3 gives A, B, G, R as
            // declared in the header.
            for (int channel = 3; channel >= 0; channel--)
                for (int x = 0; x < width; x++)
                    writer.Write(values[(y * width + x) * 4 + channel]);
        }
        return file.ToArray();

        // Writes only the start of an attribute; the caller must then write exactly size bytes, or
        // readers lose their place.
        void Attribute(string name, string type, int size)
        {
            foreach (string text in (ReadOnlySpan<string>)[name, type])
                writer.Write([.. System.Text.Encoding.ASCII.GetBytes(text), 0]);
            writer.Write(size);
        }
    }

    /// <summary>
    /// Returns a new bitmap that the caller must dispose. The source is labelled sRGB without
    /// changing its values, so that Skia can convert them to linear for EXR.
    /// </summary>
    private static SKBitmap As(SKBitmap picture, SKImageInfo wanted)
    {
        var made = new SKBitmap(wanted);
        using SKColorSpace shown = SKColorSpace.CreateSrgb();
        using SKPixmap pixels = picture.PeekPixels(), from = pixels.WithColorSpace(shown), to = made.PeekPixels();
        from.ReadPixels(to);
        return made;
    }
}
