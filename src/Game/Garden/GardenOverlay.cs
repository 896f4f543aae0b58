using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A panel that works with the garden from its opening to its unload.</summary>
public abstract class GardenOverlay : UIOverlay
{
    public GardenGame? Game { get; private set; }

    public GardenGameView? GameView { get; private set; }

    public override void OnUnload()
    {
        if (Game != null)
        {
            Hearing.Set(this, Game, GameView, isListening: false);
            Listen(isListening: false);
        }
        Release();
        (Game, GameView) = (null, null);
    }

    protected void Bind(GardenGame game, GardenGameView gameView)
    {
        (Game, GameView) = (game, gameView);
        Hearing.Set(this, game, gameView, isListening: true);
        Listen(isListening: true);
    }

    /// <summary>Subscribes to what the panel shows, and later unsubscribes from the same.</summary>
    protected virtual void Listen(bool isListening) { }

    /// <summary>Lets go of what the panel holds besides the garden.</summary>
    protected virtual void Release() { }
}
