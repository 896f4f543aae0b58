using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens the panel about the player's bears.</summary>
public class BearsHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    /// <summary>Shows how long the visiting neighbours will stay. Hidden while there are none.</summary>
    public GameObject? timerPanel;
    public Label? timerText;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
