using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>Names a template.</summary>
public class TolAssetPrefab : TolAssetObject<GameObject>
{
    public TolAssetPrefab() { }

    public TolAssetPrefab(string path) : base(path) { }

    public TolAssetPrefab(string bundleName, string assetName) => Set(AssetLoadType.AssetBundle, bundleName, assetName);

    public TolAssetPrefab(AssetLoadType loadType, params string[] paths) : base(loadType, paths) { }

    public TolAssetPrefab(GameObject template) => asset = template;

    public string? prefabResourcePath { get => resourcePath; set => resourcePath = value; }

    public string? prefabBundleName { get => assetBundleName; set => assetBundleName = value; }

    public string? prefabAssetName { get => assetName; set => assetName = value; }

    public override GameObject? GetAsset() => GetPrefab();

    /// <summary>The template, whose copies hold its pack, each for itself.</summary>
    public GameObject? GetPrefab()
    {
        if (asset != null || !IsSet())
            return asset;
        // The name may say in which pack it is.
        string name = TolAssetBundle.GetBundlePathData(path)?.assetName ?? path;
        if (Templates.Load(name) is not { } template)
            return Templates.LoadOrPlaceholder(name);
        if (SpriteAtlas.PackOf(name) != null)
            TolAssetPrefabUnloader.Ride(template, name);
        return template;
    }

    public AssetData? GetPrefabAsync(Component behaviour, Action<GameObject?> callback) => GetAssetAsync(behaviour, callback);

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

    /// <summary>A new copy of the template; null when there is none.</summary>
    public GameObject? Instantiate(Transform? parent = null) => GetPrefab() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    /// <summary>No copy is made of a template without that component.</summary>
    public T? Instantiate<T>(Transform? parent = null) where T : Component =>
        GetPrefab<T>() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    // The name holds nothing: each copy holds the pack itself, and gives it back when it goes.

    public void Unload(GameObject? toUnload) { }

    public void UnloadCachedPrefab() { }
}
