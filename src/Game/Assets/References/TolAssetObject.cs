using Lantern;
using Tolvane.AssetBundle;

namespace Tolvane;

/// <summary>
/// Names an asset: by its path, or as "pack|asset" where the pack may have to be fetched first. The name is a value and holds
/// nothing; whoever keeps the asset holds it through its <see cref="AssetData"/> and lets it go again.
/// </summary>
public class TolAssetObject<T> : IEquatable<TolAssetObject<T>> where T : EngineObject
{
    public string path = "";

    /// <summary>The asset itself, for one that has no name.</summary>
    [NotStored] public T? asset;

    public TolAssetObject() { }

    public TolAssetObject(string path) => this.path = path;

    public TolAssetObject(AssetLoadType loadType, params string[] paths) => Set(loadType, paths);

    /// <summary>The name of what lies in no pack, or is known without it.</summary>
    public string? resourcePath
    {
        get => path == "" || path.Contains('|') ? null : path;
        set => path = value ?? "";
    }

    /// <summary>The pack, and the asset's name in it.</summary>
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

    /// <summary>One picture of several that an asset in a pack may have.</summary>
    protected string? Part
    {
        get => GetData()?.subAssetName;
        set => Set(AssetLoadType.AssetBundle, assetBundleName ?? "", assetName ?? "", value ?? "");
    }

    public AssetLoadType assetType =>
        path == "" ? AssetLoadType.Standard : GetData() == null ? AssetLoadType.Resources : AssetLoadType.AssetBundle;

    /// <summary>A pack alone names nothing.</summary>
    public bool IsSet() => asset != null || path != "" && path[0] != '|' && path[^1] != '|';

    /// <summary>Names another asset: by its path, or by pack, name and part. What is missing stays empty.</summary>
    public void Set(AssetLoadType loadType, params string[] paths)
    {
        asset = null;
        string first = paths.Length > 0 ? paths[0] : "", name = paths.Length > 1 ? paths[1] : "", part = paths.Length > 2 ? paths[2] : "";
        path = loadType switch
        {
            AssetLoadType.Resources => first,
            AssetLoadType.AssetBundle when first != "" || name != "" || part != "" =>
                part == "" ? $"{first}|{name}" : $"{first}|{name}|{part}",
            _ => "",
        };
    }

    /// <summary>The place in a pack; null for what lies in none.</summary>
    public AssetData? GetData() => path == "" ? null : TolAssetBundle.Find(path);

    /// <summary>The asset, without a hold on it: right for what is drawn at once or read only.</summary>
    public virtual T? GetAsset() =>
        asset ?? (!IsSet() ? null : path.Contains('|') ? TolAssetBundle.FindAsset<T>(GetData()!) : Lantern.Assets.Load<T>(path));

    /// <summary>Calls back when the asset can be drawn at once, or with none when there is no such asset. Answers the hold on it.</summary>
    public AssetData? GetAssetAsync(Action<T?> callback)
    {
        AssetData? data = GetData();
        if (data == null)
            callback(GetAsset());
        else
            data.LoadAsync(callback);
        return data;
    }

    /// <summary>The same for a component: once it is gone, nobody is called.</summary>
    public AssetData? GetAssetAsync(Component behaviour, Action<T?> callback) =>
        GetAssetAsync(asset =>
        {
            if (behaviour.IsAlive())
                callback(asset);
        });

    public static bool operator ==(TolAssetObject<T>? a, TolAssetObject<T>? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(TolAssetObject<T>? a, TolAssetObject<T>? b) => !(a == b);

    public bool Equals(TolAssetObject<T>? other) =>
        other is not null && asset == other.asset && (path == other.path || Plain(path).SequenceEqual(Plain(other.path)));

    public override bool Equals(object? obj) => Equals(obj as TolAssetObject<T>);

    public override int GetHashCode() => string.GetHashCode(Plain(path));

    /// <summary>An asset that is its own part is the whole one: "b|a|a" is "b|a".</summary>
    private static ReadOnlySpan<char> Plain(string path)
    {
        int part = path.LastIndexOf('|'), asset = part > 0 ? path.LastIndexOf('|', part - 1) : -1;
        return asset >= 0 && path.AsSpan(asset + 1, part - asset - 1).SequenceEqual(path.AsSpan(part + 1)) ? path.AsSpan(0, part) : path;
    }

    public override string ToString() => $"{GetType().Name}({assetType}: {(asset != null ? asset.Name : path == "" ? "Null" : path)}";
}
