using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Names a template.</summary>
public class TolAssetPrefab : TolAssetObject<GameObject>
{
    public TolAssetPrefab() { }

    public TolAssetPrefab(string path) : base(path) { }

    public override GameObject? GetAsset() => path == "" ? null : Templates.LoadOrPlaceholder(path);

    public GameObject? GetPrefab() => GetAsset();

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

    /// <summary>A new copy of the template, which holds the template's pack as long as it lives; null when there is none.</summary>
    public GameObject? Instantiate(Transform? parent = null) => GetPrefab() is { } prefab ? Mark(GameObject.Instantiate(prefab, parent)) : null;

    /// <summary>No copy is made of a template without that component.</summary>
    public T? Instantiate<T>(Transform? parent = null) where T : Component
    {
        if (GetPrefab<T>() is not { } prefab)
            return null;
        T copy = GameObject.Instantiate(prefab, parent);
        Mark(copy.GameObject);
        return copy;
    }

    private GameObject Mark(GameObject copy)
    {
        if (GetData() is { } data && Templates.Exists(path))
            copy.AddComponent<TolAssetPrefabUnloader>().SetUnloadData(data);
        return copy;
    }
}

/// <summary>Names a picture.</summary>
public class TolAssetSprite : TolAssetObject<Sprite>
{
    public TolAssetSprite() { }

    public TolAssetSprite(string path) : base(path) { }

    public Sprite? GetSprite() => GetAsset();
}
