namespace Tolvane.Merrowdale.View;

/// <summary>Anchor that shows the <see cref="PetTowerHudButton"/> while the player can climb the tower.</summary>
public class PetTowerHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
