using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pass of the season.</summary>
public class BattlePassHudButton : HeadsUpDisplayButton
{
    public Label? timerText;
    public UIAnchor? anchorAlert, anchorNew;

    public string? BattlePassId { get; set; }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload()
    {
        anchorAlert?.Unload();
        anchorNew?.Unload();
        BattlePassId = null;
    }
}
