using Tolvane.Merrowdale.Store;
using Tolvane.Merrowdale.View;
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Sells the shop's offers. Right before the payment, checks that the offer is still available: it may have ended while the shop was open.
/// </summary>
public static class TolStoreGardenAISubControllerExt
{
    public static void OnFirstUpdate(TolStoreGardenAISubController feature, GardenLogicContext context) =>
        ForceGenerateStore(feature, context);

    public static void OnUpdateFourFPS(TolStoreGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        if (ShopOffers.NeedsUpdate(context.Game))
            ForceGenerateStore(feature, context);
        DeliverLate(feature, context);
    }

    public static void ForceGenerateStore(TolStoreGardenAISubController feature, GardenLogicContext context)
    {
        context.Game.UpdateStoreData(ShopOffers.LayOut(context.Game));
        feature.isInit = true;
    }

    /// <summary>Buys an offer for its price in the given currency. With None, takes its main price.</summary>
    internal static void PurchaseWith(this TolStoreGardenAISubController feature, string offerId, SpecType payWith)
    {
        feature.payWith = payWith;
        feature.Purchase(offerId);
    }

    public static void Purchase(TolStoreGardenAISubController feature, GardenLogicContext context, string offerId)
    {
        SpecType payWith = feature.payWith;
        feature.payWith = SpecType.None;
        if (context.Game.storeManager.tolStoreData?.GetOfferById(offerId) is not { } offer)
        {
            Panel.Say("Error/NothingThere");
            return;
        }
        if (offer.IsAway() || !offer.IsOfUse(context.Game))
            return;
        LootChest? price = offer.PriceIn(payWith);
        LootChest[] goods = (price is { specType: SpecType.WatchAd } ? offer.buyWithAds : offer.buy) ?? [];
        if (price is { specType: SpecType.IAP_PRODUCT })
            Counter.Buy(price, _ => HandOver(feature, context, offer, goods));
        else
            Payment.Pay(context, price, AnalyticsSource.Store_Special, offerId, error =>
            {
                if (error == null)
                    HandOver(feature, context, offer, goods);
                else
                    Panel.Say(error);
            });
    }

    /// <summary>Grants a product that was paid for, but not delivered because the game was closed.</summary>
    public static bool HandleIAPPurchase(TolStoreGardenAISubController feature, GardenLogicContext context, string productId)
    {
        if (TolStoreTemplate.GetTemplate()?.GetIAPProductById(productId) is not { } product)
            return false;
        TolSpecialOffer? offer = context.Game.storeManager.tolStoreData?.GetAllOfferSets().SelectMany(static sets => sets ?? [])
            .Select(set => set.FindOfferByIAPProductId(productId)).FirstOrDefault(static o => o != null);
        // If the offer has ended since the payment, create it again from the table, so that the player also gets its extra goods.
        offer ??= OfferRow.Selling(product) is { } row ? row.For(context.Game, row.Id) : null;
        offer ??= new TolSpecialOffer { id = product.key, cost = product.ToLootChest(), buy = [.. product.loots!.OfType<LootChest>()] };
        HandOver(feature, context, offer, offer.buy ?? []);
        return true;
    }

    public static void RejectLastChanceOffer(this TolStoreGardenAISubController feature, string offerId)
    {
        GardenLogicContext context = feature.Garden;
        context.Game.storeManager.expiredOffers[offerId] = ServerTime.Unix;
        ForceGenerateStore(feature, context);
    }

    public static void OnPopupOfferShown(this TolStoreGardenAISubController feature, string offerId, bool isAuto)
    {
        GardenLogicContext context = feature.Garden;
        context.Game.storeManager.lastOfferPopupAt[offerId] = ServerTime.Unix;
        context.Game.storeManager.OnShowOfferPopupThisSession(offerId,
            context.Game.storeManager.tolStoreData?.GetOfferSetByOfferId(offerId)?.id);
        context.Game.ModelEventOfferShown.Invoke(EventDataPool.instance.GetModelEventOfferShownData(offerId));
    }

    private static void HandOver(TolStoreGardenAISubController feature, GardenLogicContext context, TolSpecialOffer offer,
        LootChest[] goods)
    {
        using var steps = new SaveLock("STORE");
        GardenGame game = context.Game;
        game.storeManager.IncPurchaseCount(offer.id, 1);
        SalesOfEvents.CountPurchase(game, offer.id);
        if (offer.cdSec > 0)
            game.storeManager.SetOfferStatus(offer.id, ServerTime.Unix, ServerTime.Unix + offer.cdSec);
        var source = offer.cost is { specType: SpecType.IAP_PRODUCT } ? AnalyticsSource.Store_IAP : AnalyticsSource.Store_Special;
        List<LootResult> got = Counter.Give(game, goods, source, offer.id);
        game.ModelEventTolStorePurchased.Invoke(EventDataPool.instance.GetModelEventTolStorePurchasedData(offer.id, got));
        ForceGenerateStore(feature, context);
    }

    /// <summary>
    /// Grants a purchase that was paid for but not delivered yet. First asks the features that sell products of their own; a product that
    /// none of them recognizes belongs to the shop.
    /// </summary>
    private static void DeliverLate(TolStoreGardenAISubController feature, GardenLogicContext context)
    {
        if (TolStoreSubManager.instance is { } counter && counter.GetPurchaseAwaitingRestore() is { } order)
            Deliver(feature, context, counter, order.ProductId);
    }

    private static void Deliver(TolStoreGardenAISubController feature, GardenLogicContext context, TolStoreSubManager counter,
        string productId) =>
        counter.BeginPurchaseRestoreProcess(productId, result =>
        {
            if (!result.IsError && !Array.Exists(context.Ai.aiSubControllers,
                other => other != feature && other.HandleIAPPurchase(productId))
                && !EndlessOfferGardenAISubControllerExt.Of(context).HandleIAPPurchase(productId))
                feature.HandleIAPPurchase(productId);
        });
}
