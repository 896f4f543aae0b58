/*
 * Runs the shop's store view: the list of pieces, the buy widget, the countdown and the seller's
 * speech. A click on a piece goes to Try, which previews it and opens the buy widget; buying
 * closes the widget and raises an event, and OnBought refreshes the list. OnUpdateFourFPS drives
 * what depends on time: the change of day, the countdown and the hiding of speech. The store
 * object holds the state between calls.
 */
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIDailyDecorShopStoreViewExt
{
    private const int Lines = 6;
    private const float LineSec = 5;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store)
    {
        store.slotWidget!.Initialize(game, gameView, HouseCategory.DecorShop, HouseDecorType.None);
        store.slotWidget.onDecorClick = id => Try(game, gameView, store, id);
        store.guestUnitInfo?.Initialize(game, gameView, "DailyDecorShopGuestUnitTemplate");
        OnUpdateFourFPS(game, gameView, store);
        Say(store);
    }

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store)
    {
        store.slotWidget?.Unload();
        store.buyWidgetAnchor?.Unload();
        store.guestUnitInfo?.Unload();
    }

    public static void OnUpdateFourFPS(HouseGame? game, HouseGameView gameView, UIDailyDecorShopStoreView store)
    {
        if (game == null)
            return;
        if (game.dailyDecorShopManager.offersWindowId != DecorShop.WindowId(game))
            StartDay(game, store);
        // Clamped at zero in case the window has already ended: with the next one at 1000, time
        // 940 gives 60 and time 1003 gives 0.
        long left = Math.Max(0, DecorShop.NextWindowAt(game) - ServerTime.Unix);
        // The text is rebuilt only when the number of seconds changes, not on each call.
        if (left != store.lastRefreshSecondsShown)
            store.refreshTimer!.timerText!.Text = new StringParamLoc("Word/EndsIn", TimeLeft.Of(TimeSpan.FromSeconds(left)));
        store.lastRefreshSecondsShown = left;
        // A hide time of 0 means that no line is waiting to be hidden. Hush sets it back to 0, so
        // the fade-out starts once per line.
        if (store.guestSpeechHideAt > 0 && Clock.UnscaledTime > store.guestSpeechHideAt)
            Hush(store);
    }

    public static void OnModelEventHouseWatchAdUnlockCountChanged(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store,
        ModelEventHouseWatchAdUnlockCountChangedData data) =>
        store.slotWidget?.Refresh();

    private static void Try(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store, string decorId)
    {
        // A bought piece can't be tried; this check comes first, so no buy widget is created for
        // it.
        if (game.dailyDecorShopManager.IsPurchased(decorId)
            || store.buyWidgetAnchor?.AddOrGetChild<UIHouseDecorBuyWidget>() is not { } widget)
            return;
        store.previewDecorId = decorId;
        DecorShopRoom.Show(gameView, decorId);
        widget.Initialize(game, gameView, decorId);
        widget.costButton?.Initialize(game, gameView, DecorShop.PriceOf(game, decorId));
        widget.onCloseRequested = () => Close(store);
        widget.onBuyRequested = id =>
        {
            // Closing first removes the preview and the widget before the purchase is requested.
            // The event carries only the id, not the price shown.
            Close(store);
            gameView.ViewEventDecorShopPurchaseConfirmed?.Invoke(EventDataPool.instance.GetViewEventDecorShopPurchaseConfirmedData(id));
        };
    }

    internal static void OnBought(string? error)
    {
        // The panel may no longer be open when the result arrives; there is nothing to update
        // then.
        if (OverlaySubView.instance?.GetOpenedOverlay<UIDailyDecorShopOverlay>()?.storeView is not { } store)
            return;
        store.slotWidget?.Refresh();
        if (error == null)
            Say(store);
    }

    /// <summary>Shows the offers of a new day; also called when the day changes while the panel is open.</summary>
    private static void StartDay(HouseGame game, UIDailyDecorShopStoreView store)
    {
        // Drops the piece on trial first, as it belongs to the offers about to be replaced.
        Close(store);
        DecorShop.RefreshOffers(game);
        game.dailyDecorShopManager.lastOpenedWindowId = DecorShop.WindowId(game);
        store.slotWidget?.Refresh();
        Say(store);
    }

    private static void Close(UIDailyDecorShopStoreView store)
    {
        // StartDay also calls this with nothing on trial, so the event is raised only for a set
        // id, which must be checked before it is cleared.
        if (store.previewDecorId != null)
            store.GameView?.ViewEventHouseDecorPreviewRemoveRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorPreviewRemoveRequestedData(HouseType.DecorShop));
        store.previewDecorId = null;
        store.buyWidgetAnchor?.Unload();
    }

    /// <summary>Lets the seller say a random line. No line is repeated before all have been said.</summary>
    private static void Say(UIDailyDecorShopStoreView store)
    {
        string[] fresh = [.. Enumerable.Range(1, Lines).Select(static i => "DecorShop/Line" + i)
            .Where(l => !store.usedSpeechKeys.Contains(l))];
        // After six lines the seventh call only empties the list and says nothing; the eighth can
        // pick from all six again.
        if (fresh.Length == 0)
        {
            store.usedSpeechKeys.Clear();
            return;
        }
        string line = fresh[GlobalRandom.Range(0, fresh.Length)];
        store.usedSpeechKeys.Add(line);
        store.guestSpeechText?.Text = CommonUtil.LString(line);
        store.guestSpeechHideAt = (float)Clock.UnscaledTime + LineSec;
        if (store.guestSpeechCanvasGroup is { } bubble)
            Tween.Fade(bubble, 1, 0.2f);
        AudioTrigger.PlaySound("voice");
    }

    private static void Hush(UIDailyDecorShopStoreView store)
    {
        store.guestSpeechHideAt = 0;
        if (store.guestSpeechCanvasGroup is { } bubble)
            Tween.Fade(bubble, 0, 0.3f);
    }
}
