using Lantern;

namespace Tolvane;

/// <summary>Shows a picture that is known by name, on the image or the sprite renderer beside it.</summary>
public class TolAssetSpriteRenderer : Component, IUnloadable
{
    public TolAssetSprite sprite = new();

    /// <summary>Off: it only hides what it is beside, and never shows it.</summary>
    public bool controlsAlpha = true;

    public float fadeTime;
    public Ease fadeEase = Ease.OutQuad;

    private Image? image;
    private SpriteRenderer? spriteRenderer;

    public bool isLoaded { get; private set; }

    public void SetAndUpdateSprite(TolAssetSprite? newSprite)
    {
        if (isLoaded && sprite.Equals(newSprite))
            return;
        sprite = newSprite ?? new TolAssetSprite();
        Show(sprite.GetSprite());
    }

    public Sprite? GetRendererSprite() => image?.Sprite ?? spriteRenderer?.Sprite;

    public void Unload()
    {
        Show(null);
        sprite = new TolAssetSprite();
    }

    protected override void Activated()
    {
        image = GetComponent<Image>();
        spriteRenderer = image == null ? GetComponent<SpriteRenderer>() : null;
        if (sprite.path != "")
            Show(sprite.GetSprite());
    }

    private void Show(Sprite? shown)
    {
        isLoaded = shown != null;
        Drawable? drawable = (Drawable?)(image ??= GetComponent<Image>()) ?? (spriteRenderer ??= GetComponent<SpriteRenderer>());
        if (drawable == null)
            return;
        image?.Sprite = shown;
        spriteRenderer?.Sprite = shown;
        if (shown == null || controlsAlpha)
            drawable.Enabled = shown != null;
        if (shown == null || fadeTime <= 0 || !IsActiveAndEnabled)
            return;
        Color color = drawable.Color;
        Tween.Run(this, fadeTime, fadeEase, part => drawable.Color = color.WithAlpha(color.A * part));
    }
}

/// <summary>The same for the shape that cuts other pictures.</summary>
public class TolAssetSpriteMask : Component, IUnloadable
{
    public TolAssetSprite sprite = new();

    public void SetAndUpdateSprite(TolAssetSprite? newSprite)
    {
        sprite = newSprite ?? new TolAssetSprite();
        GetComponent<SpriteMask>()?.Sprite = sprite.GetSprite();
    }

    public Sprite? GetMaskSprite() => GetComponent<SpriteMask>()?.Sprite;

    public void Unload() => SetAndUpdateSprite(null);

    protected override void Activated() => SetAndUpdateSprite(sprite);
}
