/*
 * Answers which shape lies frontmost under a world point. Colliders enter a shared static list
 * when activated and leave it when deactivated, and At scans that list linearly. The base class
 * converts the point to local space, and the subclasses only test it against their own outline.
 * Hits are then ranked by sorting layer, sorting order and position in the list.
 */
using System.Numerics;

namespace Lantern;

/// <summary>A shape in the world that the pointer can hit. There is no physics.</summary>
public abstract class Collider : Component
{
    private static readonly List<Collider> all = [];

    public Vector2 offset;

    public static IReadOnlyList<Collider> All => all;

    public Rect Bounds => LocalBounds.Transformed(Transform.WorldMatrix);

    /// <summary>
    /// Must include the offset, whereas ContainsLocal gets a point from which it has already been
    /// subtracted.
    /// </summary>
    protected abstract Rect LocalBounds { get; }

    public bool Contains(Vector3 world)
    {
        Vector3 local = Transform.InverseTransformPoint(world);
        return !Transform.IsFlat && ContainsLocal(new Vector2(local.X, local.Y) - offset);
    }

    protected abstract bool ContainsLocal(Vector2 point);

    /// <summary>
    /// Returns the frontmost collider at a point. A collider has the sorting order of the sorting group that it belongs to, or else of the
    /// drawable on the same object.
    /// </summary>
    public static Collider? At(Vector3 world, uint layerMask = uint.MaxValue, Predicate<Component>? filter = null)
    {
        Collider? best = null;
        (int, int, int) bestOrder = default;
        for (int i = 0; i < all.Count; i++)
        {
            Collider collider = all[i];
            // The shift binds tighter than the &: layer 3 with mask 8 gives 8 >> 3 & 1 = 1, so the
            // collider is considered.
            if ((layerMask >> collider.GameObject.Layer & 1) == 0 || filter != null && !filter(collider) || !collider.Contains(world))
                continue;
            (int, int, int) order = (collider.OrderInPicture.Layer, collider.OrderInPicture.Order, i);
            // The null check lets the first hit win even with a negative layer or order, which
            // would lose to the default (0, 0, 0). On equal layer and order, the collider
            // activated later wins.
            if (best == null || order.CompareTo(bestOrder) > 0)
                (best, bestOrder) = (collider, order);
        }
        return best;
    }

    private (int Layer, int Order) OrderInPicture
    {
        get
        {
            if (GameObject.GetComponentInParent<SortingGroup>() is { } group)
                return (SortingLayers.IndexOf(group.SortingLayer), group.SortingOrder);
            return GetComponent<WorldDrawable>() is { } drawable
                ? (SortingLayers.IndexOf(drawable.SortingLayer), drawable.SortingOrder)
                : (0, 0);
        }
    }

    protected internal override void Activated() => all.Add(this);

    protected internal override void Deactivated() => all.Remove(this);
}

public sealed class BoxCollider : Collider
{
    public Vector2 size = Vector2.One;

    protected override Rect LocalBounds => new(offset.X - size.X / 2, offset.Y - size.Y / 2, size.X, size.Y);

    protected override bool ContainsLocal(Vector2 p) => MathF.Abs(p.X) <= size.X / 2 && MathF.Abs(p.Y) <= size.Y / 2;
}

public sealed class CircleCollider : Collider
{
    public float radius = 0.5f;

    protected override Rect LocalBounds => new(offset.X - radius, offset.Y - radius, radius * 2, radius * 2);

    protected override bool ContainsLocal(Vector2 p) => p.LengthSquared() <= radius * radius;
}

/// <summary>An upright capsule: a box with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 size = new(1, 2);

    protected override Rect LocalBounds => new(offset.X - size.X / 2, offset.Y - size.Y / 2, size.X, size.Y);

    protected override bool ContainsLocal(Vector2 p)
    {
        // Half the length of the straight middle part. Math.Max keeps it from going negative,
        // since Math.Clamp throws if its minimum exceeds its maximum.
        float radius = size.X / 2, straight = Math.Max(0, size.Y / 2 - radius);
        // Measures from the nearest point of the middle segment: with size (1, 2), the point (0,
        // 0.9) becomes (0, 0.4), and 0.16 <= 0.25 is a hit.
        p.Y -= Math.Clamp(p.Y, -straight, straight);
        return p.LengthSquared() <= radius * radius;
    }
}
