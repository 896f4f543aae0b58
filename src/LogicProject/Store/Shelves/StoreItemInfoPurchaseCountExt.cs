/*
 * Shows how many purchases of a limited offer are left, or that all are used up.
 */
using Tolvane.TolStore;

namespace Tolvane.Merrowdale.View;

public static class StoreItemInfoPurchaseCountExt
{
    public static void OnInitialize(BaseGame game, BaseGameView gameView, StoreItemInfoPurchaseCount info)
    {
        TolSpecialOffer offer = info.Offer!;
        bool isLimited = offer.maxPurchaseCount > 1;
        info.panel?.SetActive(isLimited && !offer.IsLimitReached());
        // Stays hidden during a cooldown, since the offer can be bought again after it.
        info.purchasedAllPanel?.SetActive(offer.IsLimitReached() && offer.GetCDUntil() <= ServerTime.Utc);
        // With 5 allowed and 2 bought, 3 are left.
        int left = offer.maxPurchaseCount - offer.boughtCount;
        info.countText?.Text = info.numberOnly
            ? new StringParamLoc("{0}", left)
            : new StringParamLoc("Shop/Limit", left, offer.maxPurchaseCount);
    }
}
