using Lantern;

namespace Tolvane.UI;

/// <summary>
/// An anchor on the screen: what it holds stands inside it, and may come from a pool. Without a template of its own it only
/// lends its room: what others put there stays theirs.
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

    /// <summary>Where what it holds stands.</summary>
    public RectTransform? GetContainer() => GetContainerTransform() as RectTransform;

    // All that comes here has this kind of mark.

    public override UIAnchorChild? AddChild() => base.AddChild() as UIAnchorChild;

    public override UIAnchorChild? AddChild(Transform? trans) => base.AddChild(trans) as UIAnchorChild;

    public override UIAnchorChild? RemoveChild() => base.RemoveChild() as UIAnchorChild;

    public void RemoveChildNoReturn() => RemoveChild();

    /// <summary>Hands over what is here as it is.</summary>
    public void MoveChild(UIAnchor moveTo)
    {
        if (Child is not { } moved)
            return;
        if (moveTo.IsHaveChild)
            Log.Warning("[UIAnchor].MoveChild(): Target already has child", moveTo);
        else
            moveTo.AddChild(moved);
    }

    /// <summary>Forgets what is here: somebody else takes care of it.</summary>
    public void OnAboutToMoveChild() => Child = null;

    /// <summary>Puts a thing here beside the one that the place holds.</summary>
    public UIAnchorChild ParentToAnchor(Transform uiTransform)
    {
        var mark = (UIAnchorChild)MarkOf(uiTransform);
        uiTransform.SetParent(GetContainerTransform(), keepWorldPosition: false);
        mark.Attach(this);
        return mark;
    }

    /// <summary>Places are put away in the middle of other work, which a fault in what they hold must not end.</summary>
    public override void Unload()
    {
        try { RemoveChild(); }
        catch (Exception fault) { Log.Fault(fault, this, nameof(Unload)); }
    }

    protected override bool EndsHere(AnchorChild mark) =>
        prefab?.IsSet() == true && !objectPool.IsAlive() || mark is UIAnchorChild { destroyOnRemove: true };

    protected override AnchorChild MarkOf(Transform trans) =>
        trans.GetComponent<UIAnchorChild>() ?? trans.GameObject.AddComponent<UIAnchorChild>();

    protected override GameObject? Make() => objectPool.IsAlive() ? objectPool.Get() : base.Make();

    protected override Transform GetContainerTransform() => containerTransform ?? Transform;

    protected override void Destroyed() => Unload();
}

/// <summary>Remembers the layout that a thing was drawn with, and gives it back in each place that the thing comes to.</summary>
public class UIAnchorChild : AnchorChild
{
    /// <summary>Nobody else wants it any more.</summary>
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
