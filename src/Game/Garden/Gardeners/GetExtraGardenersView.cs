using Lantern;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel of a crate that stands on a floor: shows the additional gardener in it, and the prices for opening it.</summary>
public class GetExtraGardenersView : GamePanel<GardenGame, GardenGameView>
{
    public UIUnitInfo? unitInfo;
    public Label? descText;
    public UICostButton[] costButtons = [];

    /// <summary>The button of the first price, and its text.</summary>
    public UICostButton? costButton => costButtons.FirstOrDefault();

    public Label? buttonText => costButton?.buttonText;

    public Action? AcceptCallback { get; private set; }

    /// <summary>Called when the player closes the panel without accepting the offer.</summary>
    public Action? RejectCallback { get; set; }

    /// <summary>Index of the price that the player chose.</summary>
    public int ChosenCost { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, string unitTemplateId, int unitCount, Action acceptCallback,
        Action rejectCallback)
    {
        (AcceptCallback, RejectCallback) = (acceptCallback, rejectCallback);
        Bind(game, gameView);
        foreach (UICostButton button in costButtons)
            button.onClick = OnConfirmButtonClick;
        this.Hook().Call(game, gameView, this, unitTemplateId, unitCount);
    }

    public override void OnClose()
    {
        base.OnClose();
        this.Hook().Call(Game, GameView, this);
    }

    private void OnConfirmButtonClick() => this.Hook().Call(Game, GameView, this);

    protected override void Unloading()
    {
        unitInfo?.Unload();
        foreach (UICostButton button in costButtons)
            button.Unload();
        (AcceptCallback, RejectCallback) = (null, null);
    }
}
