namespace Tolvane;

/// <summary>Rounding, powers and text form of idle numbers.</summary>
public static class IdleNumUtil
{
    private const double TraceOfACoin = 1e-6;

    private static readonly double[] powersOf10 = [.. Enumerable.Range(0, 16).Select(i => Math.Pow(10, i))];

    /// <summary>Keeps this many significant digits and cuts off the others. Digits before the decimal point always stay.</summary>
    public static double Truncate(double coefficient, int totalNumerals)
    {
        double size = Math.Abs(coefficient);
        if (totalNumerals <= 0 || size >= powersOf10[totalNumerals - 1])
            return MathUtil.WholePart(coefficient);
        int digits = 1;
        while (size >= powersOf10[digits])
            digits++;
        double factor = powersOf10[size < 1 ? totalNumerals - 1 : totalNumerals - digits];
        return Math.CopySign(MathUtil.WholePart(size * factor) / factor, coefficient);
    }

    public static IdleNum Truncated(IdleNum value, int totalNumerals) => new(Truncate(value.coefficient, totalNumerals), value.magnitude);

    public static IdleNum Abs(IdleNum value) => value.coefficient < 0 ? IdleNum.zero - value : value;

    public static long FloorToLong(double coefficient, int magnitude) =>
        MathUtil.FloorToLong(MathUtil.WholePart(new IdleNum(coefficient, magnitude).Standard()));

    /// <summary>Formats a number for players: three digits and the name of the magnitude, such as 12.3K.</summary>
    public static string ToString(double coefficient, int magnitude)
    {
        Span<char> text = stackalloc char[32];
        return new string(text[..Write(coefficient, magnitude, text)]);
    }

    /// <summary>Writes the text of <see cref="ToString(double, int)"/> into a buffer without allocating, and returns its length.</summary>
    public static int Write(double coefficient, int magnitude, Span<char> to)
    {
        double size = Math.Abs(coefficient);
        if (size == 0 || !double.IsFinite(size))
            (size, magnitude) = (0, 0);
        while (size < 1 && magnitude > 0)
            (size, magnitude) = (size * 1000, magnitude - 1);
        while (size >= 1000)
            (size, magnitude) = (size / 1000, magnitude + 1);
        size = Truncate(size, 3);
        // Truncate corrects rounding errors first, so it can return 1000 for a value just below.
        if (size >= 1000)
            (size, magnitude) = (size / 1000, magnitude + 1);
        Math.CopySign(size, coefficient).TryFormat(to, out int length, provider: DeviceLocale.Numbers);
        string name = IdleNum.GetAlphabeticMagnitudeName(magnitude);
        name.CopyTo(to[length..]);
        return length + name.Length;
    }

    public static IdleNum Log10(IdleNum value) => new(Math.Log10(value.coefficient) + 3.0 * value.magnitude);

    /// <summary>Calculates a power by repeated squaring, since the result can be too large for Math.Pow.</summary>
    public static IdleNum Pow(IdleNum basePow, int exp)
    {
        if (exp < 0)
            throw new ArgumentOutOfRangeException(nameof(exp), "IdleNumUtil.Pow unsupported exp is less than 0: " + exp);
        IdleNum result = IdleNum.one;
        for (IdleNum square = basePow; exp > 0; exp >>= 1)
        {
            if ((exp & 1) != 0)
                result *= square;
            if (exp > 1)
                square *= square;
        }
        return result;
    }

    public static IdleNum Pow(IdleNum basePow, IdleNum exp)
    {
        if (basePow.isZero)
            return exp.isZero ? IdleNum.one : IdleNum.zero;
        double log = (Math.Log10(basePow.coefficient) + 3.0 * basePow.magnitude) * exp.Standard();
        if (log >= 3.0 * IdleNum.max_value.magnitude)
            return IdleNum.max_value;
        int magnitude = (int)Math.Floor(log / 3);
        return new IdleNum(Math.Pow(10, log - 3.0 * magnitude), magnitude);
    }

    public static int RoundToInt(IdleNum value) => (int)Math.Clamp(Math.Floor(value.Standard() + 0.5), int.MinValue, int.MaxValue);

    /// <summary>
    /// Rounds down to a whole number, unless the amount is above 1000. A value just below a whole number counts as that number, since
    /// spending can leave such rounding errors.
    /// </summary>
    public static IdleNum RoundBelow1K(IdleNum value) =>
        value <= IdleNum.one_thousand ? new IdleNum(Math.Floor(value.Standard() + TraceOfACoin)) : value;

    /// <summary>
    /// Rounds amounts from 75 to 1000 to multiples of 25, and smaller ones down to whole numbers. Larger ones stay unchanged.
    /// </summary>
    public static IdleNum RoundToIntAnd25Below1K(IdleNum value)
    {
        if (value > IdleNum.one_thousand)
            return value;
        double plain = value.Standard(), steps = Math.Truncate(plain / 25);
        if (steps < 3)
            return RoundBelow1K(value);
        return new IdleNum((plain - steps * 25 > 17.5 ? steps + 1 : steps) * 25);
    }

    public static IdleNum Min(IdleNum value1, IdleNum value2) => value1 > value2 ? value2 : value1;

    public static IdleNum Max(IdleNum value1, IdleNum value2) => value1 > value2 ? value1 : value2;

    public static IdleNum Interpolate(IdleNum x1, IdleNum y1, IdleNum x2, IdleNum y2, IdleNum curX)
    {
        IdleNum slope = (y2 - y1) / (x2 - x1);
        return slope * curX + (y2 - slope * x2);
    }

    /// <summary>
    /// Returns numValues values from start to end that grow exponentially. With a startingRatio below 1 they grow more slowly at first, and
    /// faster towards the end.
    /// </summary>
    public static IdleNum[] ExponentialDistribution(IdleNum start, IdleNum end, int numValues, float startingRatio)
    {
        if (numValues <= 2)
            return [start, end];
        int steps = numValues - 1;
        float spare = 1 - startingRatio;
        double at = Log10(start).Standard(), step = (Log10(end).Standard() - at) / steps;
        IdleNum ten = new(10);
        var values = new List<IdleNum>(numValues) { Pow(ten, new IdleNum(at)) };
        if (steps % 2 == 0)
        {
            int run = steps / 4, more = steps % 4 > 0 ? 1 : 0;
            Walk(startingRatio, run + more);
            Walk(startingRatio + spare * 0.5f, run);
            Walk(spare * 0.5f + 1, run);
            Walk(spare + 1, run + more);
        }
        else
        {
            int run = steps / 3, rest = steps % 3;
            Walk(startingRatio, run + (rest == 2 ? 1 : 0));
            Walk(1, run + (rest == 1 ? 1 : 0));
            Walk(spare + 1, run + (rest == 2 ? 1 : 0));
        }
        return [.. values];

        void Walk(float weight, int count)
        {
            for (int i = 0; i < count; i++)
                values.Add(Pow(ten, new IdleNum(at += step * weight)));
        }
    }
}
