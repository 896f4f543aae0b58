using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Moves an icon a little to the side, then faster and faster to its target, which may move meanwhile.</summary>
internal static class LootFlight
{
    private const float UsualSec = 1.1f, HopShare = 0.35f;

    /// <summary>Speeds are in screen heights per second; screenHeight is that height in world units.</summary>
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
            // A curve through start, side step and target. The power makes it start slowly.
            float s = MathF.Pow(t, icon.DistToAccelPower);
            Vector2 at = Vector2.Lerp(Vector2.Lerp(icon.FromWorldPos, aside, MathF.Min(1, t * 2.5f)), icon.ToWorldPos, s);
            transform.Position = new Vector3(at, 0);
            transform.LocalScale = new Vector3(MathF.Min(1, t * 6) * (1 - 0.35f * s));
        }, arrived, delay);
    }
}
