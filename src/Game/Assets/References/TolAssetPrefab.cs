using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Names a template.</summary>
public class TolAssetPrefab : TolAssetObject<GameObject>
{
    public TolAssetPrefab() { }

    public TolAssetPrefab(string path) : base(path) { }

    public override GameObject? GetAsset() => GetPrefab();

    /// <summary>The template, whose copies hold its pack, each for itself.</summary>
    public GameObject? GetPrefab()
    {
        // The name may say in which pack it is.
        string name = TolAssetBundle.GetBundlePathData(path)?.assetName ?? path;
        if (name == "" || Templates.Load(name) is not { } template)
            return name == "" ? null : Templates.LoadOrPlaceholder(name);
        if (SpriteAtlas.PackOf(name) != null)
            TolAssetPrefabUnloader.Ride(template, name);
        return template;
    }

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

    /// <summary>A new copy of the template; null when there is none.</summary>
    public GameObject? Instantiate(Transform? parent = null) => GetPrefab() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    /// <summary>No copy is made of a template without that component.</summary>
    public T? Instantiate<T>(Transform? parent = null) where T : Component => GetPrefab<T>() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;
}

/// <summary>Names a picture.</summary>
public class TolAssetSprite : TolAssetObject<Sprite>
{
    public TolAssetSprite() { }

    public TolAssetSprite(string path) : base(path) { }

    public Sprite? GetSprite() => GetAsset();
}
