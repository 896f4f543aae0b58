using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>A badge on a resource counter. While a boost runs, it shows the factor by which income is multiplied.</summary>
public class ResourceMultiplierView : Component, IUnloadable
{
    public GameObject? panel;
    public Label? multiplierText;

    private Ticker tickFourFPS = Ticker.FourFPS;

    /// <summary>The resource whose counter has this badge. The shipped logic module doesn't use it.</summary>
    public SpecType specType { get; set; }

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

    /// <summary>Updates the badge about four times a second, since no event is raised when a boost ends.</summary>
    protected override void EachFrame()
    {
        if (Game != null && tickFourFPS.Advance(Clock.Delta, out _))
            OnUpdateFourFPS();
    }

    private void OnUpdateFourFPS() => this.Hook().Call(Game, GameView, this);
}
