namespace Tolvane.Merrowdale.View;

/// <summary>Shows that a visitor offers a boost.</summary>
public class BoostHudButton : HeadsUpDisplayButton
{
    public BoostConfirmDialog.BoostType boostType;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);
}
