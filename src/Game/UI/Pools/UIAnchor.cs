using Lantern;

namespace Tolvane.UI;

/// <summary>
/// A placeholder for one UI object, which is created from a template, taken from a pool or added by other code. Without a template,
/// removing the object doesn't destroy it, unless its <see cref="UIAnchorChild.destroyOnRemove"/> is set.
/// </summary>
public class UIAnchor : Anchor
{
    public UIObjectPool? objectPool;

    public void SetObjectPool(UIObjectPool? pool)
    {
        if (objectPool == pool)
            return;
        RemoveChild();
        objectPool = pool;
    }

    public static UIAnchor? GetAnchor(RectTransform? rect) => rect?.GetComponent<UIAnchorChild>()?.Anchor as UIAnchor;

    /// <summary>Returns the object under which the anchor's child is placed.</summary>
    public RectTransform? GetContainer() => GetContainerTransform() as RectTransform;

    // Overrides with a more specific return type.

    public override UIAnchorChild? AddChild() => base.AddChild() as UIAnchorChild;

    public override UIAnchorChild? AddChild(Transform? trans) => base.AddChild(trans) as UIAnchorChild;

    public override UIAnchorChild? RemoveChild() => base.RemoveChild() as UIAnchorChild;

    public void RemoveChildNoReturn() => RemoveChild();

    /// <summary>Moves the child to another anchor.</summary>
    public void MoveChild(UIAnchor moveTo)
    {
        if (Child is not { } moved)
            return;
        if (moveTo.IsHaveChild)
            Log.Warning("[UIAnchor].MoveChild(): Target already has child", moveTo);
        else
            moveTo.AddChild(moved);
    }

    /// <summary>Forgets the child without removing it, since other code is about to move it.</summary>
    public void OnAboutToMoveChild() => Child = null;

    /// <summary>Places an object in the container, but doesn't make it this anchor's <c>Child</c>.</summary>
    public UIAnchorChild ParentToAnchor(Transform uiTransform)
    {
        var mark = (UIAnchorChild)MarkOf(uiTransform);
        uiTransform.SetParent(GetContainerTransform(), keepWorldPosition: false);
        mark.Attach(this);
        return mark;
    }

    /// <summary>Removes the child. Exceptions are logged, so that they don't interrupt the code that unloads the anchor.</summary>
    public override void Unload()
    {
        try { RemoveChild(); }
        catch (Exception fault) { Log.Fault(fault, this, nameof(Unload)); }
    }

    protected override bool IsDestroyedOnRemove(AnchorChild mark) =>
        prefab?.IsSet() == true && !objectPool.IsAlive() || mark is UIAnchorChild { destroyOnRemove: true };

    protected override AnchorChild MarkOf(Transform trans) =>
        trans.GetComponent<UIAnchorChild>() ?? trans.GameObject.AddComponent<UIAnchorChild>();

    protected override GameObject? Make() => objectPool.IsAlive() ? objectPool.Get() : base.Make();

    protected override Transform GetContainerTransform() => containerTransform ?? Transform;

    protected override void Destroyed() => Unload();
}

/// <summary>Keeps the designed layout of an object, and restores it at each anchor that the object moves to.</summary>
public class UIAnchorChild : AnchorChild
{
    /// <summary>Whether the object is destroyed when it is removed from its anchor.</summary>
    [MayBeMissing] public bool destroyOnRemove;

    private RectTransformProperties m_cachedRectTransform;
    private bool isCachedRectTransformValid;

    internal override void Attach(Anchor anchor)
    {
        base.Attach(anchor);
        Restore();
    }

    internal override void Detach()
    {
        base.Detach();
        Restore();
    }

    protected override void Created() => Capture();

    private void Capture()
    {
        if (isCachedRectTransformValid || Transform is not RectTransform rect)
            return;
        (m_cachedRectTransform, isCachedRectTransformValid) = (new RectTransformProperties(rect), true);
    }

    private void Restore()
    {
        Capture();
        if (Transform is RectTransform rect && m_cachedRectTransform != rect)
            m_cachedRectTransform.CopyTo(rect);
    }
}
