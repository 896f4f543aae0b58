namespace Lantern;

/// <summary>Fades a whole subtree and switches its input. Values multiply and add up down the tree.</summary>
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

    /// <summary>Alpha with that of all groups above.</summary>
    public float AlphaInTree => (Enabled ? alpha : 1f) * (Above?.AlphaInTree ?? 1f);

    public bool InteractableInTree => (!Enabled || interactable) && (Above?.InteractableInTree ?? true);

    public bool BlocksHitsInTree => (!Enabled || blocksHits) && (Above?.BlocksHitsInTree ?? true);

    protected internal override void Activated() => TreeVersion.Bump();

    protected internal override void Deactivated() => TreeVersion.Bump();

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

/// <summary>Cuts off everything below it that lies outside its rectangle.</summary>
public sealed class RectClip : Component
{
    /// <summary>The visible part of the world: this rectangle within those above.</summary>
    public Rect WorldRect
    {
        get
        {
            Rect own = (Transform as RectTransform)!.Rect.Transformed(Transform.WorldMatrix);
            return Transform.Parent?.GameObject.GetComponentInParent<RectClip>() is { } outer ? own.Intersect(outer.WorldRect) : own;
        }
    }

    protected internal override void Activated() => TreeVersion.Bump();

    protected internal override void Deactivated() => TreeVersion.Bump();
}
