/*
 * Represents one event's button. Initialize stores the game, view and event ID before it calls the
 * hook, so the hook can read them from the button.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public class LteHudButton : Component, IUnloadable
{
    public UIButton? button;
    public UIAnchor? anchorIcon;
    public Label? timerText;
    public UIAnchor? anchorNew;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? LiveEventId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string liveEventId)
    {
        (Game, GameView, LiveEventId) = (game, gameView, liveEventId);
        this.Hook().Call(game, gameView, this, liveEventId);
    }

    public virtual void Unload()
    {
        anchorIcon?.Unload();
        anchorNew?.Unload();
        // Game and GameView keep their last values until the next Initialize; only the ID is
        // cleared.
        LiveEventId = null;
    }
}
