using Lantern;

namespace Tolvane.UI;

/// <summary>Holds at most one child object, which is created from a template when needed.</summary>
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

    /// <summary>Returns the current child, or creates one.</summary>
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

    /// <summary>Removes the child and returns its AnchorChild component. A pooled child goes back to its pool.</summary>
    public virtual AnchorChild? RemoveChild()
    {
        if (Child is not { } present)
            return null;
        AnchorChild? mark = present.GetComponent<AnchorChild>();
        Remove(present, mark);
        return mark;
    }

    /// <summary>Removes the child that has this AnchorChild component. Does nothing if the child belongs to another anchor.</summary>
    public T? RemoveChild<T>(T? anchorChild) where T : AnchorChild
    {
        if (anchorChild?.Anchor == this)
            Remove(anchorChild.Transform, anchorChild);
        return anchorChild;
    }

    /// <summary>Changes the template, and removes a child created from the old one.</summary>
    public void SetPrefab(TolAssetPrefab? prefabAsset)
    {
        if (prefab == prefabAsset)
            return;
        RemoveChild();
        prefab = prefabAsset ?? new TolAssetPrefab();
    }

    public virtual void Unload() => RemoveChild();

    /// <summary>Whether a child is destroyed when it is removed.</summary>
    protected virtual bool IsDestroyedOnRemove(AnchorChild mark) => true;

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
        bool isOver = mark == null || IsDestroyedOnRemove(mark);
        mark?.Detach();
        if (present.GetComponent<GameObjectPoolChild>() is { } pooled && pooled.pool.IsAlive())
            pooled.pool.Release(present.GameObject);
        else if (isOver)
            GameObject.Destroy(present.GameObject);
    }
}

/// <summary>Marks an object as the child of an anchor.</summary>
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
