using Lantern;

namespace Tolvane;

/// <summary>Names a material.</summary>
public class TolAssetMaterial : TolAssetObject<Material>
{
    public TolAssetMaterial() { }

    public TolAssetMaterial(string path) : base(path) { }

    /// <summary>A copy of one's own: what changes it must not change others.</summary>
    public Material? GetMaterial() => GetAsset() is { } material ? new Material(material) : null;
}
