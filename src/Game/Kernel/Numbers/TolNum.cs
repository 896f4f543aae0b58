/*
 * Wraps a double in an immutable value type, so that amounts share one set of operators,
 * comparisons and rounding rules. Arithmetic goes straight to double and follows its rules:
 * dividing by zero gives infinity or NaN instead of an exception. Conversions from and to double
 * must be written out in code. TolNumUtil adds helpers built on these operators.
 */
namespace Tolvane;

/// <summary>A double with the game's rounding functions.</summary>
[StoredType]
public readonly struct TolNum(double value) : IEquatable<TolNum>, IComparable<TolNum>
{
    /// <summary>
    /// This is 0 in a default instance, which therefore equals Zero.
    /// </summary>
    private readonly double m_value = value;

    /// <summary>
    /// MinValue is the most negative finite double, not the smallest positive one.
    /// </summary>
    public static readonly TolNum Zero = new(0), One = new(1), MaxValue = new(double.MaxValue), MinValue = new(double.MinValue);

    public TolNum(TolNum other) : this(other.m_value) { }

    public double ToDouble() => m_value;

    public static explicit operator double(TolNum a) => a.m_value;

    public static explicit operator TolNum(double a) => new(a);

    public static TolNum operator +(TolNum a, TolNum b) => new(a.m_value + b.m_value);

    public static TolNum operator -(TolNum a, TolNum b) => new(a.m_value - b.m_value);

    public static TolNum operator -(TolNum a) => new(-a.m_value);

    public static TolNum operator *(TolNum a, TolNum b) => new(a.m_value * b.m_value);

    public static TolNum operator /(TolNum a, TolNum b) => new(a.m_value / b.m_value);

    public static bool operator <(TolNum a, TolNum b) => a.m_value < b.m_value;

    public static bool operator >(TolNum a, TolNum b) => a.m_value > b.m_value;

    public static bool operator <=(TolNum a, TolNum b) => a.m_value <= b.m_value;

    public static bool operator >=(TolNum a, TolNum b) => a.m_value >= b.m_value;

    public static bool operator ==(TolNum a, TolNum b) => a.m_value == b.m_value;

    public static bool operator !=(TolNum a, TolNum b) => a.m_value != b.m_value;

    public static TolNum Pow(TolNum b, TolNum exp) => new(Math.Pow(b.m_value, exp.m_value));

    /// <summary>Rounds to the nearest whole number, halves to the nearest even number.</summary>
    public static TolNum Round(TolNum a) => new(Math.Round(a.m_value));

    /// <summary>
    /// The cast drops the fraction, so -1.5 gives -1, while FloorToInt gives -2.
    /// </summary>
    public long FloorToLong() => (long)m_value;

    public long CeilToLong() => (long)Math.Ceiling(m_value);

    /// <summary>
    /// Halves move away from zero: 2.5 gives 3 and -2.5 gives -3, whereas Round gives 2 and -2.
    /// </summary>
    public long RoundToLong() => (long)Math.Round(m_value, MidpointRounding.AwayFromZero);

    public int RoundToInt() => (int)Math.Round(m_value, MidpointRounding.AwayFromZero);

    public int FloorToInt() => (int)Math.Floor(m_value);

    /// <summary>
    /// Unlike the operators, this gives NaN a place in the order, before all other numbers.
    /// </summary>
    public int CompareTo(TolNum other) => m_value.CompareTo(other.m_value);

    public bool Equals(TolNum other) => m_value == other.m_value;

    public override bool Equals(object? obj) => obj is TolNum other && Equals(other);

    public override int GetHashCode() => m_value.GetHashCode();

    public override string ToString() => m_value.ToString(DeviceLocale.Numbers);
}

public static class TolNumUtil
{
    /// <summary>
    /// Dividing by 100.0 instead of 100 keeps the fraction: 15 gives 0.15, not 0.
    /// </summary>
    public static TolNum Percent(int percentage) => new(percentage / 100.0);

    public static TolNum Pow(TolNum baseValue, TolNum exp) => exp == TolNum.Zero ? TolNum.One : TolNum.Pow(baseValue, exp);

    /// <summary>
    /// If the values are equal or one is NaN, the comparison is false, so Min returns v1 and Max
    /// returns v2.
    /// </summary>
    public static TolNum Min(TolNum v1, TolNum v2) => v2 < v1 ? v2 : v1;

    public static TolNum Max(TolNum v1, TolNum v2) => v2 < v1 ? v1 : v2;
}
