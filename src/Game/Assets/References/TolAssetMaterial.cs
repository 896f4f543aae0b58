using Lantern;

namespace Tolvane;

/// <summary>Names a material.</summary>
public class TolAssetMaterial : TolAssetObject<Material>
{
    [NotStored] private Material? createdMat;
    [NotStored] private string createdFor = "";

    public TolAssetMaterial() { }

    public TolAssetMaterial(string path) : base(path) { }

    /// <summary>A copy of the reference's own, the same at each call: who colours it colours nothing else.</summary>
    public override Material? GetAsset()
    {
        if (createdMat == null || createdFor != path)
            (createdMat, createdFor) = (base.GetAsset() is { } shared ? new Material(shared) : null, path);
        return createdMat;
    }
}
