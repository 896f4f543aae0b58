using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Overloads that take names instead of an <see cref="AssetData"/>. Each load needs one unload.</summary>
public partial class TolAssetBundle
{
    private const float LeastWaitForUnload = 0.25f;

    /// <summary>Whether the logic module should unload unused packs as soon as <see cref="secTillNextUnload"/> reaches 0.</summary>
    public static bool isResourceUnloadRequested { get; set; }

    public static float secTillNextUnload { get; set; }

    public static void RequestUnloadResources() =>
        (isResourceUnloadRequested, secTillNextUnload) = (true, Math.Max(secTillNextUnload, LeastWaitForUnload));

    public static T? LoadAsset<T>(string bundleName, string assetName, string? subAssetName = null, bool isIgnoreError = false)
        where T : EngineObject => LoadAsset<T>(new AssetData(bundleName, assetName, subAssetName), isIgnoreError);

    /// <summary>Releases an asset. Returns true if no asset of the pack is in use any more.</summary>
    public static bool UnloadAsset<T>(
        T toUnload, string bundleName, string assetName, string? subAssetName = null, bool ignoreError = false) where T : EngineObject =>
        UnloadAsset(toUnload, new AssetData(bundleName, assetName, subAssetName), ignoreError);

    public static Sprite? LoadSpriteAsset(AssetData? data) => data == null ? null : LoadAsset<Sprite>(data);

    public static Sprite? LoadSpriteAsset(string bundleName, string spriteName) => LoadAsset<Sprite>(bundleName, spriteName);

    public static Sprite? LoadSpriteAsset(string bundleName, string assetName, string spriteName, bool isIgnoreError = false) =>
        LoadAsset<Sprite>(bundleName, assetName, spriteName, isIgnoreError);

    /// <summary>Loads an asset. Calls back when it can be drawn without delay, or with null if it doesn't exist.</summary>
    public static void LoadAssetAsync<T>(string bundleName, string assetName, Action<T?> doneCallback, string? subAssetName = null,
        bool isIgnoreError = false) where T : EngineObject =>
        LoadAssetAsync(new AssetData(bundleName, assetName, subAssetName), doneCallback, isIgnoreError);

    public static void LoadSpriteAssetAsync(string bundleName, string assetName, Action<Sprite?> doneCallback) =>
        LoadAssetAsync(bundleName, assetName, doneCallback);

    public static void LoadSpriteAssetAsync(string bundleName, string assetName, string spriteName, Action<Sprite?> doneCallback,
        bool isIgnoreError = false) => LoadAssetAsync(bundleName, assetName, doneCallback, spriteName, isIgnoreError);

    public static bool UnloadSpriteAsset(Sprite toUnload, AssetData? data, bool ignoreError = false)
    {
        if (data is { IsValid: true })
            return UnloadAsset((EngineObject)toUnload, data, ignoreError);
        Log.Error("[TolAssetBundle].UnloadSpriteAsset Invalid asset data");
        return true;
    }

    public static bool UnloadSpriteAsset(Sprite toUnload, string bundleName, string spriteName, bool ignoreError = false) =>
        UnloadAsset(toUnload, bundleName, spriteName, ignoreError: ignoreError);

    public static bool UnloadSpriteAsset(Sprite toUnload, string bundleName, string assetName, string spriteName,
        bool ignoreError = false) => UnloadAsset(toUnload, bundleName, assetName, spriteName, ignoreError);

    /// <summary>Splits "pack|asset" or "pack|asset|colour variant"; false for any other text.</summary>
    public static bool ParseAsAssetBundlePath(string path, out string? bundleName, out string? assetName, out string? subAssetName)
    {
        AssetData? data = GetBundlePathData(path);
        (bundleName, assetName, subAssetName) = (data?.bundleName, data?.assetName, data?.subAssetName);
        return data != null;
    }

    /// <summary>Loads an asset by its path, "pack|asset" or "pack|asset|colour variant".</summary>
    public static T? LoadFromPath<T>(string path, bool isIgnoreError = false) where T : EngineObject =>
        GetBundlePathData(path) is { } data ? LoadAsset<T>(data, isIgnoreError) : null;

    public static bool TryUnloadFromPath<T>(string path, T toUnload) where T : EngineObject =>
        GetBundlePathData(path) is { } data && UnloadAsset(toUnload, data);

    /// <summary>Opens the pack if it is on the disk but not open yet, and returns whether it is open.</summary>
    public bool IsLoadingDoneForBundle(string bundleName) =>
        LoadAssetBundle(GetVariantAssetBundleName(bundleName), isIgnoreError: true) != null;

    public void PrioritizeDownloadBundle(string variantBundleName, int newPriority) =>
        bundleDownloader?.PrioritizeDownloadBundle(variantBundleName, newPriority);

    public void AddDownloadListener(string? variantBundleName, Action? doneCallback) =>
        bundleDownloader?.AddDownloadListener(variantBundleName, doneCallback);

    public void RemoveDownloadListener(string variantBundleName, Action doneCallback) =>
        bundleDownloader?.RemoveDownloadListener(variantBundleName, doneCallback);
}
