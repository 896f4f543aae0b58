using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The way to the bears of the valley: who helps and for how long, or that somebody would.</summary>
public class NeighborHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;
    public GameObject? timerTextPanel, adsPanel;
    public Label? activeTimerText, inactiveTimerText;

    /// <summary>Who was there when the rules last looked; kept by them.</summary>
    public Neighbor[]? Neighbors { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        anchorAlert?.Unload();
        Neighbors = null;
    }
}
