namespace Tolvane.Merrowdale.View;

/// <summary>The guest waves from the garden while there is something new in the shop.</summary>
public static class DecorShopGuestHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, DecorShopGuestHudButton button) =>
        gameView.ViewEventDecorShopOverlayOpen?.Invoke(
            EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
}
