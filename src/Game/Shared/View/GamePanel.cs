using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A panel that works with a game from its binding to its unload. It lets go of the game even when its rules fail.</summary>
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
                Hearing.Stop(this);
                Listen(isListening: false);
                (Game, GameView) = (null, null);
            }
        }
        base.OnUnload();
    }

    protected void Bind(TGame? game, TGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Start(this, game, gameView);
        Listen(isListening: true);
    }

    /// <summary>Subscribes to what no rule can name, and later unsubscribes from the same.</summary>
    protected virtual void Listen(bool isListening) { }

    /// <summary>The last moment with a game: lets go of what the panel holds besides it.</summary>
    protected virtual void Unloading() { }
}
