using System.Numerics;

namespace Lantern;

/// <summary>
/// One particle. Its position and velocity are relative to the particle system, in art units (pixels of the 1080 x 1920 screen). With
/// <see cref="ParticleSystem.leaveBehind"/>, they are in world coordinates.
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
