using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A house in a panel, drawn by a camera of its own.</summary>
public class UIHouseRender : Component, IUnloadable
{
    public RenderToUITargetAnchor? anchorRender;

    /// <param name="house">None shows the house as its template wishes it to be.</param>
    public void Render(BaseGame game, BaseGameView gameView, string houseTemplateId, bool isShowUnit, House? house) =>
        this.Hook().Call(game, gameView, this, houseTemplateId, isShowUnit, house);

    public RenderTarget? GetRenderTexture() => anchorRender?.Target?.GetRenderTexture();

    /// <summary>The picture as text, to be sent.</summary>
    public string? RenderToBase64() => anchorRender?.Target?.RenderToBase64();

    public virtual void Unload() => anchorRender?.Unload();
}
