using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Gives the picture beside it the size that it has in the world: a hundred to each unit there.</summary>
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
        // A picture may be named only after its renderer has looked. One that is missing is asked for once.
        if (spriteRenderer is { isLoaded: false } late && late.sprite.IsSet() && late.sprite != lastAsked)
            late.SetAndUpdateSprite(lastAsked = late.sprite);
        if (spriteRenderer?.GetRendererSprite() is not { } shown || shown == lastSprite || Transform is not RectTransform rect)
            return;
        lastSprite = shown;
        (rect.SizeDelta, rect.Pivot) = (shown.Size / Sprite.UnitsPerWorld * PerWorldUnit, shown.Pivot);
    }
}
