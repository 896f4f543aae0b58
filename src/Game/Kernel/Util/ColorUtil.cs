/*
 * Converts colours to and from other notations and returns adjusted copies, going through HSBColor
 * for brightness and saturation; only SetAlpha changes an existing object.
 */
using Lantern;

namespace Tolvane.Util;

public static class ColorUtil
{
    /// <summary>
    /// The cast truncates, so adding 0.5 rounds to the nearest step: 0.5 gives 128, written 80.
    /// Alpha is left out.
    /// </summary>
    public static string ToHex(Color color) =>
        $"{(int)(color.R * 255 + 0.5f):X2}{(int)(color.G * 255 + 0.5f):X2}{(int)(color.B * 255 + 0.5f):X2}";

    public static Color ToColor(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    public static Color WithBrightness(Color color, float brightness) => (new HSBColor(color) with { b = brightness }).ToColor();

    /// <summary>Returns the colour with the given saturation. Greys are returned unchanged, because they have no hue.</summary>
    public static Color WithSaturation(Color color, float saturation) =>
        color.R == color.G && color.G == color.B ? color : (new HSBColor(color) with { s = saturation }).ToColor();

    public static T SetAlpha<T>(T target, float alpha) where T : Drawable
    {
        target.Color = target.Color.WithAlpha(alpha);
        return target;
    }
}
