using Lantern;

namespace Tolvane.Util;

/// <summary>A colour as hue (0 to 1), saturation and brightness.</summary>
public struct HSBColor(float h, float s, float b, float a = 1)
{
    public float h = h, s = s, b = b, a = a;

    public HSBColor(Color color) : this(0, 0, 0, color.A)
    {
        b = Math.Max(color.R, Math.Max(color.G, color.B));
        float delta = b - Math.Min(color.R, Math.Min(color.G, color.B));
        if (b <= 0 || delta == 0)
            return;
        s = delta / b;
        float sixth = color.G == b ? (color.B - color.R) / delta + 2
            : color.B == b ? (color.R - color.G) / delta + 4
            : (color.G - color.B) / delta;
        h = (sixth < 0 ? sixth + 6 : sixth) / 6;
    }

    public static HSBColor FromColor(Color color) => new(color);

    public static Color ToColor(HSBColor hsbColor) => hsbColor.ToColor();

    public readonly Color ToColor()
    {
        return new Color(Channel(h, s, b, 5), Channel(h, s, b, 3), Channel(h, s, b, 1), a);

        // As the hue goes from 0 to 1, each channel is at its maximum for a third, at its minimum for a third, and linear in between.
        static float Channel(float h, float s, float b, float offset)
        {
            float at = (offset + h * 6) % 6;
            return Math.Clamp(b - b * s * Math.Clamp(Math.Min(at, 4 - at), 0, 1), 0, 1);
        }
    }
}
