/*
 * Copies the sprite shown by the TolAssetSpriteRenderer on the same object to the Image, along
 * with its size and pivot. It checks on activation and in each late frame, so a sprite that turns
 * up later is still applied.
 */
using Lantern;

namespace Tolvane;

/// <summary>Gives the picture beside it the size and the pivot it was drawn with.</summary>
public class ImageRespectingPixelsPerUnit : Component
{
    private Image? image;
    private TolAssetSpriteRenderer? spriteRenderer;
    private RectTransform? rectTransform;
    private Sprite? lastSprite;

    protected override void Created() => (image, spriteRenderer, rectTransform) = (GetComponent<Image>(), GetComponent<TolAssetSpriteRenderer>(), Transform as RectTransform);

    protected override void Activated() => Apply();

    protected override void LateFrame() => Apply();

    private void Apply()
    {
        if (image == null || spriteRenderer == null || rectTransform == null || spriteRenderer.sprite.path == "")
            return;
        spriteRenderer.SetAndUpdateSprite(spriteRenderer.sprite);
        // An unchanged sprite is skipped, so a size or pivot set elsewhere stays until another
        // sprite appears.
        if (spriteRenderer.GetRendererSprite() is not { } shown || shown == lastSprite)
            return;
        lastSprite = shown;
        rectTransform.SetSize(shown.Size);
        rectTransform.Pivot = shown.Pivot;
        image.Sprite = shown;
    }
}
