using System.Globalization;

namespace Lantern;

/// <summary>A colour with straight (not premultiplied) alpha, each channel from 0 to 1.</summary>
public record struct Color(float R, float G, float B, float A = 1f)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(1, 1, 1, 0);

    public readonly Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>The colour as premultiplied RGBA bytes, with red in the lowest byte: the format of the sprite batch's vertices.</summary>
    public readonly uint Packed
    {
        get
        {
            float a = Math.Clamp(A, 0f, 1f);
            float k = a * 255f;
            return (uint)(Math.Clamp(R, 0f, 1f) * k + 0.5f)
                | (uint)(Math.Clamp(G, 0f, 1f) * k + 0.5f) << 8
                | (uint)(Math.Clamp(B, 0f, 1f) * k + 0.5f) << 16
                | (uint)(k + 0.5f) << 24;
        }
    }

    public static Color Lerp(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Reads "#RGB", "#RRGGBB" or "#RRGGBBAA", with or without the "#".</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Color color)
    {
        color = White;
        if (text.Length > 0 && text[0] == '#')
            text = text[1..];
        if (text.Length is not (3 or 6 or 8) || !uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint value))
            return false;
        if (text.Length == 3)
            value = ((value >> 8 & 15) * 17 << 16) | ((value >> 4 & 15) * 17 << 8) | (value & 15) * 17;
        if (text.Length != 8)
            value = value << 8 | 255;
        color = new Color((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    /// <summary>Returns "#RRGGBBAA", for tags in texts and for logs.</summary>
    public override readonly string ToString()
    {
        return $"#{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{Byte(A):X2}";

        static int Byte(float channel) => (int)(Math.Clamp(channel, 0, 1) * 255 + 0.5f);
    }
}
