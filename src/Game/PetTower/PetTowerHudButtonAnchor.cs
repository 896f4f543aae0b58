namespace Tolvane.Merrowdale.View;

/// <summary>It stands there while somebody may climb it.</summary>
public class PetTowerHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
