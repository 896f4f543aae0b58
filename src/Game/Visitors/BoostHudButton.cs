namespace Tolvane.Merrowdale.View;

/// <summary>Somebody offers to quicken the garden.</summary>
public class BoostHudButton : HeadsUpDisplayButton
{
    public BoostConfirmDialog.BoostType boostType;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
