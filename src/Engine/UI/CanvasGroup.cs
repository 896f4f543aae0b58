using System.Numerics;

namespace Lantern;

/// <summary>Sets the alpha of a whole subtree and whether it takes input. Nested groups are combined.</summary>
public sealed class CanvasGroup : Component
{
    [Configured] private float alpha = 1f;
    [Configured] private bool interactable = true;
    [Configured] private bool blocksHits = true;
    [Configured] private bool ignoreParents;

    private CanvasGroup? parent;
    private int parentVersion = -1;

    public float Alpha { get => alpha; set => alpha = value; }

    public bool Interactable { get => interactable; set => interactable = value; }

    public bool BlocksHits { get => blocksHits; set => blocksHits = value; }

    /// <summary>The alpha multiplied by that of all groups above.</summary>
    public float AlphaInTree => (Enabled ? alpha : 1f) * (Above?.AlphaInTree ?? 1f);

    public bool InteractableInTree => (!Enabled || interactable) && (Above?.InteractableInTree ?? true);

    public bool BlocksHitsInTree => (!Enabled || blocksHits) && (Above?.BlocksHitsInTree ?? true);

    protected internal override void Activated() => TreeVersion.Bump(GameObject);

    protected internal override void Deactivated() => TreeVersion.Bump(GameObject);

    private CanvasGroup? Above
    {
        get
        {
            if (ignoreParents)
                return null;
            if (parentVersion != TreeVersion.Current)
            {
                parentVersion = TreeVersion.Current;
                parent = Transform.Parent?.GameObject.GetComponentInParent<CanvasGroup>();
            }
            return parent;
        }
    }
}

/// <summary>Clips everything below it to its rectangle; at edges with a <see cref="Softness"/>, things fade out.</summary>
public sealed class RectClip : Component
{
    private RectClip? outer;
    private int outerVersion = -1;

    /// <summary>
    /// The distance from each edge at which things begin to fade out, in the rectangle's own units; 0 cuts them off sharply.
    /// </summary>
    public Insets Softness { get; set; }

    /// <summary>The visible area in the world: the intersection of this rectangle with all clipping rectangles above it.</summary>
    public Rect WorldRect => Outer is { } around ? Own.Intersect(around.WorldRect) : Own;

    private Rect Own => ((RectTransform)Transform).Rect.Transformed(Transform.WorldMatrix);

    private RectClip? Outer
    {
        get
        {
            if (outerVersion == TreeVersion.Current)
                return outer;
            outerVersion = TreeVersion.Current;
            return outer = Transform.Parent?.GameObject.GetComponentInParent<RectClip>();
        }
    }

    /// <summary>
    /// Fades out the quads from <paramref name="firstQuad"/> on towards the soft edges. Called for each clipped drawable as soon as its
    /// quads are in the batch.
    /// </summary>
    internal void Soften(SpriteBatch batch, int firstQuad)
    {
        if (Softness != default)
        {
            Rect own = Own;
            Vector3 scale = Transform.LossyScale;
            Vanish(own.YMax, -Softness.Top * scale.Y, isAcross: false);
            Vanish(own.Y, Softness.Bottom * scale.Y, isAcross: false);
            Vanish(own.X, Softness.Left * scale.X, isAcross: true);
            Vanish(own.XMax, -Softness.Right * scale.X, isAcross: true);
        }
        Outer?.Soften(batch, firstQuad);

        void Vanish(float edge, float way, bool isAcross)
        {
            // Just before the end of a list, the fade-out can be so short that rounding makes it 0. Everything would then be hidden.
            if (edge + way is var line && line != edge)
                QuadEffects.Vanish(batch, firstQuad, isAcross, edge, line);
        }
    }

    protected internal override void Activated() => TreeVersion.Bump(GameObject);

    protected internal override void Deactivated() => TreeVersion.Bump(GameObject);
}
