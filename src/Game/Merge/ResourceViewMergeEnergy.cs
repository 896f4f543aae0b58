using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>The counter of merge energy, with the time until the next point.</summary>
public class ResourceViewMergeEnergy : ResourceView
{
    public GameObject? timerPanel;
    public Label? timerText;

    private float nextUpdateAt_;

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
        if ((nextUpdateAt_ -= Clock.Delta) > 0)
            return;
        nextUpdateAt_ = GlobalRandom.Range(0.15f, 0.35f);
        OnUpdateFourFPS();
    }
}
