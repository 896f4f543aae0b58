using Lantern;

namespace Tolvane;

/// <summary>
/// Lets the drawable beside it, be it a picture, a text or particles, wear a material that is known by name, as long as it is enabled
/// itself.
/// </summary>
public class TolAssetRenderer : Component, IUnloadable
{
    public TolAssetMaterial material = new();

    /// <summary>Wears it at once. What was worn before needs no care: nobody else has it.</summary>
    public void SetAndUpdateMaterial(TolAssetMaterial? newMaterial, Material? oldMaterial = null)
    {
        // Another one of the same name may have been coloured.
        if (ReferenceEquals(material, newMaterial))
            return;
        material = newMaterial ?? new TolAssetMaterial();
        if (IsActiveAndEnabled)
            SetRendererMaterial(material.GetAsset());
    }

    public void Unload() => SetRendererMaterial(null);

    protected override void Activated() => SetRendererMaterial(material.GetAsset());

    protected override void Deactivated() => Unload();

    private void SetRendererMaterial(Material? worn)
    {
        GetComponent<Drawable>()?.Material = worn;
        foreach (Component part in GameObject.Components)
            (part as ITolAssetRendererHandler)?.UpdateMaterial(worn);
    }
}
