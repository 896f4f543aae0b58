namespace Lantern;

/// <summary>A critically damped spring: it stops at its target without swinging past it, unless it starts at a high speed.</summary>
public static class Spring
{
    /// <summary>
    /// Returns the position after this many seconds, and updates the velocity. From rest, 90 % of the way takes about
    /// 2 x <paramref name="smoothTime"/> seconds.
    /// </summary>
    public static float Step(float current, float target, ref float velocity, float smoothTime, float seconds)
    {
        float omega = 2 / Math.Max(smoothTime, 0.0001f), x = omega * seconds, decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float change = current - target, pull = (velocity + omega * change) * seconds;
        velocity = (velocity - omega * pull) * decay;
        return target + (change + pull) * decay;
    }
}
