using Lantern;

namespace Tolvane;

/// <summary>Shows a sprite on the Image or SpriteRenderer of the same object.</summary>
public class TolAssetSpriteRenderer : TolAssetSpriteBinder, ISpriteRenderable
{
    /// <summary>Whether showing a sprite also enables the Image or SpriteRenderer. If false, other code must enable it.</summary>
    public bool controlsAlpha = true;

    public float fadeTime;
    public Ease fadeEase = Ease.OutQuad;

    private Image? image;
    private SpriteRenderer? spriteRenderer;
    private Tween fade;

    private Drawable? Drawn => (Drawable?)GetGraphic() ?? GetSpriteRenderer();

    public Sprite? GetRendererSprite() => (image ??= GetComponent<Image>())?.Sprite ?? GetSpriteRenderer()?.Sprite;

    public bool IsSpriteRenderer() => Drawn is SpriteRenderer;

    public SpriteRenderer? GetSpriteRenderer() => spriteRenderer ??= GetComponent<SpriteRenderer>();

    public Graphic? GetGraphic() => image ??= GetComponent<Image>();

    /// <summary>Not supported: this component has only one renderer, returned by <see cref="GetSpriteRenderer"/>.</summary>
    public SpriteRenderer[] GetSpriteRenderers() => throw new NotImplementedException();

    /// <summary>Not supported: this component has only one renderer, returned by <see cref="GetGraphic"/>.</summary>
    public Graphic[] GetGraphics() => throw new NotImplementedException();

    public Color GetColor() => Drawn?.Color ?? Color.White;

    public void SetColor(Color color) => Drawn?.Color = color;

    public void SetAlpha(float alpha) => SetColor(GetColor().WithAlpha(alpha));

    /// <summary>
    /// Enables or disables the renderer. Enables it only if <see cref="controlsAlpha"/> is true. Never disables an Image, since that draws
    /// nothing without a sprite.
    /// </summary>
    public void SetEnabled(bool isEnabled)
    {
        if (isEnabled ? controlsAlpha : IsSpriteRenderer())
            Drawn?.Enabled = isEnabled;
    }

    protected override void Show(Sprite? shown)
    {
        if (Drawn is not { } drawable)
            return;
        image?.Sprite = shown;
        spriteRenderer?.Sprite = shown;
        if (shown == null)
            return;
        SetEnabled(true);
        if (fadeTime > 0 && IsActiveAndEnabled)
            FadeIn(drawable);
    }

    private void FadeIn(Drawable drawable)
    {
        fade.Stop();
        SetAlpha(0);
        fade = Tween.Run(this, fadeTime, fadeEase, part => drawable.Color = drawable.Color.WithAlpha(part));
    }
}

/// <summary>Shows a sprite as the shape of the SpriteMask on the same object.</summary>
public class TolAssetSpriteMask : TolAssetSpriteBinder
{
    public Sprite? GetMaskSprite() => GetComponent<SpriteMask>()?.Sprite;

    protected override void Show(Sprite? shown) => GetComponent<SpriteMask>()?.Sprite = shown;
}
