using Lantern;

namespace Tolvane;

/// <summary>Names a template by its path; loaded when first asked for.</summary>
public class TolAssetPrefab : IEquatable<TolAssetPrefab>
{
    public string path = "";

    public TolAssetPrefab() { }

    public TolAssetPrefab(string path) => this.path = path;

    public GameObject? GetPrefab() => path == "" ? null : Templates.Load(path);

    public T? GetPrefab<T>() where T : Component => GetPrefab()?.GetComponent<T>();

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
