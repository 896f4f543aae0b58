using Lantern;

namespace Tolvane.UI;

/// <summary>The image in a panel that shows the texture of a <see cref="RenderToUISource"/>.</summary>
public class RenderToUITarget : Component, IUnloadable
{
    private const int JpgQuality = 95;

    public RawImage? rawImage;

    public RenderToUISource? Source { get; private set; }

    public void Initialize(RenderToUISource src)
    {
        Source = src;
        rawImage!.Texture = src.GetRenderTextureInUse()?.Texture;
        rawImage.IsUpsideDown = true;
    }

    /// <summary>Detaches the source without unloading it.</summary>
    internal void LetGo()
    {
        Source = null;
        rawImage?.Texture = null;
    }

    public void Unload()
    {
        RenderToUISource? source = Source;
        LetGo();
        if (source.IsAlive())
            source.RequestUnload();
    }

    public RenderTarget? GetRenderTexture() => rawImage?.Texture == null ? null : Source?.GetRenderTextureInUse();

    /// <summary>Returns the current image as a JPG in Base64.</summary>
    public string? RenderToBase64()
    {
        if (GetRenderTexture() is not { } texture || Source?.renderCam is not { } camera)
            return null;
        camera.Render();
        return ImageUtil.Encode(texture, ImageFileFormat.JPG, JpgQuality) is { } file ? ImageUtil.ToBase64(file) : null;
    }

    protected override void Destroyed() => Unload();
}
