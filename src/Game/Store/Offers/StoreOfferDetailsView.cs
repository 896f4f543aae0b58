using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Panel about one offer, with everything that it contains.</summary>
public class StoreOfferDetailsView : GamePanel<BaseGame, BaseGameView>
{
    public StoreItemInfo? offerInfo;
    public UICostButton? purchaseButton;
    public UIObjectPool? itemPool;

    /// <summary>Anchors for the offer's items. Not used by the shipped logic module, which uses <see cref="itemPool"/>.</summary>
    public UIAnchor?[] anchorItems = [];

    public TolSpecialOffer? Offer { get; private set; }

    public void Initialize(BaseGame game, BaseGameView gameView, TolSpecialOffer offer)
    {
        Offer = offer;
        Bind(game, gameView);
        OnInitialize();
    }

    public virtual void OnInitialize() => this.Hook().Call(Game, GameView, this);

    public override void OnUnload()
    {
        offerInfo?.Unload();
        itemPool?.ReleaseAll();
        purchaseButton?.Unload();
        foreach (UIAnchor? anchor in anchorItems)
            anchor?.Unload();
        Offer = null;
        base.OnUnload();
    }
}
