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

    /// <summary>Of a key what its box is named for, or else the best that may lie in it.</summary>
    private static IEnumerable<LootChest> Goods(BaseGame game, TolSpecialOffer offer) => offer.buy is [var only]
        && Lootboxes.LootboxKeys.BoxOf(only) is { } box
        ? LootBoxChances.PiecesOf(game, box).OrderByDescending(piece => box.featuredIds?.Contains(piece.Thing.dropType) == true)
        .ThenBy(static piece => piece.Part).Take(BestOfBox).Select(static piece => piece.Thing)
        : offer.buy ?? [];

    /// <summary>
    /// Here everything stands that the question before a purchase would show, but for a choice of how to pay, and what something dear would
    /// leave.
    /// </summary>
    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel)
    {
        TolSpecialOffer offer = panel.Offer!;
        if (offer.OtherPrice() == null && !(offer.cost is { } price && OfferPurchase.IsDear(price)))
            OfferPurchase.Request(gameView, offer.id);
        else
            OfferPurchase.Ask(game, gameView, offer);
    }

    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel,
        ModelEventTolStorePurchasedData data)
    {
        if (data.offerId != panel.Offer?.id)
            return;
        // Elsewhere there is a card below, from which it flies.
        if (panel is StoreOfferPopupView)
            LootGain.FlyFrom(panel.itemPool!, game, gameView, data.lootResults.Select(static result => result.original));
        panel.RequestClose();
    }

    /// <summary>A market may end, or a computer sleep, while its parcel is looked at.</summary>
    public static void OnModelEventTolStoreUpdated(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel,
        ModelEventTolStoreUpdatedData data)
    {
        if (!panel.IsOpen || panel.Offer is not { } offer || game.storeManager.tolStoreData?.GetOfferById(offer.id) != null)
            return;
        panel.RequestClose();
        Panel.Say("Error/NothingThere");
    }
}
