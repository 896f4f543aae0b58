using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One pool for each template: what comes and goes is made once.</summary>
public class ObjectPoolSubView : BaseGameSubView
{
    public GameObject? poolObj;

    public Dictionary<TolAssetPrefab, GameObjectPool> IdToObjectPool { get; } = [];

    public T? GetFromPool<T>(TolAssetPrefab prefab) where T : class => (IdToObjectPool.GetValueOrDefault(prefab) ?? AddPool(prefab)).Get<T>();

    public override void OnUnload()
    {
        foreach (GameObjectPool pool in IdToObjectPool.Values)
            pool.ReleaseAll();
        base.OnUnload();
    }

    private GameObjectPool AddPool(TolAssetPrefab prefab)
    {
        GameObjectPool pool = (poolObj ?? GameObject).AddComponent<GameObjectPool>();
        pool.prefab = prefab;
        return IdToObjectPool[prefab] = pool;
    }
}
