using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>An icon hops aside, then goes ever faster to its target, which may move meanwhile.</summary>
internal static class LootFlight
{
    private const float UsualSec = 1.1f, HopShare = 0.35f;

    /// <summary>The size of the screen in the world is what speeds are counted in: one is a screen a second.</summary>
    internal static void Begin(LootFlyUpIcon icon, float screenHeight, float delay, Action follow, Action arrived)
    {
        Transform transform = icon.Transform;
        transform.Position = new Vector3(icon.FromWorldPos, 0);
        transform.LocalScale = Vector3.Zero;
        icon.IsFlying = true;
        float angle = GlobalRandom.Range(0, MathF.Tau),
            hop = Vector2.Distance(icon.FromWorldPos, icon.ToWorldPos) * HopShare * icon.CurVel.X;
        Vector2 aside = icon.FromWorldPos + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * hop;
        float sec = MathF.Max(UsualSec / icon.Acceleration,
            Vector2.Distance(icon.FromWorldPos, icon.ToWorldPos) / screenHeight / icon.MaxSpeed);
        icon.Flight = Tween.Run(icon, sec, Ease.Linear, t =>
        {
            follow();
            // The curve between start, hop and target; the power makes it slow at first.
            float s = MathF.Pow(t, icon.DistToAccelPower);
            Vector2 at = Vector2.Lerp(Vector2.Lerp(icon.FromWorldPos, aside, MathF.Min(1, t * 2.5f)), icon.ToWorldPos, s);
            transform.Position = new Vector3(at, 0);
            transform.LocalScale = new Vector3(MathF.Min(1, t * 6) * (1 - 0.35f * s));
        }, arrived, delay);
    }
}
