/*
 * Leaves setup and the recurring update to hooks that receive the button; the only work done here
 * is unloading the alert anchor.
 */
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the store.</summary>
public class StoreHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(game, gameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
