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

    public TolAssetObject() { }

    public TolAssetObject(string path) => this.path = path;

    public AssetLoadType assetType => path == "" ? AssetLoadType.Standard : GetData() == null ? AssetLoadType.Resources : AssetLoadType.AssetBundle;

    public bool IsSet() => path != "";

    /// <summary>The place in a pack; null for what lies in none.</summary>
    public AssetData? GetData() => path == "" ? null : TolAssetBundle.Find(path);

    /// <summary>The asset, without a hold on it: right for what is drawn at once or read only.</summary>
    public virtual T? GetAsset() => path == "" ? null : path.Contains('|') ? TolAssetBundle.FindAsset<T>(GetData()!) : Lantern.Assets.Load<T>(path);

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

    public static bool operator ==(TolAssetObject<T>? a, TolAssetObject<T>? b) => a is null ? b is null : a.Equals(b);

    public static bool operator !=(TolAssetObject<T>? a, TolAssetObject<T>? b) => !(a == b);

    public bool Equals(TolAssetObject<T>? other) => other is not null && (path == other.path || Plain(path).SequenceEqual(Plain(other.path)));

    public override bool Equals(object? obj) => Equals(obj as TolAssetObject<T>);

    public override int GetHashCode() => string.GetHashCode(Plain(path));

    /// <summary>An asset that is its own part is the whole one: "b|a|a" is "b|a".</summary>
    private static ReadOnlySpan<char> Plain(string path)
    {
        int part = path.LastIndexOf('|'), asset = part > 0 ? path.LastIndexOf('|', part - 1) : -1;
        return asset >= 0 && path.AsSpan(asset + 1, part - asset - 1).SequenceEqual(path.AsSpan(part + 1)) ? path.AsSpan(0, part) : path;
    }

    public override string ToString() => $"{GetType().Name}({assetType}: {(path == "" ? "Null" : path)}";
}
