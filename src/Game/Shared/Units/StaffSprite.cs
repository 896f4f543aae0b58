/*
 * Shows one crop's picture on a set of renderers, and clears them all when there is none.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows the icon of the crop that a character is harvesting.</summary>
public class StaffSprite : Component, IUnloadable
{
    public TolAssetSpriteRenderer?[] cropIconRndrs = [];

    public void SetCrop(string? cropTemplateId)
    {
        TolAssetSprite? picture = CropTemplate.GetCropById(cropTemplateId)?.iconSprite;
        foreach (TolAssetSpriteRenderer? renderer in cropIconRndrs)
        {
            // Without a picture the renderers are unloaded, so the previous crop's icon doesn't
            // stay.
            if (picture != null)
                renderer?.SetAndUpdateSprite(picture);
            else
                renderer?.Unload();
        }
    }

    public void Unload() => SetCrop(null);
}
