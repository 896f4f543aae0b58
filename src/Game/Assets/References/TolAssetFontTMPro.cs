namespace Tolvane;

/// <summary>Names a font.</summary>
public class TolAssetFontTMPro : IEquatable<TolAssetFontTMPro>
{
    public string path = "";

    public TolAssetFontTMPro() { }

    public TolAssetFontTMPro(string path) => this.path = path;

    public bool Equals(TolAssetFontTMPro? other) => other != null && path == other.path;

    public override bool Equals(object? obj) => Equals(obj as TolAssetFontTMPro);

    public override int GetHashCode() => path.GetHashCode();

    public override string ToString() => path;
}
