namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pets' tower while it stands.</summary>
public class PetTowerHudButton : RuledHudButton
{
    protected override HookRef Rule(string method) => this.Hook(method);
}

/// <summary>It stands there while somebody may climb it.</summary>
public class PetTowerHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}
