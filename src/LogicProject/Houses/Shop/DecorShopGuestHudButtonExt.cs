namespace Tolvane.Merrowdale.View;

/// <summary>HUD button that opens the furniture shop from the garden. Hidden once the player has seen the current offers.</summary>
public static class DecorShopGuestHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, DecorShopGuestHudButton button) =>
        gameView.ViewEventDecorShopOverlayOpen?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
}
