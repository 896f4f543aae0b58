using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>An open pack with the reference counts of its assets.</summary>
public sealed class BundleCache(PicturePack assetBundle)
{
    /// <summary>Timeout in seconds for loading the textures of a pack.</summary>
    private const double LongestLoad = 5;

    private sealed class LoadedAsset(EngineObject asset)
    {
        internal readonly EngineObject Asset = asset;
        internal int Count = 1;
    }

    /// <summary>The type is part of the key, because a sprite and a template may have the same name.</summary>
    private readonly Dictionary<(string Name, Type Kind), LoadedAsset> m_loadedAssets = [];

    public PicturePack assetBundle { get; } = assetBundle;

    /// <summary>Returns a loaded asset and increases its reference count; null if the asset isn't loaded.</summary>
    public T? GetAsset<T>(string assetName) where T : EngineObject
    {
        if (m_loadedAssets.GetValueOrDefault((assetName, typeof(T))) is not { Asset: T asset } loaded)
            return null;
        loaded.Count++;
        return asset;
    }

    public void Add(string assetName, EngineObject asset)
    {
        if (!m_loadedAssets.TryAdd((assetName, asset.GetType()), new LoadedAsset(asset)))
            Log.Error("[BundleCache] Asset has already been loaded: " + assetName);
    }

    /// <summary>Decreases the reference count of an asset; false if it wasn't loaded.</summary>
    public bool Remove(string assetName, EngineObject toRemove, bool ignoreError = false)
    {
        if (!m_loadedAssets.TryGetValue((assetName, toRemove.GetType()), out LoadedAsset? loaded))
            return false;
        if (loaded.Asset != toRemove && !ignoreError)
            Log.Error("[BundleCache] Remove(): Asset mismatch: " + assetName);
        if (--loaded.Count <= 0)
            m_loadedAssets.Remove((assetName, toRemove.GetType()));
        return true;
    }

    public int GetAllLoadedAssetCount() => m_loadedAssets.Count;

    /// <summary>Waits until the pack's textures are in memory, or until the timeout.</summary>
    public IEnumerator WaitForAssetLoad()
    {
        double end = Clock.RealTime + LongestLoad;
        while (!assetBundle.IsReady)
        {
            // Repeat this in each frame, since a texture that hasn't been drawn for a while may be unloaded while the others are loading.
            assetBundle.Fetch();
            if (Clock.RealTime > end)
            {
                Log.Warning("[TolAssetBundle] Async asset loading timed out: " + assetBundle.Name);
                yield break;
            }
            yield return null;
        }
    }
}
