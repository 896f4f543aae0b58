using System.Collections;
using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>An open pack, and how often each of its assets is held.</summary>
public sealed class BundleCache(PicturePack assetBundle)
{
    /// <summary>Seconds after which nobody waits for a picture any longer.</summary>
    private const double LongestLoad = 5;

    private sealed class LoadedAsset(EngineObject asset)
    {
        internal readonly EngineObject Asset = asset;
        internal int Count = 1;
    }

    /// <summary>A picture and a template may share a name.</summary>
    private readonly Dictionary<(string Name, Type Kind), LoadedAsset> m_loadedAssets = [];

    public PicturePack assetBundle { get; } = assetBundle;

    /// <summary>A held asset, held once more.</summary>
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

    /// <summary>One hold less; false when there was none.</summary>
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

    /// <summary>Waits until the pack's pages are in memory, but not for ever.</summary>
    public IEnumerator WaitForAssetLoad()
    {
        double end = Clock.RealTime + LongestLoad;
        while (!assetBundle.IsReady)
        {
            // Each time: one that was not drawn for long may leave memory again while the others are on their way.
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
