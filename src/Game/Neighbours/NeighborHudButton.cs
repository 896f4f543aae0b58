using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the list of neighbours. Shows how long the invited ones stay, or that the player can invite some.</summary>
public class NeighborHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;
    public GameObject? timerTextPanel, adsPanel;
    public Label? activeTimerText, inactiveTimerText;

    /// <summary>The invited neighbours. Not used by the shipped logic module.</summary>
    public Neighbor[]? Neighbors { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        anchorAlert?.Unload();
        Neighbors = null;
    }
}
