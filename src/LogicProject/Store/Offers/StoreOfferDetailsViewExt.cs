using System.Numerics;
using Lantern;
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
        LootChest[] goods = [.. Goods(game, offer)];
        foreach (LootChest thing in goods)
            panel.itemPool!.Get<UIChestInfo>()!.Initialize(game, gameView, thing);
        MakeRoom(panel.itemPool!, goods.Length);
    }

    /// <summary>The sheet grows with each further row of goods.</summary>
    private static void MakeRoom(UIObjectPool list, int count)
    {
        if (list.GetComponent<GridLayout>() is not { } grid || list.Transform.Parent is not RectTransform sheet)
            return;
        int furtherRows = (count - 1) / grid.columns;
        sheet.SizeDelta += new Vector2(0, furtherRows * (grid.cellSize.Y + grid.spacing.Y));
    }

    /// <summary>Of a key the best that may lie in its box.</summary>
    private static IEnumerable<LootChest> Goods(BaseGame game, TolSpecialOffer offer) => offer.buy is [var only] && Lootboxes.LootboxKeys.BoxOf(only) is { } box
        ? LootBoxChances.PiecesOf(game, box).OrderBy(static piece => piece.Part).Take(BestOfBox).Select(static piece => piece.Thing)
        : offer.buy ?? [];

    /// <summary>Here everything stands that the question before a purchase would show, but for a choice of how to pay.</summary>
    public static void OnPurchaseButtonClick(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel)
    {
        TolSpecialOffer offer = panel.Offer!;
        if (offer.OtherPrice() == null)
            OfferPurchase.Request(gameView, offer.id);
        else
            OfferPurchase.Ask(game, gameView, offer);
    }

    public static void OnModelEventTolStorePurchased(BaseGame game, BaseGameView gameView, StoreOfferDetailsView panel, ModelEventTolStorePurchasedData data)
    {
        if (data.offerId != panel.Offer?.id)
            return;
        if (panel.Offer.buy != null)
            LootGain.FlyFrom(panel.itemPool!, game, gameView, panel.Offer.buy);
        panel.RequestClose();
    }
}
