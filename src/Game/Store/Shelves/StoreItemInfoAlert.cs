/*
 * Hands both setup and unload to hooks, passing itself so they can reach anchorAlert.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class StoreItemInfoAlert : StoreItemInfo
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload() => this.Hook().Call(Game, GameView, this);
}
