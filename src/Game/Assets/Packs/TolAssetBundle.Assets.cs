using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>Assets in and out. What is loaded is held until it is unloaded; what is only found is not.</summary>
public partial class TolAssetBundle
{
    private const char s_AssetBundlePathDelimiter = '|';

    /// <summary>Reads "pack|asset" or "pack|asset|colouring"; null for a text that is no such address.</summary>
    public static AssetData? GetBundlePathData(string path)
    {
        string[] names = path.Split(s_AssetBundlePathDelimiter);
        return names.Length < 2 ? null : new AssetData(names[0], names[1], names.Length > 2 ? names[2] : null);
    }

    /// <summary>The address of something that is known by its path alone; null for what lies in no pack.</summary>
    public static AssetData? Find(string path) =>
        GetBundlePathData(path) ?? (SpriteAtlas.PackOf(path) is { } pack ? new AssetData(pack.Name, path) : null);

    /// <summary>The asset without a hold on it; null when the pack or the asset is not there.</summary>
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

    /// <summary>Calls back when the asset can be drawn at once, or with none when there is no such asset.</summary>
    internal static void LoadAssetAsync<T>(AssetData data, Action<T?> doneCallback, bool isIgnoreError = false) where T : EngineObject
    {
        instance.StartRoutine(Load());

        IEnumerator Load()
        {
            yield return instance.LoadAssetBundleAsync(GetVariantAssetBundleName(data.bundleName), static _ => { }, isIgnoreError);
            doneCallback(LoadAsset<T>(data, isIgnoreError));
        }
    }

    /// <summary>True when nothing of the pack is held any longer.</summary>
    internal static bool UnloadAsset(EngineObject toUnload, AssetData data, bool ignoreError = false)
    {
        // While everything goes, nobody asks whether it was there.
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
    /// Pictures have one name for each resolution and colouring; templates have one. A picture that is its own part is the whole one.
    /// </summary>
    private static string NameInPack<T>(string variantName, AssetData data)
    {
        if (typeof(T) != typeof(Sprite))
            return data.assetName!;
        bool isWhole = string.IsNullOrEmpty(data.subAssetName) || data.subAssetName == data.assetName;
        return GetVariantAssetName(variantName, isWhole ? data.assetName : $"{data.assetName}@{data.subAssetName}")!;
    }

    /// <summary>The templates of a pack's folders belong to it, though their texts lie beside it.</summary>
    private static T? Read<T>(BundleCache cache, string name) where T : EngineObject =>
        typeof(T) == typeof(Sprite) ? cache.assetBundle.Sprites.GetValueOrDefault(name) as T : typeof(T) == typeof(GameObject)
            ? Templates.Load(name) as T
            : Lantern.Assets.Load<T>(name);
}
