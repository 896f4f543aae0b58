using Lantern;

namespace Tolvane;

/// <summary>Ticks less often than once a frame. Each interval is random, so that many tickers don't fire in the same frame.</summary>
public struct Ticker(float shortest, float longest)
{
    private float timeTillNext, timeSinceLast;

    public static Ticker FourFPS => new(0.15f, 0.35f);

    public static Ticker TenFPS => new(0.075f, 0.125f);

    /// <summary>Returns whether a tick is due, and the seconds since the last one. The first call always ticks.</summary>
    public bool Advance(float deltaTime, out float elapsed)
    {
        elapsed = timeSinceLast += deltaTime;
        timeTillNext -= deltaTime;
        if (timeTillNext > 0)
            return false;
        timeTillNext = GlobalRandom.Range(shortest, longest);
        timeSinceLast = 0;
        return true;
    }
}
