using System.Numerics;

namespace Lantern;

/// <summary>
/// A mask laid over the world: its alpha decides what is visible. <see cref="FromWorld"/> maps the world to 0 .. 1 across the mask;
/// <see cref="Area"/> is the part of the texture that the mask uses, from 0 to 1, y down.
/// </summary>
internal readonly record struct AlphaMask(Texture Texture, Matrix3x2 FromWorld, Rect Area)
{
    /// <summary>The alpha of the mask up to which nothing is visible.</summary>
    internal float CutOff { get; init; }

    /// <summary>How far above the cut-off the alpha must be for full visibility; near 0 the edge is hard.</summary>
    internal float Softness { get; init; } = 1f;

    internal bool IsFlipped { get; init; }

    /// <summary>Whether the area outside the mask is visible.</summary>
    internal bool IsOpenOutside { get; init; }
}
