/*
 * Opens, runs and closes the shop panel. Open refreshes the offers and then shows the panel, whose
 * Initialize records the current window as opened, sets up the store view and builds the preview
 * room. OnUnload takes these down again, and the isOverlayOpen flag is true in between.
 */
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of the daily furniture shop.</summary>
public static class UIDailyDecorShopOverlayExt
{
    internal static void Open(HouseLogicContext context)
    {
        if (context.View is not { } view)
            return;
        // Refreshed before the panel opens, so that its list is filled from current offers.
        DecorShop.RefreshOffers(context.Game);
        Panel.Open<UIDailyDecorShopOverlay>("houses/shop", shop => shop.Initialize(context.Game, view));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        game.dailyDecorShopManager.lastOpenedWindowId = DecorShop.WindowId(game);
        Counter?.isOverlayOpen = true;
        shop.anchorResourceList?.AddOrGetChild<ResourceViewList>()?.Initialize(game, gameView);
        shop.storeView!.Initialize(game, gameView, HouseCategory.DecorShop);
        DecorShopRoom.Build(game, gameView, shop);
    }

    public static void OnUpdateFourFPS(HouseGame? game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        if (game != null)
            shop.storeView?.OnUpdateFourFPS();
    }

    public static void OnCloseButtonClick(HouseGame game, HouseGameView gameView, UIDailyDecorShopOverlay shop) => shop.RequestClose();

    public static void OnUnload(HouseGame? game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        if (game == null)
            return;
        Counter?.isOverlayOpen = false;
        // Comes before the store view is unloaded, since Close still writes to storeView.
        DecorShopRoom.Close(game, gameView, shop);
        shop.storeView?.Unload();
        shop.anchorResourceList?.Unload();
    }

    /// <summary>
    /// Null when there is no game mode instance; setting the flag is then skipped.
    /// </summary>
    private static DailyDecorShopHouseAISubController? Counter =>
        Core.GameModes.instance?.houseGameAI.GetAISubController<DailyDecorShopHouseAISubController>();
}
