using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Sets the size of this object's rectangle to that of its sprite: 100 interface units for each unit that the sprite measures in the world.
/// </summary>
public class ImageRespectingPixelsPerUnit : Component
{
    private const float PerWorldUnit = 100;

    private TolAssetSpriteRenderer? spriteRenderer;
    private TolAssetSprite? lastAsked;
    private Sprite? lastSprite;

    protected override void Created() => spriteRenderer = GetComponent<TolAssetSpriteRenderer>();

    protected override void Activated() => Fit();

    protected override void LateFrame() => Fit();

    private void Fit()
    {
        // Load the sprite if it was set after the renderer was initialized. A sprite that can't be found is requested only once.
        if (spriteRenderer is { isLoaded: false } late && late.sprite.IsSet() && late.sprite != lastAsked)
            late.SetAndUpdateSprite(lastAsked = late.sprite);
        if (spriteRenderer?.GetRendererSprite() is not { } shown || shown == lastSprite || Transform is not RectTransform rect)
            return;
        lastSprite = shown;
        (rect.SizeDelta, rect.Pivot) = (shown.Size / Sprite.UnitsPerWorld * PerWorldUnit, shown.Pivot);
    }
}
