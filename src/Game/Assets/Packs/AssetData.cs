using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// A reference to an asset: the name of its pack and its own name. An asset loaded through it stays loaded until <see cref="Unload"/>.
/// </summary>
public sealed class AssetData : IEquatable<AssetData>
{
    public readonly string? bundleName, assetName;

    /// <summary>Name of a colour variant of the asset; null for the asset itself.</summary>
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
    /// Loads the asset. Calls back when it can be drawn without delay, or with null if it doesn't exist. If <see cref="Unload"/> is called
    /// before that, the callback isn't called.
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

    /// <summary>Releases the loaded asset. Further calls do nothing.</summary>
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
