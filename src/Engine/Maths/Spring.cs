namespace Lantern;

/// <summary>A critically damped spring: it swings past its target only if it arrives there fast.</summary>
public static class Spring
{
    /// <summary>
    /// Returns the position after this many seconds, and updates the velocity. The longer the smooth time, the slower the movement.
    /// </summary>
    public static float Step(float current, float target, ref float velocity, float smoothTime, float seconds)
    {
        float omega = 2 / Math.Max(smoothTime, 0.0001f), x = omega * seconds, decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float change = current - target, pull = (velocity + omega * change) * seconds;
        velocity = (velocity - omega * pull) * decay;
        return target + (change + pull) * decay;
    }
}
