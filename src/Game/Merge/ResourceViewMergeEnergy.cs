/*
 * Runs the rule of the energy counter about four times a second, driven by EachFrame through a
 * ticker, as long as the game is a HouseGame.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of merge energy, with the time until the next point.</summary>
public class ResourceViewMergeEnergy : ResourceView
{
    public GameObject? timerPanel;
    public Label? timerText;

    private Ticker tickFourFPS = Ticker.FourFPS;

    /// <summary>
    /// Null for any other kind of game, which stops the periodic rule call but not the one in
    /// OnInitialize.
    /// </summary>
    private HouseGame? House => Game as HouseGame;

    private HouseGameView? HouseView => GameView as HouseGameView;

    public virtual void OnUpdateFourFPS()
    {
        if (House != null)
            this.Hook().Call(House, HouseView, this);
    }

    protected override void OnInitialize()
    {
        this.Hook().Call(House, HouseView, this);
        base.OnInitialize();
    }

    protected override void EachFrame()
    {
        if (tickFourFPS.Advance(Clock.Delta, out _))
            OnUpdateFourFPS();
    }
}
