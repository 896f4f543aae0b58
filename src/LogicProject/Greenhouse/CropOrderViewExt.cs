/*
 * Sets an order's icon to the sprite of its crop, or clears it without an order.
 */
namespace Tolvane.Merrowdale.View;

public static class CropOrderViewExt
{
    public static void Initialize(CropOrderView view, CropOrder? order)
    {
        view.iconRenderer!.Sprite = order == null ? null : CropTemplate.GetCropById(order.cropTemplateId)!.iconSprite!.GetSprite();
    }
}
