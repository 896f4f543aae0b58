using Lantern;

namespace Tolvane;

/// <summary>Puts a picture on the image or the sprite renderer beside it.</summary>
public class TolAssetSpriteRenderer : TolAssetSpriteBinder
{
    /// <summary>Off: it only hides what it is beside, and never shows it.</summary>
    public bool controlsAlpha = true;

    public float fadeTime;
    public Ease fadeEase = Ease.OutQuad;

    private Image? image;
    private SpriteRenderer? spriteRenderer;

    public Sprite? GetRendererSprite() =>
        (image ??= GetComponent<Image>())?.Sprite ?? (spriteRenderer ??= GetComponent<SpriteRenderer>())?.Sprite;

    protected override void Show(Sprite? shown)
    {
        Drawable? drawable = (Drawable?)(image ??= GetComponent<Image>()) ?? (spriteRenderer ??= GetComponent<SpriteRenderer>());
        if (drawable == null)
            return;
        image?.Sprite = shown;
        spriteRenderer?.Sprite = shown;
        if (shown == null || controlsAlpha)
            drawable.Enabled = shown != null;
        if (shown != null && fadeTime > 0 && IsActiveAndEnabled)
            FadeIn(drawable);
    }

    private void FadeIn(Drawable drawable)
    {
        Color color = drawable.Color;
        Tween.Run(this, fadeTime, fadeEase, part => drawable.Color = color.WithAlpha(color.A * part));
    }
}

/// <summary>The same for the shape that cuts other pictures.</summary>
public class TolAssetSpriteMask : TolAssetSpriteBinder
{
    public Sprite? GetMaskSprite() => GetComponent<SpriteMask>()?.Sprite;

    protected override void Show(Sprite? shown) => GetComponent<SpriteMask>()?.Sprite = shown;
}
