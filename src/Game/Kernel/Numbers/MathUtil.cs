using System.Numerics;
using Lantern;

namespace Tolvane;

public static class MathUtil
{
    public const float Epsilon = 0.001f;
    public const float EulerNumber = 2.71828f;

    public enum Comparator { EQ = 0, NE = 1, G = 2, GE = 3, L = 4, LE = 5 }

    /// <summary>To the nearest whole number, halves upwards.</summary>
    public static int RoundToInt(double f) => (int)Math.Clamp(Math.Floor(f + 0.5), int.MinValue, int.MaxValue);

    /// <summary>The floor, kept inside the range of a long. Beyond the range of an int the fraction is cut off.</summary>
    public static long FloorToLong(double f) =>
        f >= 9.2233720368547758e18 ? long.MaxValue
        : f <= -9.2233720368547758e18 ? long.MinValue
        : f is > int.MinValue and < int.MaxValue ? (long)Math.Floor(f) : (long)f;

    /// <summary>A number that misses a whole one by no more than calculating in binary does (1.15 x 100 is 114.99999999999999) is that one.</summary>
    public static double WithoutRoundingError(double value)
    {
        double whole = Math.Round(value);
        return Math.Abs(value - whole) <= Math.Abs(value) * 1e-14 ? whole : value;
    }

    /// <summary>What stands before the decimal point.</summary>
    public static double WholePart(double value) => Math.Truncate(WithoutRoundingError(value));

    public static float Round(float f, int decimals)
    {
        float factor = MathF.Pow(10, decimals);
        return RoundToInt(f * factor) / factor;
    }

    public static long Max(long v1, long v2) => Math.Max(v1, v2);

    public static long Min(long v1, long v2) => Math.Min(v1, v2);

    public static long Clamp(long value, long min, long max) => value < min ? min : value > max ? max : value;

    public static Vector2 onUnitCircle
    {
        get
        {
            (float sin, float cos) = MathF.SinCos(GlobalRandom.Value * 2 * MathF.PI);
            return new Vector2(sin, cos);
        }
    }
}
