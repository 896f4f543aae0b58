using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Shows a house in a panel. The house is drawn by a camera of its own.</summary>
public class UIHouseRender : Component, IUnloadable
{
    public RenderToUITargetAnchor? anchorRender;

    public RenderTarget? GetRenderTexture() => anchorRender?.Target?.GetRenderTexture();

    /// <summary>Returns the rendered image as Base64 text, so that it can be sent to the backend.</summary>
    public string? RenderToBase64() => anchorRender?.Target?.RenderToBase64();

    public virtual void Unload() => anchorRender?.Unload();
}
