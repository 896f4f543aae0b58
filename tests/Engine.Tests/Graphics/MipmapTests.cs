using Lantern;

namespace Merrowdale.Tests.Graphics;

public class MipmapTests
{
    [Fact]
    public void Each_mipmap_level_averages_four_pixels_and_the_last_level_is_one_pixel()
    {
        // Two by three pixels: the odd last row is left out of the smaller level.
        byte[] picture = [0, 0, 0, 255, 4, 255, 0, 255, 8, 255, 0, 255, 12, 255, 2, 255, 90, 90, 90, 90, 90, 90, 90, 90];
        (int Width, int Height, byte[] Pixels)[] levels = [.. Mipmaps.Of(picture, 2, 3)];
        Assert.Equal((1, 1), (levels[^1].Width, levels[^1].Height));
        Assert.Equal([6, 191, 1, 255], levels[0].Pixels);
        Assert.Equal(12, Mipmaps.Of(new byte[4096 * 16 * 4], 4096, 16).Count());
    }
}
