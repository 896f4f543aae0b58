using Lantern;

namespace Tolvane.UI;

/// <summary>A pool of things on the screen.</summary>
public class UIObjectPool : GameObjectPool
{
    public RectTransform? activeTransform;

    /// <summary>Where released copies wait.</summary>
    public RectTransform? inactiveTransform;

    /// <summary>A copy that is only faded out leaves no gap in a row, and has its place there again when it comes back.</summary>
    public bool ignoreLayoutOnDeactivate;

    /// <summary>A copy that was faded out is seen again when it comes back. Off where the copies see to their own fading.</summary>
    public bool changeCanvasGroupAlphaOnActivate = true;

    /// <summary>A copy for an anchor: the one it holds, when that is from this pool.</summary>
    public GameObject? Get(UIAnchor? anchor)
    {
        if (anchor is { IsHaveChild: true })
        {
            if (anchor.GetChild<GameObjectPoolChild>()?.pool == this)
                return anchor.Child!.GameObject;
            anchor.RemoveChild();
        }
        GameObject? copy = Get();
        if (anchor != null && copy != null)
            anchor.AddChild(copy.Transform);
        return copy;
    }

    public T? Get<T>(UIAnchor? anchor) where T : class => Get(anchor)?.GetComponent<T>();

    public override Transform GetActiveParent() => activeTransform ?? base.GetActiveParent();

    protected override void ResetObjectTransform(GameObject target)
    {
        if (target.RectTransform is { } rect && prefabInstance!.RectTransform is { } template)
            new RectTransformProperties(template).CopyTo(rect);
    }

    protected override void ActivateObject(GameObject target)
    {
        SetAlpha(target, 1);
        SetInLayout(target, true);
        base.ActivateObject(target);
    }

    protected override void DeactivateObject(GameObject target)
    {
        SetAlpha(target, 0);
        SetInLayout(target, false);
        base.DeactivateObject(target);
        if (inactiveTransform.IsAlive())
            target.Transform.SetParent(inactiveTransform, keepWorldPosition: false);
    }

    private void SetInLayout(GameObject target, bool isIn)
    {
        if (!ignoreLayoutOnDeactivate)
            return;
        (target.GetComponent<LayoutElement>() ?? target.AddComponent<LayoutElement>()).ignoreLayout = !isIn;
        Layouts.Mark(target.Transform);
    }

    /// <summary>A copy that stays switched on has no other way out of sight than a group; the others do without one.</summary>
    private void SetAlpha(GameObject target, float alpha)
    {
        if (!changeCanvasGroupAlphaOnActivate && (deactivateOnRelease || resetParentOnRelease))
            return;
        CanvasGroup? group = target.GetComponent<CanvasGroup>();
        if (group == null && !deactivateOnRelease)
            group = target.AddComponent<CanvasGroup>();
        group?.Alpha = alpha;
    }
}
