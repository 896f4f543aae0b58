namespace Lantern;

/// <summary>A random number generator whose whole state is four numbers, so that it can be copied, saved and restored.</summary>
public record struct RandomState(uint S0, uint S1, uint S2, uint S3)
{
    public static RandomState FromSeed(int seed)
    {
        uint a = (uint)seed;
        uint b = a * 1812433253u + 1, c = b * 1812433253u + 1;
        return new RandomState(a, b, c, c * 1812433253u + 1);
    }

    /// <summary>Returns a random number from 0 to 1, both included.</summary>
    public float Value() => (Next() & 0x7FFFFF) / (float)0x7FFFFF;

    /// <summary>Returns a random number from <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public float Range(float min, float max) => min + (max - min) * Value();

    /// <summary>
    /// Returns a random whole number from <paramref name="min"/> up to, but without, <paramref name="max"/>; <paramref name="min"/> if the
    /// range is empty.
    /// </summary>
    public int Range(int min, int max) => max <= min ? min : (int)(min + Next() % (uint)((long)max - min));

    private uint Next()
    {
        // A generator with a state of four zeros would only ever produce zeros.
        if (this == default)
            this = FromSeed(1);
        uint t = S0 ^ S0 << 11;
        uint next = S3 ^ S3 >> 19 ^ t ^ t >> 8;
        (S0, S1, S2, S3) = (S1, S2, S3, next);
        return next;
    }
}

/// <summary>The shared random number generator, for all code that has none of its own.</summary>
public static class GlobalRandom
{
    public static RandomState State = RandomState.FromSeed((int)DateTime.UtcNow.Ticks | 1);

    public static float Value => State.Value();

    public static float Range(float min, float max) => State.Range(min, max);

    public static int Range(int min, int max) => State.Range(min, max);
}
