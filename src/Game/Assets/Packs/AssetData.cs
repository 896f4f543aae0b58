using Lantern;

namespace Tolvane.AssetBundle;

/// <summary>
/// A reference to an asset: the name of its pack and its own name. An asset loaded through it stays loaded until <see cref="Unload()"/>.
/// </summary>
public sealed class AssetData : IEquatable<AssetData>
{
    public string? bundleName, assetName;

    /// <summary>Name of a colour variant of the asset; null for the asset itself.</summary>
    public string? subAssetName;

    private EngineObject? m_loadedAsset;

    /// <summary>The names that the asset was loaded by. They also release it, since the reference's own may have changed.</summary>
    private AssetData? loadedAs;
    private int requests;

    public AssetData() { }

    public AssetData(string? bundleName, string? assetName, string? subAssetName = null) =>
        (this.bundleName, this.assetName, this.subAssetName) = (bundleName, assetName, subAssetName);

    public bool IsValid => !string.IsNullOrEmpty(bundleName) && !string.IsNullOrEmpty(assetName);

    public T? Load<T>(bool isIgnoreError = false) where T : EngineObject
    {
        Unload();
        loadedAs = Names();
        m_loadedAsset = TolAssetBundle.LoadAsset<T>(loadedAs, isIgnoreError);
        return GetLoadedAsset<T>();
    }

    /// <summary>
    /// Loads the asset. Calls back when it can be drawn without delay, or with null if it doesn't exist. If <see cref="Unload()"/> is called
    /// before that, the callback isn't called.
    /// </summary>
    public void LoadAsync<T>(Action<T?> doneCallback) where T : EngineObject
    {
        Unload();
        int request = ++requests;
        AssetData names = Names();
        TolAssetBundle.LoadAssetAsync<T>(names, asset =>
        {
            if (request == requests)
            {
                (m_loadedAsset, loadedAs) = (asset, names);
                doneCallback(asset);
            }
            else if (asset != null)
            {
                TolAssetBundle.UnloadAsset(asset, names);
            }
        });
    }

    public T? GetLoadedAsset<T>() where T : EngineObject => m_loadedAsset as T;

    /// <summary>Releases the loaded asset. Further calls do nothing.</summary>
    public void Unload()
    {
        requests++;
        if (m_loadedAsset is { } held)
            TolAssetBundle.UnloadAsset(held, loadedAs!);
        m_loadedAsset = null;
    }

    /// <summary>Releases the loaded asset if it has this type.</summary>
    public void Unload<T>() where T : EngineObject
    {
        if (m_loadedAsset is T)
            Unload();
    }

    /// <summary>Clears the names. A loaded asset stays loaded.</summary>
    public void Reset() => (bundleName, assetName, subAssetName) = (null, null, null);

    public static bool operator ==(AssetData? a, AssetData? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(AssetData? a, AssetData? b) => !(a == b);

    public bool Equals(AssetData? other) =>
        other is not null && bundleName == other.bundleName && assetName == other.assetName && subAssetName == other.subAssetName;

    public override bool Equals(object? obj) => Equals(obj as AssetData);

    public override int GetHashCode() => HashCode.Combine(bundleName, assetName, subAssetName);

    public override string ToString() => $"TolAssetBundleData({bundleName}, {assetName}, {subAssetName})";

    private AssetData Names() => new(bundleName, assetName, subAssetName);
}
