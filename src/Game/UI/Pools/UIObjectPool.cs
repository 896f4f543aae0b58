using Lantern;

namespace Tolvane.UI;

/// <summary>
/// An object pool with copies of one UI template. Released copies can be made transparent instead of inactive, and layouts can ignore them.
/// </summary>
public class UIObjectPool : GameObjectPool
{
    public RectTransform? activeTransform;

    /// <summary>The parent of released copies.</summary>
    public RectTransform? inactiveTransform;

    /// <summary>Whether layouts ignore released copies, so that one that is only faded out leaves no gap in a row.</summary>
    public bool ignoreLayoutOnDeactivate;

    /// <summary>Whether the pool hides and shows copies by their opacity. False if the copies fade by themselves.</summary>
    public bool changeCanvasGroupAlphaOnActivate = true;

    /// <summary>Returns the anchor's child. If it is missing or not from this pool, a copy from the pool replaces it first.</summary>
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

    /// <summary>
    /// Sets the opacity of a copy. Adds a canvas group if the copy stays active when released, since only its opacity can hide it then.
    /// </summary>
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
