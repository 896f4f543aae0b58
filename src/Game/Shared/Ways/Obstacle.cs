using System.Numerics;
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>An obstacle that characters walk around. It is nearly as wide as its sprite.</summary>
public sealed class Obstacle : Component
{
    /// <summary>
    /// The part at each side of the sprite that doesn't block the way, as a fraction of the sprite's width: only shadows or leaves are
    /// there.
    /// </summary>
    private const float SoftEdge = 0.1f;

    private static readonly List<Obstacle> all = [];

    public SpriteRenderer? picture;

    /// <summary>Depth of the obstacle on the ground, in world units, measured from the lower edge of the sprite.</summary>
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
