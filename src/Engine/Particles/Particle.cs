using System.Numerics;

namespace Lantern;

/// <summary>One of a particle system's pieces, in art units around the system (or in the world, if they stay behind).</summary>
public struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>Times the sprite's own size; <see cref="ParticleSystem.sizeOverLife"/> comes on top.</summary>
    public float StartSize;

    public float Angle;
    public float Spin;
    public float Age;
    public float Life;
    public Color Color;

    /// <summary>Which of the system's sprites it shows.</summary>
    public int Picture;
}
