using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A panel over the game that belongs to the houses. It lets go of the game even when its rules fail.</summary>
public abstract class HousePanel : UIOverlay
{
    public HouseGame? Game { get; private set; }

    public HouseGameView? GameView { get; private set; }

    public override void OnUnload()
    {
        if (Game != null)
        {
            try { Unloading(); }
            finally
            {
                Hearing.Set(this, Game, GameView, isListening: false);
                Listen(isListening: false);
                (Game, GameView) = (null, null);
            }
        }
        base.OnUnload();
    }

    protected void Bind(HouseGame game, HouseGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Set(this, game, gameView, isListening: true);
        Listen(isListening: true);
    }

    protected virtual void Listen(bool isListening) { }

    /// <summary>The last moment with a game.</summary>
    protected virtual void Unloading() { }
}
