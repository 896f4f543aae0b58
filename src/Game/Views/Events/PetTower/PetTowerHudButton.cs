/*
 * Forwards the pet tower button's setup, updates and clicks to hooks, each after the base class
 * has done its part. The anchor beside it asks a hook whether the button is to be displayed, and
 * tells hooks when units enter or leave the garden.
 */
namespace Tolvane.Merrowdale.View;

/// <summary>Leads to the pets' tower while it stands.</summary>
public class PetTowerHudButton : HeadsUpDisplayButton
{
    public override void OnInitialize()
    {
        base.OnInitialize();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    public override void OnUpdateFourFPS(BaseGame game, BaseGameView gameView)
    {
        base.OnUpdateFourFPS(game, gameView);
        this.Hook().Call(GardenGame, GardenGameView, this);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        this.Hook().Call(GardenGame, GardenGameView, this);
    }
}

public class PetTowerHudButtonAnchor : HeadsUpDisplayButtonAnchor
{
    /// <summary>
    /// Passes false in as the answer to begin with, so a hook has to say yes.
    /// </summary>
    public override bool IsDisplayButton() => this.Hook().Ask(false, GardenGame, GardenGameView, this);

    protected override void Listen(bool isListening)
    {
        // Outside a garden game there are no such events, so nothing is subscribed or released.
        if (GardenGame is not { } garden)
            return;
        garden.ModelEventUnitEntered.Set(OnModelEventUnitEntered, isListening);
        garden.ModelEventUnitExited.Set(OnModelEventUnitExited, isListening);
    }

    private void OnModelEventUnitEntered(ModelEventUnitEnteredData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);

    private void OnModelEventUnitExited(ModelEventUnitExitedData data) => this.Hook().Call(GardenGame, GardenGameView, this, data);
}
