using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Loads and releases assets. Load methods increase an asset's reference count, Find methods don't.</summary>
public partial class TolAssetBundle
{
    private const char s_AssetBundlePathDelimiter = '|';

    /// <summary>Parses "pack|asset" or "pack|asset|colour variant"; null for any other text.</summary>
    public static AssetData? GetBundlePathData(string path)
    {
        string[] names = path.Split(s_AssetBundlePathDelimiter);
        return names.Length < 2 ? null : new AssetData(names[0], names[1], names.Length > 2 ? names[2] : null);
    }

    /// <summary>Returns the pack and name of an asset, given its path; null if it isn't in a pack.</summary>
    public static AssetData? Find(string path) =>
        GetBundlePathData(path) ?? (SpriteAtlas.PackOf(path) is { } pack ? new AssetData(pack.Name, path) : null);

    /// <summary>Returns an asset without changing its reference count; null if the pack or the asset doesn't exist.</summary>
    public static T? FindAsset<T>(AssetData data) where T : EngineObject =>
        GetVariantAssetBundleName(data.bundleName) is { } variantName
            && instance.LoadAssetBundle(variantName, isIgnoreError: true) is { } cache
            ? Read<T>(cache, NameInPack<T>(variantName, data))
            : null;

    internal static T? LoadAsset<T>(AssetData data, bool isIgnoreError = false) where T : EngineObject
    {
        string? variantName = GetVariantAssetBundleName(data.bundleName);
        if (!data.IsValid || instance.LoadAssetBundle(variantName, isIgnoreError) is not { } cache)
            return null;
        string name = NameInPack<T>(variantName!, data);
        if (cache.GetAsset<T>(name) is { } held)
            return held;
        if (Read<T>(cache, name) is { } asset)
        {
            cache.Add(name, asset);
            return asset;
        }
        if (!isIgnoreError)
        {
            Log.Error($"[TolAssetBundle] AssetBundle [{variantName}] does not contain: {name}");
            bundleDownloader?.TriggerFileChecksOnLoad(variantName!);
        }
        if (cache.GetAllLoadedAssetCount() == 0)
            instance.UnloadAssetBundle(variantName!);
        return null;
    }

    /// <summary>Loads an asset. Calls back when it can be drawn without delay, or with null if it doesn't exist.</summary>
    internal static void LoadAssetAsync<T>(AssetData data, Action<T?> doneCallback, bool isIgnoreError = false) where T : EngineObject
    {
        instance.StartRoutine(Load());

        IEnumerator Load()
        {
            yield return instance.LoadAssetBundleAsync(GetVariantAssetBundleName(data.bundleName), static _ => { }, isIgnoreError);
            doneCallback(LoadAsset<T>(data, isIgnoreError));
        }
    }

    /// <summary>Releases an asset. Returns true if no asset of the pack is in use any more.</summary>
    internal static bool UnloadAsset(EngineObject toUnload, AssetData data, bool ignoreError = false)
    {
        // At exit this component may already be destroyed; then there is nothing left to release.
        if (!live.IsAlive() || GetVariantAssetBundleName(data.bundleName) is not { } variantName)
            return true;
        if (live.m_bundleCache.GetValueOrDefault(variantName) is not { } cache)
        {
            Log.Warning("[TolAssetBundle] Asset bundle has not been loaded: " + variantName);
            return true;
        }
        string name = toUnload is Sprite ? NameInPack<Sprite>(variantName, data) : data.assetName!;
        if (!cache.Remove(name, toUnload, ignoreError))
            Log.Warning("[TolAssetBundle] Asset has not been loaded in bundle: " + name);
        if (cache.GetAllLoadedAssetCount() > 0)
            return false;
        live.UnloadAssetBundle(variantName);
        return true;
    }

    /// <summary>
    /// Returns the name under which the pack lists an asset. For a sprite, this includes the colour variant and the resolution. Some
    /// references repeat the asset's name in place of a variant; they mean the asset itself.
    /// </summary>
    private static string NameInPack<T>(string variantName, AssetData data)
    {
        if (typeof(T) != typeof(Sprite))
            return data.assetName!;
        bool isWhole = string.IsNullOrEmpty(data.subAssetName) || data.subAssetName == data.assetName;
        return GetVariantAssetName(variantName, isWhole ? data.assetName : $"{data.assetName}@{data.subAssetName}")!;
    }

    /// <summary>
    /// Loads an asset. Only sprites are in the pack itself; templates and all other assets are found by name, without the pack.
    /// </summary>
    private static T? Read<T>(BundleCache cache, string name) where T : EngineObject =>
        typeof(T) == typeof(Sprite) ? cache.assetBundle.Sprites.GetValueOrDefault(name) as T : typeof(T) == typeof(GameObject)
            ? Templates.Load(name) as T
            : Lantern.Assets.Load<T>(name);
}
