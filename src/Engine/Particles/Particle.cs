using System.Numerics;

namespace Lantern;

/// <summary>
/// One particle. Lengths are in art units relative to the particle system, or in world units with <see cref="ParticleSystem.leaveBehind"/>.
/// </summary>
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

    /// <summary>The index of the particle's sprite in <see cref="ParticleSystem.sprites"/>.</summary>
    public int Picture;
}
