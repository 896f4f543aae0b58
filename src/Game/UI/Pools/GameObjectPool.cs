using Lantern;

namespace Tolvane.UI;

/// <summary>Copies of one template that are used again and again. It fills itself once and then only grows when it must.</summary>
public class GameObjectPool : Component
{
    public int initCount;
    public bool deactivateOnRelease = true, resetParentOnRelease;
    public TolAssetPrefab prefab = new();

    private readonly List<GameObjectPoolChild> m_inUsePool = [];
    private readonly Queue<GameObjectPoolChild> m_availablePool = new();
    private GameObject? m_prefabInstance;
    private bool m_isInit;

    public int inUseCount => m_inUsePool.Count;

    /// <summary>What is handed out, in that order.</summary>
    public IEnumerable<GameObject> GetActiveObjects() => m_inUsePool.Select(static c => c.GameObject);

    public IEnumerable<T> GetActiveObjects<T>() where T : class => m_inUsePool.Select(static c => c.GetComponent<T>()).OfType<T>();

    public T? GetActiveObject<T>(int index) where T : class => index >= 0 && index < m_inUsePool.Count ? m_inUsePool[index].GetComponent<T>() : null;

    public virtual GameObject? prefabInstance => m_prefabInstance ??= prefab.GetPrefab();

    public GameObject? Get()
    {
        GameObjectPoolChild? copy = m_availablePool.TryDequeue(out GameObjectPoolChild? waiting) && waiting.IsAlive() ? waiting : Make();
        if (copy == null)
            return null;
        m_inUsePool.Add(copy);
        ResetObjectTransform(copy.GameObject);
        ActivateObject(copy.GameObject);
        copy.SetActivated(true);
        return copy.GameObject;
    }

    public T? Get<T>() where T : class => Get()?.GetComponent<T>();

    public void Release(GameObject? target)
    {
        if (target?.GetComponent<GameObjectPoolChild>() is not { } copy || !m_inUsePool.Remove(copy))
            return;
        copy.SetActivated(false);
        m_availablePool.Enqueue(copy);
        DeactivateObject(target);
        Unloading.UnloadAll(target);
    }

    public void ReleaseAll()
    {
        while (m_inUsePool.Count > 0)
            Release(m_inUsePool[0].GameObject);
    }

    /// <summary>Exactly so many objects in use: the ones there are, less or more.</summary>
    public IEnumerable<T> GetAndReleaseRemaining<T>(int count) where T : class
    {
        while (m_inUsePool.Count > count)
            Release(m_inUsePool[^1].GameObject);
        foreach (GameObjectPoolChild kept in m_inUsePool.ToArray())
            yield return kept.GetComponent<T>()!;
        for (int i = m_inUsePool.Count; i < count; i++)
            yield return Get<T>()!;
    }

    internal void OnChildDestroy(GameObjectPoolChild copy) => m_inUsePool.Remove(copy);

    protected override void EachFrame()
    {
        if (m_isInit)
            return;
        for (int i = m_inUsePool.Count + m_availablePool.Count; i < initCount; i++)
        {
            // The template may still have to come: it is tried again with the next frame.
            if (Make() is not { } copy)
                return;
            m_availablePool.Enqueue(copy);
            DeactivateObject(copy.GameObject);
        }
        m_isInit = true;
    }

    protected virtual GameObject? CreateObject() => prefabInstance == null ? null : GameObject.Instantiate(prefabInstance, Transform);

    protected virtual void ResetObjectTransform(GameObject target)
    {
        Transform template = prefabInstance!.Transform;
        (target.Transform.LocalPosition, target.Transform.LocalRotation, target.Transform.LocalScale) = (template.LocalPosition, template.LocalRotation, template.LocalScale);
    }

    protected virtual void ActivateObject(GameObject target)
    {
        target.Transform.SetParent(GetActiveParent(), keepWorldPosition: false);
        target.Transform.SetAsLastSibling();
        target.SetActive(true);
    }

    protected virtual void DeactivateObject(GameObject target)
    {
        if (resetParentOnRelease)
            target.Transform.SetParent(Transform, keepWorldPosition: false);
        if (deactivateOnRelease)
            target.SetActive(false);
    }

    protected virtual Transform GetActiveParent() => Transform;

    private GameObjectPoolChild? Make()
    {
        if (CreateObject() is not { } made)
            return null;
        GameObjectPoolChild copy = made.GetComponent<GameObjectPoolChild>() ?? made.AddComponent<GameObjectPoolChild>();
        copy.pool = this;
        return copy;
    }
}
