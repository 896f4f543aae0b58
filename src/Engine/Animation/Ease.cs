/*
 * Turns a progress value into an eased one, for animating a value between two ends. `At` limits t
 * to 0 .. 1 and picks a formula; `Between` scales its result onto a range. The Back and Elastic
 * curves leave 0 .. 1 on the way, so `Between` can pass its ends.
 */
namespace Lantern;

public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    OutElastic, OutBounce,
}

/// <summary>The usual easing curves from 0 to 1.</summary>
public static class Easing
{
    public static float At(this Ease ease, float t)
    {
        t = Math.Clamp(t, 0, 1);
        return ease switch
        {
            Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(t * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.InQuad => t * t,
            Ease.OutQuad => 1 - (1 - t) * (1 - t),
            Ease.InOutQuad => InOut(Ease.InQuad, t),
            Ease.InCubic => t * t * t,
            Ease.OutCubic => 1 - MathF.Pow(1 - t, 3),
            Ease.InOutCubic => InOut(Ease.InCubic, t),
            Ease.InQuart => t * t * t * t,
            Ease.OutQuart => 1 - MathF.Pow(1 - t, 4),
            Ease.InOutQuart => InOut(Ease.InQuart, t),
            Ease.InExpo => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
            Ease.OutExpo => t >= 1 ? 1 : 1 - MathF.Pow(2, -10 * t),
            Ease.InOutExpo => InOut(Ease.InExpo, t),
            Ease.InBack => t * t * (2.70158f * t - 1.70158f),
            Ease.OutBack => 1 - Ease.InBack.At(1 - t),
            Ease.InOutBack => InOut(Ease.InBack, t),
            Ease.OutElastic => t is <= 0 or >= 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * (2 * MathF.PI / 3)) + 1,
            Ease.OutBounce => Bounce(t),
            _ => t,
        };
    }

    public static float Between(this Ease ease, float from, float to, float t) => from + (to - from) * ease.At(t);

    /// <summary>
    /// Squeezes the "in" curve into the first half and its point reflection into the second, so
    /// both meet at 0.5. InQuad at 0.75 gives 1 - 0.25 / 2 = 0.875.
    /// </summary>
    private static float InOut(Ease half, float t) => t < 0.5f ? half.At(t * 2) / 2 : 1 - half.At(2 - t * 2) / 2;

    /// <summary>
    /// Four parabolas, of which the first reaches 1 at t = 1 / 2.75. In the others, `t -=` runs
    /// before the second factor is read, so both factors use the shifted t.
    /// </summary>
    private static float Bounce(float t)
    {
        const float n = 7.5625f, d = 2.75f;
        if (t < 1 / d) return n * t * t;
        if (t < 2 / d) return n * (t -= 1.5f / d) * t + 0.75f;
        if (t < 2.5f / d) return n * (t -= 2.25f / d) * t + 0.9375f;
        return n * (t -= 2.625f / d) * t + 0.984375f;
    }
}
