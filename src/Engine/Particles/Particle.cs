using System.Numerics;

namespace Lantern;

/// <summary>One particle, in art units around its system, or in world units if particles are left behind.</summary>
public struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>The scale of the sprite when the particle starts; <see cref="ParticleSystem.sizeOverLife"/> multiplies it.</summary>
    public float StartSize;

    public float Angle;
    public float Spin;
    public float Age;
    public float Life;
    public Color Color;

    /// <summary>Which of the system's sprites it shows.</summary>
    public int Picture;
}
