using System.Numerics;

namespace Lantern;

/// <summary>
/// A picture laid over the world whose alpha decides what shows. The matrix takes a place of the world to 0 .. 1 across the
/// picture; <see cref="Area"/> is the picture's part of its texture, top down.
/// </summary>
internal readonly record struct AlphaMask(Texture Texture, Matrix3x2 FromWorld, Rect Area)
{
    /// <summary>Alpha up to this shows nothing.</summary>
    internal float CutOff { get; init; }

    /// <summary>How far above the cut-off the alpha must be to show everything; next to 0 gives a hard edge.</summary>
    internal float Softness { get; init; } = 1f;

    internal bool IsFlipped { get; init; }

    /// <summary>Whether things beside the picture show.</summary>
    internal bool IsOpenOutside { get; init; }
}
