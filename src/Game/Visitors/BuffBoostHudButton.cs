using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Button that shows an active boost: its effect and the time left.</summary>
public class BuffBoostHudButton : HeadsUpDisplayButton, IHasTooltip
{
    public BoostConfirmDialog.BoostType boostType;
    public Label? multText, timeText;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);
}
