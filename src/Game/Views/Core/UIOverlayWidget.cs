using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>A part of a panel that works with the game while the panel is open.</summary>
public class UIOverlayWidget : Lantern.Component, IUnloadable
{
    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public void Open(BaseGame game, BaseGameView? gameView)
    {
        (Game, GameView) = (game, gameView);
        OnOpen();
    }

    public virtual void Unload()
    {
        OnUnload();
        (Game, GameView) = (null, null);
    }

    public virtual void OnOpen() { }

    public virtual void OnClose() { }

    public virtual void OnUnload() { }
}
