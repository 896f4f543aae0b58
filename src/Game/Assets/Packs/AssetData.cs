using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>An asset in a pack by its names, and the hold on it: what was loaded through here is counted until it is unloaded.</summary>
public sealed class AssetData : IEquatable<AssetData>
{
    public readonly string? bundleName, assetName;

    /// <summary>One colouring of a drawing.</summary>
    public readonly string? subAssetName;

    private EngineObject? m_loadedAsset;
    private int requests;

    public AssetData(string? bundleName, string? assetName, string? subAssetName = null) =>
        (this.bundleName, this.assetName, this.subAssetName) = (bundleName, assetName, subAssetName);

    public bool IsValid => !string.IsNullOrEmpty(bundleName) && !string.IsNullOrEmpty(assetName);

    public T? Load<T>(bool isIgnoreError = false) where T : EngineObject
    {
        Unload();
        m_loadedAsset = TolAssetBundle.LoadAsset<T>(this, isIgnoreError);
        return GetLoadedAsset<T>();
    }

    /// <summary>
    /// Calls back when the asset is here and can be drawn at once, or with none. Whoever unloads before that hears nothing.
    /// </summary>
    public void LoadAsync<T>(Action<T?> doneCallback) where T : EngineObject
    {
        Unload();
        int request = ++requests;
        TolAssetBundle.LoadAssetAsync<T>(this, asset =>
        {
            if (request == requests)
            {
                m_loadedAsset = asset;
                doneCallback(asset);
            }
            else if (asset != null)
            {
                TolAssetBundle.UnloadAsset(asset, this);
            }
        });
    }

    public T? GetLoadedAsset<T>() where T : EngineObject => m_loadedAsset as T;

    /// <summary>Gives back what was loaded, once.</summary>
    public void Unload()
    {
        requests++;
        if (m_loadedAsset is { } held)
            TolAssetBundle.UnloadAsset(held, this);
        m_loadedAsset = null;
    }

    public static bool operator ==(AssetData? a, AssetData? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(AssetData? a, AssetData? b) => !(a == b);

    public bool Equals(AssetData? other) =>
        other is not null && bundleName == other.bundleName && assetName == other.assetName && subAssetName == other.subAssetName;

    public override bool Equals(object? obj) => Equals(obj as AssetData);

    public override int GetHashCode() => HashCode.Combine(bundleName, assetName, subAssetName);

    public override string ToString() => $"TolAssetBundleData({bundleName}, {assetName}, {subAssetName})";
}
