using Lantern;

namespace Tolvane;

/// <summary>A reference to a material.</summary>
public class TolAssetMaterial : TolAssetObject<Material>
{
    [NotStored] private Material? createdMat;
    [NotStored] private string createdFor = "";

    public TolAssetMaterial() { }

    public TolAssetMaterial(string path) : base(path) { }

    /// <summary>Returns this reference's own copy of the material, so that changing its colour affects nothing else.</summary>
    public override Material? GetAsset()
    {
        if (createdMat == null || createdFor != path)
            (createdMat, createdFor) = (base.GetAsset() is { } shared ? new Material(shared) : null, path);
        return createdMat;
    }
}
