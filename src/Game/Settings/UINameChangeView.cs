/*
 * Connects the name display to a game and its view. Initialize stores both and starts the event
 * bindings before it calls the hook; Unload stops the bindings and clears both.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The player's name, with a button that opens the dialog to change it.</summary>
public class UINameChangeView : Component, IUnloadable
{
    public Label? nameText;
    public UIButton? editButton;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this);
    }

    public void Unload()
    {
        EventBinding.Stop(this);
        (Game, GameView) = (null, null);
    }

    /// <summary>
    /// Covers a destroyed component that nobody unloaded; after an earlier Unload, it runs a second
    /// time.
    /// </summary>
    protected override void Destroyed() => Unload();
}
