using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>The same for whoever has names in place of an <see cref="AssetData"/>. Each load wants one unload.</summary>
public partial class TolAssetBundle
{
    private const float LeastWaitForUnload = 0.25f;

    /// <summary>Somebody has asked that what is no longer needed leaves memory. The rules do it once the seconds are over.</summary>
    public static bool isResourceUnloadRequested { get; set; }

    public static float secTillNextUnload { get; set; }

    public static void RequestUnloadResources() =>
        (isResourceUnloadRequested, secTillNextUnload) = (true, Math.Max(secTillNextUnload, LeastWaitForUnload));

    public static T? LoadAsset<T>(string bundleName, string assetName, string? subAssetName = null, bool isIgnoreError = false)
        where T : EngineObject => LoadAsset<T>(new AssetData(bundleName, assetName, subAssetName), isIgnoreError);

    /// <summary>True when nothing of the pack is held any longer.</summary>
    public static bool UnloadAsset<T>(
        T toUnload, string bundleName, string assetName, string? subAssetName = null, bool ignoreError = false) where T : EngineObject =>
        UnloadAsset(toUnload, new AssetData(bundleName, assetName, subAssetName), ignoreError);

    public static Sprite? LoadSpriteAsset(AssetData? data) => data == null ? null : LoadAsset<Sprite>(data);

    public static Sprite? LoadSpriteAsset(string bundleName, string spriteName) => LoadAsset<Sprite>(bundleName, spriteName);

    public static Sprite? LoadSpriteAsset(string bundleName, string assetName, string spriteName, bool isIgnoreError = false) =>
        LoadAsset<Sprite>(bundleName, assetName, spriteName, isIgnoreError);

    /// <summary>For an address as <see cref="GetBundlePathData"/> reads it.</summary>
    public static T? LoadFromPath<T>(string path, bool isIgnoreError = false) where T : EngineObject =>
        GetBundlePathData(path) is { } data ? LoadAsset<T>(data, isIgnoreError) : null;

    public static bool TryUnloadFromPath<T>(string path, T toUnload) where T : EngineObject =>
        GetBundlePathData(path) is { } data && UnloadAsset(toUnload, data);
}
