using Lantern;

namespace Tolvane;

public static class ColorUtil
{
    public static string ToHex(Color color) => $"{(int)(color.R * 255 + 0.5f):X2}{(int)(color.G * 255 + 0.5f):X2}{(int)(color.B * 255 + 0.5f):X2}";

    public static Color ToColor(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);
}
