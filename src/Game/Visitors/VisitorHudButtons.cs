using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Aunt Truffle is at the door.</summary>
public class InvestorHudButton : HeadsUpDisplayButton
{
    protected override void Listen(bool isListening)
    {
        Game!.ModelEventUnitEntered.Set(OnModelEventUnitEntered, isListening);
        Game.ModelEventUnitExited.Set(OnModelEventUnitExited, isListening);
    }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventUnitExited(ModelEventUnitExitedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}

/// <summary>Somebody offers to quicken the garden.</summary>
public class BoostHudButton : HeadsUpDisplayButton
{
    public BoostType boostType;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class BoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}

/// <summary>A boost that runs: what it does and how long still.</summary>
public class BuffBoostHudButton : HeadsUpDisplayButton
{
    public BoostType boostType;
    public Label? multText, timeText;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView) => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);
}

public class BuffBoostHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    public BoostType boostType;

    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);
}

/// <summary>A crate with one more gardener stands on a floor.</summary>
public class ExtraGardenerHudButton : HeadsUpDisplayButton
{
    public string? CrateFloorId { get; set; }

    public long CrateInstanceId { get; set; }

    protected override void Listen(bool isListening)
    {
        GardenGame?.ModelEventItemDropped.Set(OnModelEventItemDropped, isListening);
        GardenGame?.ModelEventItemRemoved.Set(OnModelEventItemRemoved, isListening);
    }

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    private void OnModelEventItemDropped(ModelEventItemDroppedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventItemRemoved(ModelEventItemRemovedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
