namespace Tolvane.Merrowdale.View;

public class BoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
