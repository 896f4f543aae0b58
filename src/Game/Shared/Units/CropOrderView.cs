using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A crop that a guest orders, in the bubble above the guest's head.</summary>
public class CropOrderView : Component, IUnloadable
{
    public SpriteRenderer? iconRenderer;

    public string? CropTemplateId { get; private set; }

    public void Initialize(CropOrder? cropOrder)
    {
        CropTemplateId = cropOrder?.cropTemplateId;
        this.Hook().Call(this, cropOrder);
    }

    public void Unload() => CropTemplateId = null;
}
