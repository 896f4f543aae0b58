using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Animates the flight of a reward's icon. It first drifts to the side, then accelerates towards its target, which may move.
/// </summary>
internal static class LootFlight
{
    private const float UsualSec = 1.1f, HopShare = 0.35f;

    /// <summary>
    /// Starts the flight. The icon's speeds are in screen heights per second; <paramref name="screenHeight"/> is the height of the screen
    /// in world units.
    /// </summary>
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
            // A curve from the start to the target, bent towards a random control point beside the start. The exponent makes the icon
            // accelerate.
            float s = MathF.Pow(t, icon.DistToAccelPower);
            Vector2 at = Vector2.Lerp(Vector2.Lerp(icon.FromWorldPos, aside, MathF.Min(1, t * 2.5f)), icon.ToWorldPos, s);
            transform.Position = new Vector3(at, 0);
            transform.LocalScale = new Vector3(MathF.Min(1, t * 6) * (1 - 0.35f * s));
        }, arrived, delay);
    }
}
