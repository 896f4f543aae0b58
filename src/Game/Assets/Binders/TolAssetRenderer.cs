using Lantern;

namespace Tolvane;

/// <summary>Lets the drawable beside it, be it a picture, a text or particles, wear a material that is known by name, as long as it is enabled itself.</summary>
public class TolAssetRenderer : Component, IUnloadable
{
    public TolAssetMaterial material = new();

    public void SetAndUpdateMaterial(TolAssetMaterial? newMaterial)
    {
        material = newMaterial ?? new TolAssetMaterial();
        if (IsActiveAndEnabled)
            SetRendererMaterial(material.GetMaterial());
    }

    public void Unload() => SetRendererMaterial(null);

    protected override void Activated() => SetRendererMaterial(material.GetMaterial());

    protected override void Deactivated() => Unload();

    private void SetRendererMaterial(Material? worn)
    {
        GetComponent<Drawable>()?.Material = worn;
        foreach (Component part in GameObject.Components)
            (part as ITolAssetRendererHandler)?.UpdateMaterial(worn);
    }
}
