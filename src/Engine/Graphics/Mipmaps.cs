using System.Runtime.InteropServices;

namespace Lantern;

/// <summary>
/// Makes the mipmaps of a texture in the thread that loads it. The graphics device could make them, too, but frames would have to wait for
/// it.
/// </summary>
public static class Mipmaps
{
    private const uint EvenBytes = 0x00FF00FF, Rounding = 0x00020002;

    /// <summary>Returns the mipmaps, each half as large as the one before, down to a single pixel.</summary>
    public static IEnumerable<(int Width, int Height, byte[] Pixels)> Of(byte[] pixels, int width, int height)
    {
        while (width > 1 || height > 1)
        {
            (int smallWidth, int smallHeight) = Half(width, height);
            var small = new byte[smallWidth * smallHeight * 4];
            Shrink(pixels, width, height, small);
            (pixels, width, height) = (small, smallWidth, smallHeight);
            yield return (width, height, pixels);
        }
    }

    internal static (int Width, int Height) Half(int width, int height) => (Math.Max(1, width / 2), Math.Max(1, height / 2));

    internal static void Shrink(ReadOnlySpan<byte> pixels, int width, int height, Span<byte> into)
    {
        ReadOnlySpan<uint> from = MemoryMarshal.Cast<byte, uint>(pixels);
        Span<uint> to = MemoryMarshal.Cast<byte, uint>(into);
        (int smallWidth, int smallHeight) = Half(width, height);
        int right = width > 1 ? 1 : 0;
        for (int y = 0; y < smallHeight; y++)
        {
            ReadOnlySpan<uint> upper = from.Slice(2 * y * width, width), lower = from.Slice(Math.Min(2 * y + 1, height - 1) * width, width);
            Span<uint> row = to.Slice(y * smallWidth, smallWidth);
            for (int x = 0; x < row.Length; x++)
                row[x] = Average(upper[2 * x], upper[2 * x + right], lower[2 * x], lower[2 * x + right]);
        }
    }

    /// <summary>
    /// Returns the average of four pixels. Calculates two of the four colour channels at a time, with room for the carry between them.
    /// </summary>
    private static uint Average(uint a, uint b, uint c, uint d)
    {
        uint even = (a & EvenBytes) + (b & EvenBytes) + (c & EvenBytes) + (d & EvenBytes) + Rounding;
        uint odd = ((a >> 8) & EvenBytes) + ((b >> 8) & EvenBytes) + ((c >> 8) & EvenBytes) + ((d >> 8) & EvenBytes) + Rounding;
        return (even >> 2) & EvenBytes | ((odd >> 2) & EvenBytes) << 8;
    }
}
