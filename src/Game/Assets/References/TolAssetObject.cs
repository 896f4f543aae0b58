using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// A reference to an asset: its path, or "pack|asset" if the pack may have to be downloaded first. The reference itself doesn't keep the
/// asset loaded; the <see cref="AssetData"/> returned by GetAssetAsync does.
/// </summary>
public class TolAssetObject<T> : IEquatable<TolAssetObject<T>> where T : EngineObject
{
    public string path = "";

    /// <summary>The asset itself, for a reference that was created from a loaded asset and has no path.</summary>
    [NotStored] public T? asset;

    /// <summary>The load type while the path is empty. Otherwise the path tells it.</summary>
    [Configured, NotStored] private protected AssetLoadType emptyType;

    public TolAssetObject() { }

    public TolAssetObject(string path) => this.path = path;

    public TolAssetObject(AssetLoadType loadType, params string[] paths) => Set(loadType, paths);

    /// <summary>The path; null for an asset referenced by pack.</summary>
    public string? resourcePath
    {
        get => path == "" || path.Contains('|') ? null : path;
        set => path = value ?? "";
    }

    /// <summary>The pack that contains the asset.</summary>
    public string? assetBundleName
    {
        get => GetData()?.bundleName;
        set => Set(AssetLoadType.AssetBundle, value ?? "", assetName ?? "", Part ?? "");
    }

    public string? assetName
    {
        get => GetData()?.assetName;
        set => Set(AssetLoadType.AssetBundle, assetBundleName ?? "", value ?? "", Part ?? "");
    }

    /// <summary>The colour variant of an asset in a pack. Null, an empty string or the asset's own name means no variant.</summary>
    protected string? Part
    {
        get => GetData()?.subAssetName;
        set => Set(AssetLoadType.AssetBundle, assetBundleName ?? "", assetName ?? "", value ?? "");
    }

    public AssetLoadType assetType =>
        path == "" ? emptyType : GetData() == null ? AssetLoadType.Resources : AssetLoadType.AssetBundle;

    /// <summary>Whether the reference names an asset. A reference with a pack but no asset counts as empty.</summary>
    public bool IsSet() => asset != null || path != "" && path[0] != '|' && path[^1] != '|';

    /// <summary>
    /// Sets the reference from a path, or from the names of the pack, the asset and its colour variant, in this order. Missing names count
    /// as empty.
    /// </summary>
    public void Set(AssetLoadType loadType, params string[] paths)
    {
        (asset, emptyType) = (null, loadType);
        string first = paths.Length > 0 ? paths[0] : "", name = paths.Length > 1 ? paths[1] : "", part = paths.Length > 2 ? paths[2] : "";
        path = loadType switch
        {
            AssetLoadType.Resources => first,
            AssetLoadType.AssetBundle when first != "" || name != "" || part != "" =>
                part == "" ? $"{first}|{name}" : $"{first}|{name}|{part}",
            _ => "",
        };
    }

    /// <summary>Returns the pack and name of the asset; null if it isn't in a pack.</summary>
    public AssetData? GetData() => path == "" ? null : TolAssetBundle.Find(path);

    /// <summary>Returns the asset without keeping it loaded. Use this for assets that are drawn immediately or only read.</summary>
    public virtual T? GetAsset() =>
        asset ?? (!IsSet() ? null : path.Contains('|') ? TolAssetBundle.FindAsset<T>(GetData()!) : Lantern.Assets.Load<T>(path));

    /// <summary>
    /// Loads the asset. Calls back when it can be drawn without delay, or with null if it doesn't exist. To release the asset, call Unload
    /// on the returned <see cref="AssetData"/>.
    /// </summary>
    public AssetData? GetAssetAsync(Action<T?> callback)
    {
        AssetData? data = GetData();
        if (data == null)
            callback(GetAsset());
        else
            data.LoadAsync(callback);
        return data;
    }

    /// <summary>Loads the asset like the other overload, but doesn't call back if the component has been destroyed meanwhile.</summary>
    public AssetData? GetAssetAsync(Component behaviour, Action<T?> callback) =>
        GetAssetAsync(asset =>
        {
            if (behaviour.IsAlive())
                callback(asset);
        });

    public static bool operator ==(TolAssetObject<T>? a, TolAssetObject<T>? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(TolAssetObject<T>? a, TolAssetObject<T>? b) => !(a == b);

    public bool Equals(TolAssetObject<T>? other) =>
        other is not null && asset == other.asset && (path != "" || emptyType == other.emptyType)
        && (path == other.path || Plain(path).SequenceEqual(Plain(other.path)));

    public override bool Equals(object? obj) => Equals(obj as TolAssetObject<T>);

    public override int GetHashCode() => string.GetHashCode(Plain(path));

    /// <summary>Removes a colour variant that only repeats the asset's name: "b|a|a" means "b|a".</summary>
    private static ReadOnlySpan<char> Plain(string path)
    {
        int part = path.LastIndexOf('|'), asset = part > 0 ? path.LastIndexOf('|', part - 1) : -1;
        return asset >= 0 && path.AsSpan(asset + 1, part - asset - 1).SequenceEqual(path.AsSpan(part + 1)) ? path.AsSpan(0, part) : path;
    }

    public override string ToString()
    {
        string text = assetType == AssetLoadType.AssetBundle ? $"{Named(assetBundleName)} -- {Named(assetName)}" : Named(asset?.Name ?? path);
        return $"{GetType().Name}({assetType}: {text}";

        static string Named(string? name) => string.IsNullOrEmpty(name) ? "Null" : name;
    }
}
