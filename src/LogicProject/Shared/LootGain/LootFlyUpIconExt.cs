/*
 * Prepares an icon for LootFlight, redirects it on the way and stops it.
 */
using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class LootFlyUpIconExt
{
    /// <summary>
    /// Only stores the values; LootFlight.Begin reads them, so this must run first.
    /// </summary>
    public static void InitializeByChest(
        this LootFlyUpIcon icon, BaseGame? game, BaseGameView? gameView, LootChest chest,
        Vector2 from, Vector2 to, float startSpeed, float maxSpeed, float distToAccelPower, float acceleration)
    {
        icon.rndr!.Sprite = Icons.Of(chest);
        (icon.FromWorldPos, icon.ToWorldPos, icon.CurVel, icon.MaxSpeed) = (from, to, new Vector2(startSpeed), maxSpeed);
        (icon.DistToAccelPower, icon.Acceleration) = (distToAccelPower, acceleration);
    }

    /// <summary>
    /// Takes effect during a flight, which reads the target at each step.
    /// </summary>
    public static void SetTargetPos(this LootFlyUpIcon icon, Vector2 to) => icon.ToWorldPos = to;

    public static void Unload(LootFlyUpIcon icon)
    {
        // Stops the tween, which would otherwise keep moving the icon.
        icon.Flight.Stop();
        icon.FlyCoroutine?.Stop();
        icon.IsFlying = false;
    }
}
