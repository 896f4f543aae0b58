/*
 * Ties a button to one festival. Initialize stores the context, starts the event bindings and
 * calls the hook; Unload stops the bindings, empties the three anchors and forgets the festival
 * ID.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The button that opens the festival's panel, with the time left.</summary>
public class FestivalHudButton : Component, IUnloadable
{
    public UIButton? button;
    public UIAnchor? anchorIcon, anchorAlert, anchorNew;
    public Label? timerText;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public string? FestivalId { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string festivalId)
    {
        (Game, GameView, FestivalId) = (game, gameView, festivalId);
        // The properties are set before this, so that bound handlers and the hook find the game,
        // view and ID in place.
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, festivalId);
    }

    public void Unload()
    {
        EventBinding.Stop(this);
        anchorIcon?.Unload();
        anchorAlert?.Unload();
        anchorNew?.Unload();
        FestivalId = null;
    }
}
