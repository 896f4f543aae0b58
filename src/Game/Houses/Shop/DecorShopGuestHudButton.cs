namespace Tolvane.Merrowdale.View;

/// <summary>The guest who keeps the decor shop stands in the garden.</summary>
public class DecorShopGuestHudButton : HeadsUpDisplayButton
{
    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class DecorShopGuestHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);

    protected override void Listen(bool isListening)
    {
        GardenGame?.ModelEventUnitEntered.Set(OnModelEventUnitEntered, isListening);
        GardenGame?.ModelEventUnitExited.Set(OnModelEventUnitExited, isListening);
    }

    private void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventUnitExited(ModelEventUnitExitedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
