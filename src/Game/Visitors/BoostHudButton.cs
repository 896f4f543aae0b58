namespace Tolvane.Merrowdale.View;

/// <summary>Button that opens a visitor's offer of a boost.</summary>
public class BoostHudButton : HeadsUpDisplayButton
{
    public BoostConfirmDialog.BoostType boostType;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
