/*
 * Runs a hook at each stage of the panel's life: Initialize, opening, the recurring update and
 * closing. Both kinds of update also go to tabWidget, which passes them to its current page. Event
 * binding lasts from Initialize to OnUnload.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The store's panel. It shows the offers and sends the purchase requests; the rules handle them.</summary>
public class StoreView : UIOverlay
{
    public StoreTabWidget? tabWidget;
    public UIAnchor?[] tabAlerts = [];

    /// <summary>Label that shows how much play money the player has.</summary>
    public Label? jarText;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, string? offerId)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, Game!, GameView);
        this.Hook().Call(game, gameView, this, offerId);
    }

    public override void OnOpen()
    {
        base.OnOpen();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        tabWidget?.OnUpdate(deltaTime);
    }

    public override void OnUpdateFourFPS()
    {
        base.OnUpdateFourFPS();
        tabWidget?.OnUpdateFourFPS();
        // The tabs are updated in any case, but the hook needs a game, which is missing before
        // Initialize and after OnUnload.
        if (Game != null)
            this.Hook().Call(Game, GameView, this);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    public override void OnUnload()
    {
        // Unbinds before the game is cleared, so that no event arrives at a panel without one.
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
        tabWidget?.Unload();
        foreach (UIAnchor? alert in tabAlerts)
            alert?.Unload();
        base.OnUnload();
    }
}
