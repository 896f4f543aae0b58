using Lantern;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One offer in a list: what it is, and the button that buys it.</summary>
public class StoreItemCell : EnhancedGridCell
{
    public StoreItemInfo? itemInfo;
    public UIButton? purchaseButton;
    public UICostButton? costButton;
    public GameObject? purchasedPanel;

    public BaseGame? Game { get; private set; }

    public BaseGameView? GameView { get; private set; }

    public TolSpecialOffer? Offer { get; private set; }

    /// <summary>Called with the offer's ID. Not used by the shipped logic module.</summary>
    public Action<string>? onPurchaseRequested { get; set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOffer offer)
    {
        (Game, GameView, Offer) = (game, gameView, offer);
        EventBinding.Start(this, game, gameView);
        this.Hook().Call(game, gameView, this, offer);
    }

    public override void Refresh() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        itemInfo?.Unload();
        costButton?.Unload();
        EventBinding.Stop(this);
        (Game, GameView, Offer, onPurchaseRequested) = (null, null, null, null);
        base.OnUnload();
    }
}
