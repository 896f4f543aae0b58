/*
 * Keeps the daily offers current from the house's updates and sells them through DecorPurchase at
 * the shop's own price. RefreshOffers returns early while the window id is the same, so it can be
 * called on every update.
 */
using Tolvane.Merrowdale.Houses;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>Picks new offers each day, and sells each piece once.</summary>
public static class DailyDecorShopHouseAISubControllerExt
{
    public static void OnFirstUpdate(DailyDecorShopHouseAISubController feature, HouseLogicContext context) =>
        OnUpdateFourFPS(feature, context, 0);

    public static void OnUpdateFourFPS(DailyDecorShopHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        // Replace the offers only while the player isn't looking at them.
        if (!feature.isOverlayOpen && HouseGate.IsOpen(context.Game))
            DecorShop.RefreshOffers(context.Game);
    }

    internal static void Buy(HouseLogicContext context, string decorId)
    {
        DailyDecorShopManager shop = context.Game.dailyDecorShopManager;
        // Ignores pieces that aren't offered today or are already sold.
        if (shop.FindOffer(decorId) is not { isPurchased: false })
            return;
        DecorPurchase.Buy(context, decorId, DecorShop.PriceOf(context.Game, decorId), AnalyticsSource.DecorShop_Unlock, (error, hearts) =>
        {
            HouseCeremonies.ShowBought(error, hearts);
            if (error == null)
            {
                // An unfinished series of tea breaks arrives as an error, so the offer stays open.
                shop.MarkPurchased(decorId);
                Wishes.Share(context.Game, decorId);
            }
            // Comes last, so that the redrawn list already shows the piece as sold.
            UIDailyDecorShopStoreViewExt.OnBought(error);
        });
    }
}
