/*
 * Compares on each update whether the seller should be there with whether he is, and acts only on
 * a difference. The shop counts as seen once its overlay stores the current window id, which makes
 * IsFresh false and sends him away.
 */
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.AI;

/// <summary>Lets the furniture seller wait in the lounge until the player has seen today's offers.</summary>
public static class DailyDecorShopGardenAISubControllerExt
{
    private const string Seller = "DailyDecorShopGuestUnitTemplate";

    /// <summary>
    /// Start without a guest, so that the first update can call one.
    /// </summary>
    public static void Initialize(DailyDecorShopGardenAISubController feature, GardenLogicContext context) =>
        feature.liveGuestInstanceId = -1;

    public static void OnUpdateFourFPS(DailyDecorShopGardenAISubController feature, GardenLogicContext context, float deltaTime)
    {
        bool isWanted = HouseGate.IsOpen(context.Game) && DecorShop.IsFresh(context.Game);
        if (isWanted == (context.Game.GetUnit(feature.liveGuestInstanceId) != null))
            return;
        if (!isWanted)
        {
            Visit.End(context, ref feature.liveGuestInstanceId);
            return;
        }
        // If no visitor comes now, the id stays as it is and the next update tries again.
        if (Arrivals.VisitInTurn(context, Seller) is not { } seller)
            return;
        seller.SetUnitState(new UnitStateDecorShopGuestWaitForClick());
        feature.liveGuestInstanceId = seller.instanceId;
    }

    internal static void OpenShop(GardenLogicContext context) =>
        context.View?.ViewEventDecorShopOverlayOpen?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
}
