using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>An icon that flies to a counter.</summary>
public class LootFlyUpIcon : Component, IUnloadable
{
    public Image? rndr;

    /// <summary>The animation of the flight. It continues if the panel that sent the icon closes meanwhile.</summary>
    public Tween Flight { get; set; }

    /// <summary>A routine that moves the icon, for rules that don't use <see cref="Flight"/>.</summary>
    public Routine? FlyCoroutine { get; set; }

    public bool IsFlying { get; set; }

    public Vector2 FromWorldPos { get; set; }

    public Vector2 ToWorldPos { get; set; }

    public Vector2 CurVel { get; set; }

    public float MaxSpeed { get; set; }

    public float DistToAccelPower { get; set; }

    public float Acceleration { get; set; }

    public void Unload() => this.Hook().Call(this);
}
