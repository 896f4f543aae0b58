using Lantern;

namespace Tolvane;

/// <summary>Puts a picture on the image or the sprite renderer beside it.</summary>
public class TolAssetSpriteRenderer : TolAssetSpriteBinder, ISpriteRenderable
{
    /// <summary>Off: whether what it is beside is drawn is the business of others.</summary>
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

    /// <summary>It is beside a single one.</summary>
    public SpriteRenderer[] GetSpriteRenderers() => throw new NotImplementedException();

    /// <inheritdoc cref="GetSpriteRenderers"/>
    public Graphic[] GetGraphics() => throw new NotImplementedException();

    public Color GetColor() => Drawn?.Color ?? Color.White;

    public void SetColor(Color color) => Drawn?.Color = color;

    public void SetAlpha(float alpha) => SetColor(GetColor().WithAlpha(alpha));

    /// <summary>An image is only ever switched on: without a picture it draws nothing.</summary>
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

/// <summary>The same for the shape that cuts other pictures.</summary>
public class TolAssetSpriteMask : TolAssetSpriteBinder
{
    public Sprite? GetMaskSprite() => GetComponent<SpriteMask>()?.Sprite;

    protected override void Show(Sprite? shown) => GetComponent<SpriteMask>()?.Sprite = shown;
}
