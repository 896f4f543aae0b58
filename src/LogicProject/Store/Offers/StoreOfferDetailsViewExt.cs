using Tolvane.Merrowdale.Store;
using Tolvane.TolStore;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class StoreOfferDetailsViewExt
{
    private const int BestOfBox = 3;

    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel)
    {
        TolSpecialOffer offer = panel.Offer!;
        panel.offerInfo!.Initialize(game, gameView, offer);
        if (offer is { desc.term: null, buy: [var only] })
            panel.offerInfo.Find<StoreItemInfoNameDesc>()?.descText?.Text = new StringParamLoc(only.GetLootDescription() ?? "");
        panel.purchaseButton!.GameObject.SetActive(!offer.IsAway());
        OfferPurchase.ShowPrice(game, gameView, panel.purchaseButton, offer.cost, offer.OtherPrice());
        OfferPurchase.LayOut(game, gameView, panel.itemPool!, [.. Goods(game, offer)]);
    }

    /// <summary>
    /// The goods that the panel lists. If the offer is a single box or key, these are the best possible contents of the box: featured ones
    /// first, then the rarest. Of furniture, what the player lacks comes first.
    /// </summary>
    private static IEnumerable<LootChest> Goods(BaseGame game, TolSpecialOffer offer) => offer.buy is [var only]
        && Lootboxes.LootboxKeys.BoxOf(only) is { } box
        ? LootBoxChances.PiecesOf(game, box).OrderByDescending(piece => box.featuredIds?.Contains(piece.Thing.dropType) == true)
        .ThenBy(static piece => piece.Thing.specType == SpecType.HouseDecor ? 0 : piece.Part).Take(BestOfBox)
        .Select(static piece => piece.Thing)
        : offer.buy ?? [];

    /// <summary>
    /// Buys the offer. The player must confirm only if there are two prices, or the price is high; otherwise, the confirmation dialog would
    /// just repeat what this panel shows.
    /// </summary>
    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel)
    {
        TolSpecialOffer offer = panel.Offer!;
        if (offer.OtherPrice() == null && !(offer.cost is { } price && OfferPurchase.IsDear(price)))
            OfferPurchase.Request(game, gameView, offer);
        else
            OfferPurchase.Ask(game, gameView, offer);
    }

    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel,
        ModelEventTolStorePurchasedData data)
    {
        if (data.offerId != panel.Offer?.id)
            return;
        // Only the panel of a limited offer animates the goods here. Otherwise they fly from the offer's card in the shop.
        if (panel is StoreOfferPopupView)
            LootGain.FlyFrom(panel.itemPool!, game, gameView, data.lootResults.Select(static result => result.original));
        panel.RequestClose();
    }

    /// <summary>
    /// Closes the panel if its offer no longer exists, or has changed. It may have ended while the panel was open, or while the computer
    /// slept.
    /// </summary>
    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel,
        ModelEventTolStoreUpdatedData data)
    {
        if (!panel.IsOpen || panel.Offer is not { } offer || OfferPurchase.IsSold(game, offer))
            return;
        panel.RequestClose();
        Panel.Say("Error/NothingThere");
    }
}
