/*
 * Shows the decor step of a request and leaves its content to the rules. It adds the event for
 * newly created decor to those that the base subscribes, and unloads its own widgets without
 * calling a rule.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lists the decor that a requested house still lacks, with the button that hands the house over.</summary>
public class UIHouseRequestDecorSelectView : UIHouseView
{
    public Label? descText;
    public UIButton? completeButton;
    public UIHouseDecorSlotWidget? slotWidget;
    public UIAnchor? anchorBuyWidget;

    public UIHouseDecorBuyWidget? BuyWidget { get; set; }

    public override void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        // Runs while the game is still set and its events are still subscribed, because the base
        // detaches them only after OnUnload.
        slotWidget?.Unload();
        anchorBuyWidget?.Unload();
        BuyWidget = null;
    }

    public override void OnHouseDecorEditEnd() => this.Hook().Call(Game, GameView, this);

    public override void OnModelEventHouseDecorInstanceCreated(ModelEventHouseDecorInstanceCreatedData data)
    {
        base.OnModelEventHouseDecorInstanceCreated(data);
        this.Hook().Call(Game, GameView, this, data);
    }

    protected override void Listen(bool isListening)
    {
        base.Listen(isListening);
        // The base Listen leaves this event out. Game is set here, as the base calls Listen only
        // while it has a game.
        Game!.ModelEventHouseDecorInstanceCreated.Set(OnModelEventHouseDecorInstanceCreated, isListening);
    }
}
