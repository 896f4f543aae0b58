using Lantern;

namespace Tolvane;

/// <summary>
/// Sets a material, referenced by name, on the image, text or particles of the same object while this component is enabled.
/// </summary>
public class TolAssetRenderer : Component, IUnloadable
{
    public TolAssetMaterial material = new();

    /// <summary>
    /// Replaces the material. Logic modules may pass <paramref name="oldMaterial"/>, but it has no effect: materials needn't be released.
    /// </summary>
    public void SetAndUpdateMaterial(TolAssetMaterial? newMaterial, Material? oldMaterial = null)
    {
        // Don't compare by name: a material of the same name may have another colour.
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
