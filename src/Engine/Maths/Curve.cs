using System.Globalization;

namespace Lantern;

/// <summary>A value over time that runs smoothly through its keys and is constant before the first and after the last. Immutable.</summary>
public sealed class Curve
{
    /// <summary>A point of the curve, with its slopes just before and after it.</summary>
    public readonly record struct Key(float Time, float Value, float SlopeIn = 0, float SlopeOut = 0);

    private readonly Key[] keys;

    public Curve(params Key[] keys) => this.keys = [.. keys.OrderBy(k => k.Time)];

    public IReadOnlyList<Key> Keys => keys;

    public static Curve Constant(float value) => new(new Key(0, value));

    public static Curve Line(float from, float to) => new(new Key(0, from, 0, to - from), new Key(1, to, to - from));

    public static Curve EaseInOut(float from, float to) => new(new Key(0, from), new Key(1, to));

    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[^1].Time)
            return keys[^1].Value;
        int i = 1;
        while (keys[i].Time < time)
            i++;
        ref readonly Key a = ref keys[i - 1], b = ref keys[i];
        float length = b.Time - a.Time, t = (time - a.Time) / length, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.SlopeOut
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.SlopeIn;
    }

    /// <summary>Returns the value of the last key up to this time, for values that can't be interpolated.</summary>
    public float StepAt(float time)
    {
        int i = 0;
        while (i + 1 < keys.Length && keys[i + 1].Time <= time)
            i++;
        return keys.Length == 0 ? 0 : keys[i].Value;
    }

    /// <summary>
    /// Reads a curve: "3" is constant. "2..5" is a straight line from 2 at time 0 to 5 at time 1, "2~5" the same with easing.
    /// "0:1 0.4:1.2 1:0" lists keys as time:value or time:value:slopeIn:slopeOut.
    /// </summary>
    public static Curve Parse(string text)
    {
        if (text.Split("..") is [var start, var end])
            return Line(Number(start), Number(end));
        if (text.Split('~') is [var low, var high])
            return EaseInOut(Number(low), Number(high));
        if (!text.Contains(':'))
            return Constant(Number(text));
        float[][] written = [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(k => k.Split(':').Select(Number).ToArray())];
        if (written.Any(k => k.Length is not (2 or 4)))
            throw new FormatException($"\"{text}\" is not a curve");
        return new Curve([.. written.Select((k, i) => k.Length == 4 ? new Key(k[0], k[1], k[2], k[3]) : Soft(written, i))]);
    }

    /// <summary>
    /// Returns a key with slopes for a smooth curve: flat at its ends, peaks and low points, else as steep as the line from the previous to
    /// the next key.
    /// </summary>
    private static Key Soft(float[][] keys, int i)
    {
        float[] key = keys[i];
        if (i == 0 || i == keys.Length - 1 || (key[1] - keys[i - 1][1]) * (keys[i + 1][1] - key[1]) <= 0)
            return new Key(key[0], key[1]);
        float slope = (keys[i + 1][1] - keys[i - 1][1]) / (keys[i + 1][0] - keys[i - 1][0]);
        return new Key(key[0], key[1], slope, slope);
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
