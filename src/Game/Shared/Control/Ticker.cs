using Lantern;

namespace Tolvane.Merrowdale.AI;

/// <summary>A slower beat inside the frames. Each interval is drawn anew, so that many of them do not tick in step.</summary>
public struct Ticker(float shortest, float longest)
{
    private float timeTillNext, timeSinceLast;

    public static Ticker FourFPS => new(0.15f, 0.35f);

    public static Ticker TenFPS => new(0.075f, 0.125f);

    /// <summary>True when the beat is due, with the time since the last one. The first call always ticks.</summary>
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
