using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Gives the picture beside it the size that it has in the world: a hundred to each unit there.</summary>
public class ImageRespectingPixelsPerUnit : Component
{
    private const float PerWorldUnit = 100;

    private TolAssetSpriteRenderer? spriteRenderer;
    private Sprite? lastSprite;

    protected override void Created() => spriteRenderer = GetComponent<TolAssetSpriteRenderer>();

    protected override void Activated() => Fit();

    protected override void LateFrame() => Fit();

    private void Fit()
    {
        if (spriteRenderer?.GetRendererSprite() is not { } shown || shown == lastSprite || Transform is not RectTransform rect)
            return;
        lastSprite = shown;
        (rect.SizeDelta, rect.Pivot) = (shown.Size / Sprite.UnitsPerWorld * PerWorldUnit, shown.Pivot);
    }
}
