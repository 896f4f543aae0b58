/*
 * Leaves the button's set-up and its periodic refresh to rules called through Hook, and keeps just
 * the alert test and the unloading of its anchors here.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button in the garden that opens the challenge of the day.</summary>
public class ChallengeHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorIcon, anchorAlert, anchorAlertSmall;
    public Label? timerText;

    /// <summary>
    /// True exactly while the large alert anchor holds a child; an unset anchor, or a child of the
    /// small one, gives false.
    /// </summary>
    public override bool HasAlert => anchorAlert is { IsHaveChild: true };

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorAlertSmall?.Unload();
    }
}
