using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>A reference to a template: the tree of game objects from which copies are made.</summary>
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

    /// <summary>Returns the template. Each copy of it keeps the pack with the template's sprites loaded.</summary>
    public GameObject? GetPrefab()
    {
        if (asset != null || !IsSet())
            return asset;
        // Templates are separate files, not part of a pack, so drop the pack from the path.
        string name = TolAssetBundle.GetBundlePathData(path)?.assetName ?? path;
        if (Templates.Load(name) is not { } template)
            return Templates.LoadOrPlaceholder(name);
        if (SpriteAtlas.PackOf(name) != null)
            TolAssetPrefabUnloader.AddTo(template, name);
        return template;
    }

    public AssetData? GetPrefabAsync(Component behaviour, Action<GameObject?> callback) => GetAssetAsync(behaviour, callback);

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

    /// <summary>Creates a copy of the template; null if the reference is empty.</summary>
    public GameObject? Instantiate(Transform? parent = null) => GetPrefab() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    /// <summary>Creates a copy and returns its component; null if the template lacks that component.</summary>
    public T? Instantiate<T>(Transform? parent = null) where T : Component =>
        GetPrefab<T>() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    // Nothing to release: each copy releases the pack when it is destroyed.

    public void Unload(GameObject? toUnload) { }

    public void UnloadCachedPrefab() { }
}
