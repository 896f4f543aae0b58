using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Stands firmly on the ground, nearly as wide as its picture: whoever walks goes round it.</summary>
public sealed class Obstacle : Component
{
    /// <summary>Shadows and leaves at the sides are in nobody's way.</summary>
    private const float SoftEdge = 0.1f;

    private static readonly List<Obstacle> all = [];

    public SpriteRenderer? picture;

    /// <summary>How far it reaches back from its foot.</summary>
    public float depth = 0.2f;

    internal static IReadOnlyList<Obstacle> All => all;

    internal Rect Footprint =>
        picture?.WorldBounds is { } seen
            ? new Rect(seen.X + seen.Width * SoftEdge, seen.Y, seen.Width * (1 - 2 * SoftEdge), depth)
            : default;

    public static bool IsAt(Vector2 world)
    {
        foreach (Obstacle thing in all)
            if (thing.Footprint.Contains(world))
                return true;
        return false;
    }

    protected override void Activated() => all.Add(this);

    protected override void Deactivated() => all.Remove(this);
}
