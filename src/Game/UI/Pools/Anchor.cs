using Lantern;

namespace Tolvane.UI;

/// <summary>A place that holds at most one thing, made from a template when it is wanted.</summary>
public class Anchor : Component, IUnloadable
{
    public bool addOnEnable;
    public TolAssetPrefab prefab = new();
    public Transform? containerTransform;

    private Transform? child, own;

    public Transform? Child
    {
        get => child.IsAlive() ? child : null;
        set => child = value;
    }

    public bool IsHaveChild => Child != null;

    /// <summary>The thing that is here, or a new one.</summary>
    public AnchorChild? AddChild()
    {
        if (Child is { } present)
            return present.GetComponent<AnchorChild>();
        if (Make() is not { } made)
            return null;
        own = made.Transform;
        return AddChild(own);
    }

    public AnchorChild? AddChild(Transform? trans)
    {
        if (trans == null)
        {
            Log.Warning("[Anchor] trans is null", this);
            return null;
        }
        AnchorChild mark = trans.GetComponent<AnchorChild>() ?? trans.GameObject.AddComponent<AnchorChild>();
        if (mark.Anchor.IsAlive() && mark.Anchor != this)
            mark.Anchor.child = null;
        child = trans;
        trans.SetParent(GetContainerTransform(), keepWorldPosition: false);
        mark.Attach(this);
        return mark;
    }

    public void AddOrRemoveChild(bool isAdd)
    {
        if (isAdd)
            AddChild();
        else
            RemoveChild();
    }

    public T? AddOrGetChild<T>() where T : class
    {
        T? found = AddChild()?.GetComponent<T>();
        if (found != null)
            Child!.GameObject.SetActive(true);
        return found;
    }

    public T? GetChild<T>() where T : class => Child?.GetComponent<T>();

    /// <summary>What comes from a pool goes back there.</summary>
    public void RemoveChild()
    {
        if (Child is not { } present)
            return;
        bool isOwn = IsOwn(present);
        (child, own) = (null, null);
        present.GetComponent<AnchorChild>()?.Detach();
        if (present.GetComponent<GameObjectPoolChild>() is { } pooled && pooled.pool.IsAlive())
            pooled.pool.Release(present.GameObject);
        else if (isOwn)
            GameObject.Destroy(present.GameObject);
    }

    /// <summary>Another template; what was made from the old one goes.</summary>
    public void SetPrefab(TolAssetPrefab? prefabAsset)
    {
        if (prefab.Equals(prefabAsset))
            return;
        RemoveChild();
        prefab = prefabAsset ?? new TolAssetPrefab();
    }

    public void Unload() => RemoveChild();

    /// <summary>Whether a thing ends with its place here.</summary>
    protected virtual bool IsOwn(Transform present) => true;

    protected bool IsMadeHere(Transform present) => own == present;

    protected virtual GameObject? Make() => prefab.GetPrefab() is { } template ? GameObject.Instantiate(template, GetContainerTransform()) : null;

    protected virtual Transform? GetContainerTransform() => containerTransform ?? Transform.Parent;

    protected override void Activated()
    {
        if (addOnEnable)
            AddChild();
    }
}

/// <summary>Marks what an anchor holds.</summary>
public class AnchorChild : Component, IUnloadable
{
    private RectTransformProperties? layout;

    public Anchor? Anchor { get; private set; }

    public void Unload()
    {
        if (Anchor.IsAlive())
            Anchor.RemoveChild();
    }

    internal void Attach(Anchor anchor)
    {
        Anchor = anchor;
        if (Transform is RectTransform rect)
            (layout ??= RectTransformProperties.Of(rect)).CopyTo(rect);
    }

    internal void Detach()
    {
        Anchor = null;
        Unloading.UnloadAll(GameObject);
    }
}

/// <summary>An anchor on the screen: what it holds stands inside it, and may come from a pool.</summary>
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

    protected override GameObject? Make() => objectPool.IsAlive() ? objectPool.Get() : base.Make();

    protected override Transform GetContainerTransform() => containerTransform ?? Transform;

    protected override bool IsOwn(Transform present) => IsMadeHere(present);

    protected override void Destroyed() => Unload();
}
