namespace Lantern;

/// <summary>The one generator that everything without a stream of its own draws from. Its state can be saved and put back.</summary>
public static class GlobalRandom
{
    public record struct RandomState(uint S0, uint S1, uint S2, uint S3);

    private static RandomState state = Seeded((int)DateTime.UtcNow.Ticks);

    public static RandomState State
    {
        get => state;
        set => state = value == default ? Seeded(0) : value;
    }

    public static void Seed(int seed) => state = Seeded(seed);

    public static RandomState Seeded(int seed)
    {
        uint a = (uint)seed;
        uint b = a * 1812433253u + 1, c = b * 1812433253u + 1;
        return new RandomState(a, b, c, c * 1812433253u + 1);
    }

    /// <summary>From 0 to 1, both included.</summary>
    public static float Value => (Next() & 0x7FFFFF) / (float)0x7FFFFF;

    /// <summary>From <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public static float Range(float min, float max) => min + (max - min) * Value;

    /// <summary>From <paramref name="min"/> up to, but without, <paramref name="max"/>; <paramref name="min"/> when there is nothing between.</summary>
    public static int Range(int min, int max) => max <= min ? min : (int)(min + Next() % (uint)((long)max - min));

    private static uint Next()
    {
        uint t = state.S0 ^ state.S0 << 11;
        uint next = state.S3 ^ state.S3 >> 19 ^ t ^ t >> 8;
        state = new RandomState(state.S1, state.S2, state.S3, next);
        return next;
    }
}
