using Lantern;

namespace Tolvane;

/// <summary>Names a template by its path; loaded when first asked for.</summary>
public class TolAssetPrefab : IEquatable<TolAssetPrefab>
{
    public string path = "";

    public TolAssetPrefab() { }

    public TolAssetPrefab(string path) => this.path = path;

    public GameObject? GetPrefab() => path == "" ? null : Templates.LoadOrPlaceholder(path);

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

    public bool IsSet() => path != "";

    /// <summary>A new copy of the template; null when there is none.</summary>
    public GameObject? Instantiate(Transform? parent = null) => GetPrefab() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    /// <summary>No copy is made of a template without that component.</summary>
    public T? Instantiate<T>(Transform? parent = null) where T : Component => GetPrefab<T>() is { } prefab ? GameObject.Instantiate(prefab, parent) : null;

    public bool Equals(TolAssetPrefab? other) => other != null && path == other.path;

    public override bool Equals(object? obj) => Equals(obj as TolAssetPrefab);

    public override int GetHashCode() => path.GetHashCode();

    public override string ToString() => path;
}

/// <summary>Names a picture by its path.</summary>
public class TolAssetSprite : IEquatable<TolAssetSprite>
{
    public string path = "";

    public TolAssetSprite() { }

    public TolAssetSprite(string path) => this.path = path;

    public Sprite? GetSprite() => path == "" ? null : Lantern.Assets.Load<Sprite>(path);

    public bool Equals(TolAssetSprite? other) => other != null && path == other.path;

    public override bool Equals(object? obj) => Equals(obj as TolAssetSprite);

    public override int GetHashCode() => path.GetHashCode();

    public override string ToString() => path;
}
