using System.Numerics;
using Lantern;

namespace Tolvane;

public static class MathUtil
{
    public const float Epsilon = 0.001f;
    public const float EulerNumber = 2.71828f;

    public enum Comparator { EQ = 0, NE = 1, G = 2, GE = 3, L = 4, LE = 5 }

    public static bool NearlyEquals(float a, float b, float epsilon = Epsilon) => MathF.Abs(a - b) < epsilon || a == b;

    /// <summary>Whether two points are almost the same: the square of their distance is below epsilon.</summary>
    public static bool NearlyEquals(Vector3 v1, Vector3 v2, float epsilon = Epsilon) =>
        (v1 - v2).LengthSquared() < Math.Max(epsilon, 1e-10f);

    /// <summary>Rounds to the nearest whole number, halves up.</summary>
    public static int RoundToInt(double f) => (int)Math.Clamp(Math.Floor(f + 0.5), int.MinValue, int.MaxValue);

    public static long RoundToLong(double f) => FloorToLong(f + 0.5);

    /// <summary>
    /// Rounds to the nearest whole number, halves up. Calculates with the precision of a float, so the result can differ from that for a
    /// double.
    /// </summary>
    public static long RoundToLong(float f) => FloorToLong(f + 0.5f);

    /// <summary>
    /// Rounds down and clamps the result to the range of a long. Numbers below the range of an int are rounded towards zero instead, as
    /// logic modules expect.
    /// </summary>
    public static long FloorToLong(double f) =>
        f >= 9.2233720368547758e18 ? long.MaxValue
        : f <= -9.2233720368547758e18 ? long.MinValue
        : f is > int.MinValue and < int.MaxValue ? (long)Math.Floor(f) : (long)f;

    /// <summary>
    /// Returns the nearest whole number if the value differs from it only by a binary rounding error: 1.15 x 100 is 114.99999999999999.
    /// </summary>
    public static double WithoutRoundingError(double value)
    {
        double whole = Math.Round(value);
        return Math.Abs(value - whole) <= Math.Abs(value) * 1e-14 ? whole : value;
    }

    /// <summary>Returns the part before the decimal point, without rounding errors.</summary>
    public static double WholePart(double value) => Math.Truncate(WithoutRoundingError(value));

    public static int LongToInt(long value) => (int)Math.Clamp(value, int.MinValue, int.MaxValue);

    public static float Round(float f, int decimals)
    {
        float factor = MathF.Pow(10, decimals);
        return RoundToInt(f * factor) / factor;
    }

    public static float AbsMin(params float[] values) => values.Length == 0 ? float.MaxValue : values.Min(MathF.Abs);

    public static float AbsMax(params float[] values) => values.Length == 0 ? float.MinValue : values.Max(MathF.Abs);

    public static long Max(long v1, long v2) => Math.Max(v1, v2);

    public static long Min(long v1, long v2) => Math.Min(v1, v2);

    public static long Clamp(long value, long min, long max) => value < min ? min : value > max ? max : value;

    public static Vector3 GetBezierPoint(Vector3 p0, Vector3 p1, Vector3 p2, float t)
    {
        t = Math.Clamp(t, 0, 1);
        float rest = 1 - t;
        return rest * rest * p0 + 2 * rest * t * p1 + t * t * p2;
    }

    public static void GetLineDefinition(Vector2 p0, Vector2 p1, out float gradient, out float constant)
    {
        gradient = (p1.Y - p0.Y) / (p1.X - p0.X);
        constant = p1.Y - p1.X * gradient;
    }

    public static float PolyValue(float level, float coeff, float flat, float pow) => MathF.Pow(level, pow) * coeff + flat;

    public static int PolyValueInt(float level, float coeff, float flat, float pow) => (int)MathF.Floor(PolyValue(level, coeff, flat, pow));

    /// <summary>Interpolates linearly between points sorted by x.</summary>
    public static float GetInterpolationValue(IReadOnlyList<Vector2> points, float xValue)
    {
        int next = 0;
        while (next < points.Count - 1 && points[next].X < xValue)
            next++;
        if (next == 0 || points[next].X <= xValue)
            return points[next].Y;
        GetLineDefinition(points[next - 1], points[next], out float gradient, out float constant);
        return gradient * xValue + constant;
    }

    /// <summary>
    /// Returns the y of the last point whose x isn't above the given one. If there is none, returns the y of the first point.
    /// </summary>
    public static int GetStepFunctionValue(IReadOnlyList<Vector2Int> points, int xValue)
    {
        if (points.Count == 0)
            return 0;
        (int low, int high) = (0, points.Count);
        while (high > low + 1)
        {
            int middle = (low + high) / 2;
            if (xValue < points[middle].X)
                high = middle;
            else
                low = middle;
        }
        return points[low].Y;
    }

    public static Vector2 onUnitCircle
    {
        get
        {
            (float sin, float cos) = MathF.SinCos(GlobalRandom.Value * 2 * MathF.PI);
            return new Vector2(sin, cos);
        }
    }

    public static bool IsMatchCondition<T>(T value1, T value2, Comparator condition) where T : IComparable<T>
    {
        int order = value1.CompareTo(value2);
        return condition switch
        {
            Comparator.EQ => order == 0,
            Comparator.NE => order != 0,
            Comparator.G => order > 0,
            Comparator.GE => order >= 0,
            Comparator.L => order < 0,
            Comparator.LE => order <= 0,
            _ => false,
        };
    }
}
