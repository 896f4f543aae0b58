using Lantern;

namespace Tolvane.UI;

/// <summary>A place that holds at most one thing, made from a template when it is wanted.</summary>
public class Anchor : Component, IUnloadable
{
    public bool addOnEnable;
    public TolAssetPrefab prefab = new();
    public Transform? containerTransform;

    private Transform? child;

    public Transform? Child
    {
        get => child.IsAlive() ? child : null;
        set => child = value;
    }

    public bool IsHaveChild => Child != null;

    /// <summary>The thing that is here, or a new one.</summary>
    public virtual AnchorChild? AddChild()
    {
        if (Child is { } present)
            return present.GetComponent<AnchorChild>();
        return Make() is { } made ? AddChild(made.Transform) : null;
    }

    public virtual AnchorChild? AddChild(Transform? trans)
    {
        if (trans == null)
        {
            Log.Warning($"[{GetType().Name}] trans is null", this);
            return null;
        }
        AnchorChild mark = MarkOf(trans);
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

    /// <summary>What comes from a pool goes back there. Answers the mark of what was here.</summary>
    public virtual AnchorChild? RemoveChild()
    {
        if (Child is not { } present)
            return null;
        AnchorChild? mark = present.GetComponent<AnchorChild>();
        Remove(present, mark);
        return mark;
    }

    /// <summary>The same for a thing that is known by its mark; one that belongs elsewhere stays there.</summary>
    public T? RemoveChild<T>(T? anchorChild) where T : AnchorChild
    {
        if (anchorChild?.Anchor == this)
            Remove(anchorChild.Transform, anchorChild);
        return anchorChild;
    }

    /// <summary>Another template; what was made from the old one goes.</summary>
    public void SetPrefab(TolAssetPrefab? prefabAsset)
    {
        if (prefab == prefabAsset)
            return;
        RemoveChild();
        prefab = prefabAsset ?? new TolAssetPrefab();
    }

    public virtual void Unload() => RemoveChild();

    /// <summary>Whether a thing is destroyed when it leaves this place.</summary>
    protected virtual bool EndsHere(AnchorChild mark) => true;

    protected virtual AnchorChild MarkOf(Transform trans) =>
        trans.GetComponent<AnchorChild>() ?? trans.GameObject.AddComponent<AnchorChild>();

    protected virtual GameObject? Make()
    {
        if (prefab?.IsSet() == false)
            Log.Warning($"[{GetType().Name}].AddChild: No valid prefab to spawn", this);
        return prefab?.GetPrefab() is { } template ? GameObject.Instantiate(template, GetContainerTransform()) : null;
    }

    protected virtual Transform? GetContainerTransform() => containerTransform ?? Transform.Parent;

    protected override void Activated()
    {
        if (addOnEnable)
            AddChild();
    }

    private void Remove(Transform present, AnchorChild? mark)
    {
        if (child == present)
            child = null;
        bool isOver = mark == null || EndsHere(mark);
        mark?.Detach();
        if (present.GetComponent<GameObjectPoolChild>() is { } pooled && pooled.pool.IsAlive())
            pooled.pool.Release(present.GameObject);
        else if (isOver)
            GameObject.Destroy(present.GameObject);
    }
}

/// <summary>Marks what an anchor holds.</summary>
public class AnchorChild : Component, IUnloadable
{
    public Anchor? Anchor { get; set; }

    public virtual void Unload() => Unparent();

    public void Unparent()
    {
        if (Anchor.IsAlive())
            Anchor.RemoveChild(this);
    }

    internal virtual void Attach(Anchor anchor) => Anchor = anchor;

    internal virtual void Detach()
    {
        Anchor = null;
        Unloading.UnloadAll(GameObject);
    }
}
