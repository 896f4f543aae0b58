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

    protected override void Listen(bool isListening)
    {
        if (GardenGame is not { } garden)
            return;
        garden.ModelEventUnitEntered.Set(OnModelEventUnitEntered, isListening);
        garden.ModelEventUnitExited.Set(OnModelEventUnitExited, isListening);
    }

    private void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventUnitExited(ModelEventUnitExitedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
