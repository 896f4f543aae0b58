using System.Globalization;

namespace Tolvane;

/// <summary>
/// A number of practically unlimited size: coefficient x 1000^magnitude. Except for zero, the coefficient's absolute value is below 1000
/// and at least 1, or at least 0.01 if the magnitude is 0. CompareTo is exact, but == ignores differences after the third decimal.
/// </summary>
[StoredType]
public struct IdleNum : IEquatable<IdleNum>, IComparable<IdleNum>
{
    /// <summary>
    /// If two magnitudes differ by at least this much, sums ignore the smaller number: 1000^16 is far beyond the precision of a double.
    /// </summary>
    private const int Reach = 16;

    private const int HighestMagnitude = int.MaxValue - 1;

    private static readonly double[] powersOf1000 = [.. Enumerable.Range(0, Reach).Select(i => Math.Pow(1000, i))];

    public double coefficient;
    public int magnitude;

    public static readonly IdleNum one_thousand = new(1000);
    public static readonly IdleNum max_value = new(1, HighestMagnitude);

    /// <summary>Formats numbers for players, such as 12.3K. If it is null, ToString writes more decimals, such as 12.345K.</summary>
    public static Func<double, int, string>? ToStringFunction;

    public IdleNum(double value) : this(value, 0) { }

    public IdleNum(double c, int m)
    {
        if (c == 0 || !double.IsFinite(c))
            return;
        Fix(ref c, ref m);
        (coefficient, magnitude) = (c, m);
    }

    public static IdleNum zero => default;

    public static IdleNum one => new() { coefficient = 1 };

    public readonly bool isZero => coefficient == 0;

    /// <summary>Returns the value as a double; infinity if it is too large.</summary>
    public readonly double Standard() => magnitude == 0 || coefficient == 0 ? coefficient : coefficient * Math.Pow(1000, magnitude);

    public static explicit operator double(IdleNum a) => a.Standard();

    public static implicit operator IdleNum(double value) => new(value);

    public static IdleNum operator +(IdleNum a, IdleNum b) => Add(a, b.coefficient, b.magnitude);

    public static IdleNum operator -(IdleNum a, IdleNum b) => Add(a, -b.coefficient, b.magnitude);

    public static IdleNum operator *(IdleNum a, IdleNum b) => new(a.coefficient * b.coefficient, Sum(a.magnitude, b.magnitude));

    /// <summary>Divides two numbers. Dividing by zero gives zero, since the constructor replaces infinity and NaN by zero.</summary>
    public static IdleNum operator /(IdleNum a, IdleNum b) => new(a.coefficient / b.coefficient, Sum(a.magnitude, -b.magnitude));

    public static IdleNum operator *(IdleNum a, double d) => new(a.coefficient * d, a.magnitude);

    public static IdleNum operator *(double d, IdleNum a) => new(a.coefficient * d, a.magnitude);

    public static IdleNum operator /(IdleNum a, double d) => new(a.coefficient / d, a.magnitude);

    public static bool operator <(IdleNum a, IdleNum b) => a.CompareTo(b) < 0;

    public static bool operator >(IdleNum a, IdleNum b) => a.CompareTo(b) > 0;

    public static bool operator <=(IdleNum a, IdleNum b) => a.CompareTo(b) <= 0;

    public static bool operator >=(IdleNum a, IdleNum b) => a.CompareTo(b) >= 0;

    public static bool operator ==(IdleNum a, IdleNum b) => a.Equals(b);

    public static bool operator !=(IdleNum a, IdleNum b) => !a.Equals(b);

    public readonly int CompareTo(IdleNum other)
    {
        if (other.coefficient <= 0 && coefficient > 0)
            return 1;
        if (other.coefficient >= 0 && coefficient < 0)
            return -1;
        double mine = coefficient, theirs = other.coefficient;
        int distance = Sum(magnitude, -other.magnitude);
        if (distance > 0)
            mine = Raise(mine, distance);
        else if (distance < 0)
            theirs = Raise(theirs, -distance);
        return mine.CompareTo(theirs);

        static double Raise(double c, int by) => by < Reach ? c * powersOf1000[by] : c == 0 ? 0 : Math.CopySign(double.MaxValue, c);
    }

    /// <summary>Whether the numbers are equal to three decimals when both are written with the smaller of their magnitudes.</summary>
    public readonly bool Equals(IdleNum other)
    {
        int distance = Sum(magnitude, -other.magnitude);
        if (distance is > 1 or < -1)
            return coefficient == 0 && other.coefficient == 0;
        double mine = coefficient * (distance > 0 ? 1_000_000 : 1000), theirs = other.coefficient * (distance < 0 ? 1_000_000 : 1000);
        return Math.Truncate(mine) == Math.Truncate(theirs);
    }

    public override readonly bool Equals(object? obj) => obj is IdleNum other && Equals(other);

    public override readonly int GetHashCode() =>
        unchecked((17 * 23 + (coefficient == 0 ? 0 : coefficient.GetHashCode())) * 23 + magnitude);

    public override readonly string ToString() => ToStringFunction?.Invoke(coefficient, magnitude) ?? PlainText();

    public readonly string ToValuesString() => string.Create(CultureInfo.InvariantCulture, $"(c:{coefficient} m:{magnitude})");

    /// <summary>
    /// Returns the name of a power of 1000: "", K, M, B, T, then aa, ab and so on. Names of negative powers end in a superscript "th".
    /// </summary>
    public static string GetAlphabeticMagnitudeName(int magnitude) => MagnitudeNames.Of(magnitude);

    public static bool GetMagnitudeFromAlphabeticName(string? name, out int magnitude) => MagnitudeNames.TryParse(name, out magnitude);

    /// <summary>Parses a number written by a person, such as "1.5K", "12,500" or "3 aa".</summary>
    public static bool GetIdleNumFromString(string? text, out IdleNum value)
    {
        value = zero;
        ReadOnlySpan<char> rest = text.AsSpan().Trim();
        int end = 0;
        while (end < rest.Length && (char.IsAsciiDigit(rest[end]) || rest[end] is '.' or ',' or '-'))
            end++;
        if (end == 0 || !double.TryParse(rest[..end], NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture,
            out double number))
            return false;
        ReadOnlySpan<char> name = end < rest.Length && rest[end] == ' ' ? rest[(end + 1)..] : rest[end..];
        int m = 0;
        if (name.Length > 0 && !GetMagnitudeFromAlphabeticName(name.ToString(), out m))
            return false;
        value = new IdleNum(number, m);
        return true;
    }

    private static IdleNum Add(IdleNum a, double c, int m)
    {
        int distance = Sum(a.magnitude, -m);
        if (distance == 0)
            return new IdleNum(a.coefficient + c, m);
        if (c == 0)
            return a;
        if (a.coefficient == 0)
            return new IdleNum(c, m);
        if (distance > 0)
            return distance < Reach ? new IdleNum(a.coefficient + c / powersOf1000[distance], a.magnitude) : a;
        return -distance < Reach ? new IdleNum(a.coefficient / powersOf1000[-distance] + c, m) : new IdleNum(c, m);
    }

    /// <summary>Adds magnitudes and clamps the result, since an overflow would turn an unaffordable price into a tiny one.</summary>
    private static int Sum(int a, int b) => (int)Math.Clamp((long)a + b, -HighestMagnitude, HighestMagnitude);

    private static void Fix(ref double c, ref int m)
    {
        double size = Math.Abs(c);
        while (size < 0.01 || size < 1 && m != 0)
            (size, c, m) = (size * 1000, c * 1000, Sum(m, -1));
        while (size >= 1000)
            (size, c, m) = (size / 1000, c / 1000, Sum(m, 1));
    }

    private readonly string PlainText()
    {
        if (magnitude == 0 || magnitude == 1 && coefficient < 1)
            return Standard().ToString(DeviceLocale.Numbers);
        double size = Math.Abs(coefficient), whole = Math.Truncate(size);
        int fraction = (int)((size - whole) * 1000);
        string decimals = fraction == 0
            ? ""
            : DeviceLocale.Numbers.NumberFormat.NumberDecimalSeparator + fraction.ToString("000", CultureInfo.InvariantCulture);
        return (coefficient < 0 ? "-" : "") + whole.ToString(CultureInfo.InvariantCulture) + decimals + MagnitudeNames.Of(magnitude);
    }
}

/// <summary>A base value with a multiplier.</summary>
public class IdleStat
{
    public IdleNum baseValue;
    public IdleNum mul = IdleNum.one;

    public IdleStat() { }

    public IdleStat(IdleNum baseValue) => this.baseValue = baseValue;

    public IdleNum GetValue() => baseValue * mul;
}
