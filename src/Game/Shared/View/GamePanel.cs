using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Base class of panels that are bound to a game until they are unloaded. A panel releases the game even if its rules throw.
/// </summary>
public abstract class GamePanel<TGame, TGameView> : UIOverlay
    where TGame : BaseGame
    where TGameView : BaseGameView
{
    public TGame? Game { get; private set; }

    public TGameView? GameView { get; private set; }

    public override void OnUnload()
    {
        if (Game is { } game)
        {
            try { Unloading(); }
            finally
            {
                EventBinding.Stop(this);
                Listen(isListening: false);
                (Game, GameView) = (null, null);
            }
        }
        base.OnUnload();
    }

    protected void Bind(TGame? game, TGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        EventBinding.Start(this, game, gameView);
        Listen(isListening: true);
    }

    /// <summary>
    /// Subscribes to the events that this class handles itself, or unsubscribes from them. <see cref="EventBinding"/> subscribes the rules.
    /// </summary>
    protected virtual void Listen(bool isListening) { }

    /// <summary>Called when the panel is unloaded, while it is still bound to the game. Subclasses release here what they hold.</summary>
    protected virtual void Unloading() { }
}
