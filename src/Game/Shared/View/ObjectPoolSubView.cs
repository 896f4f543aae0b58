using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Object pools of a mode: one for each template used in the world, and one for each template used on the screen.</summary>
public class ObjectPoolSubView : BaseGameSubView
{
    public GameObject? poolObj, uiPoolObj;

    /// <summary>
    /// Pools for objects on the screen. They are separate from those for the world, since a template may be used in both.
    /// </summary>
    private readonly Dictionary<TolAssetPrefab, UIObjectPool> uiPools = [];

    public Dictionary<TolAssetPrefab, GameObjectPool> IdToObjectPool { get; } = [];

    public GameObjectPool? GetPool(TolAssetPrefab prefab) => IdToObjectPool.GetValueOrDefault(prefab) ?? uiPools.GetValueOrDefault(prefab);

    public T? GetFromPool<T>(TolAssetPrefab prefab) where T : class =>
        (GetPool(prefab) ?? AddPool(IdToObjectPool, prefab, poolObj)).Get<T>();

    public T? GetUIFromPool<T>(TolAssetPrefab prefab) where T : class => UIPool(prefab).Get<T>();

    public void SetOrCreateUIAnchorPool(UIAnchor anchor)
    {
        if (anchor.prefab.IsSet())
            anchor.SetObjectPool(UIPool(anchor.prefab));
    }

    public T? AddUIFromPool<T>(UIAnchor? anchor) where T : class
    {
        if (anchor == null)
            return null;
        SetOrCreateUIAnchorPool(anchor);
        return anchor.AddOrGetChild<T>();
    }

    public void Release<T>(T? component) where T : Component => component?.GetComponent<GameObjectPoolChild>()?.Release();

    public override void OnUnload()
    {
        foreach (GameObjectPool pool in IdToObjectPool.Values.Concat(uiPools.Values))
            pool.ReleaseAll();
        base.OnUnload();
    }

    private UIObjectPool UIPool(TolAssetPrefab prefab) => uiPools.GetValueOrDefault(prefab) ?? AddPool(uiPools, prefab, uiPoolObj);

    private T AddPool<T>(Dictionary<TolAssetPrefab, T> pools, TolAssetPrefab prefab, GameObject? holder) where T : GameObjectPool, new()
    {
        T pool = (holder ?? GameObject).AddComponent<T>();
        // Don't let the pool change the opacity of UI objects, since they may fade in and out by themselves.
        if (pool is UIObjectPool ofScreen)
            ofScreen.changeCanvasGroupAlphaOnActivate = false;
        pool.prefab = prefab;
        return pools[prefab] = pool;
    }
}
