using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

/// <summary>From a price button to the purchase. What costs something is asked about once.</summary>
internal static class OfferPurchase
{
    internal static void Ask(BaseGame game, BaseGameView gameView, TolSpecialOffer offer)
    {
        if (offer.cost == null)
            Request(gameView, offer.id);
        else
            Confirm(game, gameView, offer.id, offer.cost, offer.buy ?? [], () => Request(gameView, offer.id));
    }

    internal static void ShowDetails(BaseGame game, BaseGameView gameView, TolSpecialOffer offer) =>
        Panel.Open<StoreOfferDetailsView>("store/details", panel => panel.Initialize(game, gameView, offer));

    /// <summary>Shows what is bought and what it costs; the button beside it leaves everything as it is.</summary>
    internal static StoreBuyConfirmDialog? Confirm(BaseGame game, BaseGameView gameView, string buyId, LootChest price, IEnumerable<LootChest> goods, Action accept) =>
        Panel.Open<StoreBuyConfirmDialog>("store/confirm", dialog =>
        {
            dialog.BuyId = buyId;
            foreach (LootChest chest in goods)
                dialog.offerItemInfoPool!.Get<UIChestInfo>()!.Initialize(game, gameView, chest);
            dialog.buyButton!.Initialize(game, gameView, price);
            dialog.AcceptCallback = () =>
            {
                dialog.RequestClose();
                accept();
            };
        });

    internal static void ShowPrice(BaseGame game, BaseGameView gameView, UICostButton button, LootChest? price)
    {
        button.Initialize(game, gameView, price);
        button.buttonText!.Text = price == null ? CommonUtil.LString("Word/Free") : "";
    }

    private static void Request(BaseGameView gameView, string offerId) =>
        gameView.ViewEventTolStorePurchaseRequested?.Invoke(EventDataPool.instance.GetViewEventTolStorePurchaseRequestedData(offerId));
}
