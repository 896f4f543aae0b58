using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

public static class StoreItemCellExt
{
    public static void Initialize(BaseGame game, BaseGameView gameView, StoreItemCell cell, TolSpecialOffer offer)
    {
        cell.itemInfo!.Initialize(game, gameView, offer);
        bool isOver = offer.IsAway();
        cell.purchasedPanel!.SetActive(isOver);
        cell.costButton!.GameObject.SetActive(!isOver);
        OfferPurchase.ShowPrice(game, gameView, cell.costButton, offer.cost, offer.OtherPrice());
        cell.costButton.onClick = () => OfferPurchase.Ask(game, gameView, offer);
    }

    public static void Refresh(BaseGame game, BaseGameView gameView, StoreItemCell cell) => cell.costButton!.Refresh(game, gameView);

    /// <summary>Called when the player taps the card: opens the offer's details. Only the card's price button buys the offer.</summary>
    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreItemCell cell) =>
        OfferPurchase.ShowDetails(game, gameView, cell.Offer!);

    /// <summary>After a purchase, lets the goods fly out of the offer's card. Boxes are left out, since they are opened at once.</summary>
    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreItemCell cell,
        ModelEventTolStorePurchasedData data)
    {
        if (data.offerId == cell.Offer?.id && cell.GameObject.IsActive)
            LootGain.FlyFrom(cell, game, gameView,
                data.lootResults.Select(static result => result.original).Where(static chest => chest.specType != SpecType.Lootbox));
    }
}
