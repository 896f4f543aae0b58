using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A house in a panel, drawn by a camera of its own.</summary>
public class UIHouseRender : Component, IUnloadable
{
    public RenderToUITargetAnchor? anchorRender;

    public RenderTarget? GetRenderTexture() => anchorRender?.Target?.GetRenderTexture();

    /// <summary>The rendered image as Base64 text, to be sent.</summary>
    public string? RenderToBase64() => anchorRender?.Target?.RenderToBase64();

    public virtual void Unload() => anchorRender?.Unload();
}
