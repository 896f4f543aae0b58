using Lantern;

namespace Tolvane.UI;

/// <summary>An object pool with copies of one template. It is filled once, and then grows only when needed.</summary>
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

    public int availableCount => m_availablePool.Count;

    public int poolCount => inUseCount + availableCount;

    /// <summary>Returns the objects in use, in the order in which they were taken.</summary>
    public IEnumerable<GameObject> GetActiveObjects()
    {
        // Don't use foreach: it would throw if the caller takes or releases copies during the enumeration.
        for (int i = 0; i < m_inUsePool.Count; i++)
            yield return m_inUsePool[i].GameObject;
    }

    public IEnumerable<T> GetActiveObjects<T>() where T : class => GetActiveObjects().Select(static o => o.GetComponent<T>()).OfType<T>();

    public GameObject? GetActiveObject(int index) => index >= 0 && index < m_inUsePool.Count ? m_inUsePool[index].GameObject : null;

    public T? GetActiveObject<T>(int index) where T : class => GetActiveObject(index)?.GetComponent<T>();

    public virtual GameObject? prefabInstance => m_prefabInstance ??= prefab?.GetPrefab();

    public GameObject? Get()
    {
        if ((NextWaiting() ?? Make()) is not { } copy)
        {
            Log.Error($"[{GetType().Name}] prefabInstance is null", this);
            return null;
        }
        m_inUsePool.Add(copy);
        ResetObjectTransform(copy.GameObject);
        copy.SetActivated(true);
        ActivateObject(copy.GameObject);
        return copy.GameObject;
    }

    public T? Get<T>() where T : class => Get()?.GetComponent<T>();

    public void Spawn() => Get();

    public void Release<T>(T? component) where T : Component => Release(component?.GameObject);

    public void Release(GameObject? target)
    {
        if (target?.GetComponent<GameObjectPoolChild>() is { } copy && copy.pool == this)
            TakeBack(copy);
        else
            Log.Warning("Object does not belong to pool", target);
    }

    public void ReleaseAll()
    {
        while (m_inUsePool.Count > 0)
            TakeBack(m_inUsePool[0]);
    }

    public IEnumerable<T> GetAndReleaseRemaining<T>(int count) where T : class =>
        GetAndReleaseRemaining(count).Select(static o => o.GetComponent<T>()!);

    /// <summary>
    /// Returns exactly this many active copies: keeps copies in use, takes missing ones from the pool, and releases surplus ones. The kept
    /// copies come first, beginning with the most recently taken.
    /// </summary>
    public IEnumerable<GameObject> GetAndReleaseRemaining(int count)
    {
        for (int i = m_inUsePool.Count - 1; i >= 0; i--)
        {
            GameObjectPoolChild copy = m_inUsePool[i];
            if (i >= count || !copy.IsAlive())
            {
                TakeBack(copy);
                continue;
            }
            ActivateObject(copy.GameObject);
            yield return copy.GameObject;
        }
        for (int i = m_inUsePool.Count; i < count; i++)
            yield return Get()!;
    }

    /// <summary>Creates copies in advance, until the pool has this many in total.</summary>
    public void FillPool(int upToCount)
    {
        while (poolCount < upToCount && Make() is { } copy)
        {
            m_availablePool.Enqueue(copy);
            DeactivateObject(copy.GameObject);
        }
    }

    /// <summary>Destroys the copies that aren't in use.</summary>
    public void DestroyAvailablePool()
    {
        while (NextWaiting() is { } waiting)
            GameObject.Destroy(waiting.GameObject);
    }

    public virtual Transform GetActiveParent() => Transform;

    internal void OnChildDestroy(GameObjectPoolChild copy) => m_inUsePool.Remove(copy);

    protected override void EachFrame()
    {
        if (m_isInit)
            return;
        FillPool(initCount);
        // If the template isn't loaded yet, try again in the next frame.
        m_isInit = poolCount >= initCount;
    }

    protected virtual GameObject? CreateObject() => prefabInstance == null ? null : GameObject.Instantiate(prefabInstance, Transform);

    protected virtual void ResetObjectTransform(GameObject target)
    {
        Transform template = prefabInstance!.Transform;
        (target.Transform.LocalPosition, target.Transform.LocalRotation, target.Transform.LocalScale) = (template.LocalPosition,
            template.LocalRotation, template.LocalScale);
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

    /// <summary>Puts a copy back into the pool. If it has been destroyed, only removes it from the copies in use.</summary>
    private void TakeBack(GameObjectPoolChild copy)
    {
        if (!m_inUsePool.Remove(copy) || !copy.IsAlive())
            return;
        copy.SetActivated(false);
        m_availablePool.Enqueue(copy);
        DeactivateObject(copy.GameObject);
        Unloading.UnloadAll(copy.GameObject);
    }

    /// <summary>Returns the copy that was released first, among those that still exist.</summary>
    private GameObjectPoolChild? NextWaiting()
    {
        while (m_availablePool.TryDequeue(out GameObjectPoolChild? waiting))
            if (waiting.IsAlive())
                return waiting;
        return null;
    }

    private GameObjectPoolChild? Make()
    {
        if (CreateObject() is not { } made)
            return null;
        GameObjectPoolChild copy = made.GetComponent<GameObjectPoolChild>() ?? made.AddComponent<GameObjectPoolChild>();
        copy.pool = this;
        return copy;
    }
}
