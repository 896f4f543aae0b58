/*
 * Shows the daily offers in an overlay and turns a click on a piece into a purchase request.
 * Opening it marks the current window as seen, pauses the background refresh and builds the shop
 * room; the store view then fills the list and runs the countdown and the guest's speech. A click
 * opens a buy widget with a preview, and confirming raises an event. OnBought redraws the list
 * after each attempt, and unloading the overlay lets the background refresh run again.
 */
using System.Collections;
using Lantern;
using Tolvane.Audio;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Houses;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The rows of the shop: a header for each style, then its pieces.</summary>
internal static class DecorShopWindow
{
    /// <summary>
    /// Fills two lists that belong together: the row ids, where null stands for a header, and the
    /// header terms in the order of those nulls. Two rows of three pieces give null, a, b, c, null,
    /// d, e, f.
    /// </summary>
    internal static void Fill(HouseGame game, UIHouseDecorScroller list)
    {
        list.DecorShopRowIds.Clear();
        list.DecorShopHeaderTerms.Clear();
        foreach (string[] row in DecorShop.Rows(game))
        {
            list.DecorShopHeaderTerms.Add(DecorShop.HeaderOf(row));
            list.DecorShopRowIds.AddRange([null, .. row]);
        }
    }

    internal static void FillCell(HouseGame game, HouseGameView gameView, UIHouseDecorScroller list, GridCell cell, int dataIndex)
    {
        if (list.DecorShopRowIds[dataIndex] is not { } id)
        {
            // The number of nulls up to this index gives the header: at index 4 of null, a, b, c,
            // null there are two, so it is term 1.
            int header = list.DecorShopRowIds.Take(dataIndex + 1).Count(static row => row == null) - 1;
            cell.GameObject.GetComponentInChildren<Label>()?.Text = CommonUtil.LString(list.DecorShopHeaderTerms[header]);
            return;
        }
        var piece = (UIHouseDecorCell)cell;
        piece.Initialize(game, gameView, list.HouseCategory, id);
        piece.onClick = list.onDecorClick;
        // Set the price after Initialize: the shop can override it, for example with honey for
        // pieces from past festivals.
        piece.costButton?.Initialize(game, gameView, DecorShop.PriceOf(game, id));
        (piece as UIDecorShopDecorCell)?.ApplyShopState();
    }
}

public static class UIDecorShopDecorCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIDecorShopDecorCell cell)
    {
        cell.isSoldOut = cell.TemplateId != null && game.dailyDecorShopManager.IsPurchased(cell.TemplateId);
        cell.soldOutPanel?.SetActive(cell.isSoldOut);
        cell.soldOutText?.Text = CommonUtil.LString("DecorShop/Sold");
        cell.costButton?.GameObject.SetActive(!cell.isSoldOut);
    }

    public static void ApplySoldOutAnimation(UIDecorShopDecorCell cell)
    {
        if (cell.isSoldOut && cell.soldOutPanel != null)
            Tween.Punch(cell.soldOutPanel.Transform, 0.1f, 0.3f);
    }
}

/// <summary>The guest's shop over the game.</summary>
public static class UIDailyDecorShopOverlayExt
{
    internal static void Open(HouseLogicContext context)
    {
        if (context.View is not { } view)
            return;
        DecorShop.Dress(context.Game);
        Panel.Open<UIDailyDecorShopOverlay>("houses/shop", shop => shop.Initialize(context.Game, view));
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIDailyDecorShopOverlay shop)
    {
        // From here on IsFresh is false, so the seller in the lounge leaves and the garden button
        // hides until the next window.
        game.dailyDecorShopManager.lastOpenedWindowId = DecorShop.WindowId(game);
        // While this is set, the house's updates leave the offers alone, and the store view
        // handles a new window itself.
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
        DecorShopRoom.Close(game, gameView, shop);
        shop.storeView?.Unload();
        shop.anchorResourceList?.Unload();
    }

    /// <summary>
    /// Null while there is no game manager; callers then skip the flag.
    /// </summary>
    private static DailyDecorShopHouseAISubController? Counter => Core.CoreGameManager.instance?.houseGameAI.GetAISubController<DailyDecorShopHouseAISubController>();
}

public static class UIDailyDecorShopStoreViewExt
{
    private const int Lines = 6;
    private const float LineSec = 5;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store)
    {
        store.slotWidget!.Initialize(game, gameView, HouseCategory.DecorShop, HouseDecorType.None);
        store.slotWidget.onDecorClick = id => Try(game, gameView, store, id);
        store.guestUnitInfo?.Initialize(game, gameView, "DailyDecorShopGuestUnitTemplate");
        store.IsGridInitialized = store.IsGuestPanelInitialized = true;
        // Run one update now, so that the countdown is right from the start.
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
        long left = Math.Max(0, DecorShop.NextWindowAt(game) - ServerTime.Unix);
        // Several updates fall into the same second, so write the label only when the number
        // changes.
        if (left != store.lastRefreshSecondsShown)
        {
            // Set the bare time first: the next line reads it back from the label and puts it into
            // the phrase. Without this step, the phrase would be wrapped in itself.
            store.refreshTimer!.SetTimeSpan(TimeSpan.FromSeconds(left));
            store.refreshTimer.timerText!.Text = new StringParamLoc("Word/EndsIn", store.refreshTimer.timerText.Text);
        }
        store.lastRefreshSecondsShown = left;
        // Zero means that no speech is waiting to be hidden.
        if (store.guestSpeechHideAt > 0 && Clock.UnscaledTime > store.guestSpeechHideAt)
            Hush(store);
    }

    /// <summary>
    /// A tea break changes the count even if the piece isn't bought yet, so redraw the cells then
    /// too.
    /// </summary>
    public static void OnModelEventHouseWatchAdUnlockCountChanged(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store, ModelEventHouseWatchAdUnlockCountChangedData data) =>
        store.slotWidget?.Refresh();

    private static void Try(HouseGame game, HouseGameView gameView, UIDailyDecorShopStoreView store, string decorId)
    {
        // Check for sold pieces first, so that no widget is created for them.
        if (game.dailyDecorShopManager.IsPurchased(decorId) || store.buyWidgetAnchor?.AddOrGetChild<UIHouseDecorBuyWidget>() is not { } widget)
            return;
        (store.buyWidget, store.previewDecorId) = (widget, decorId);
        DecorShopRoom.Show(gameView, decorId);
        widget.Initialize(game, gameView, decorId);
        // As in the list, replace the widget's price by the shop's, which is what Buy will charge.
        widget.costButton?.Initialize(game, gameView, DecorShop.PriceOf(game, decorId));
        widget.onCloseRequested = () => Close(store);
        widget.onBuyRequested = id =>
        {
            // Close forgets the previewed id, so the event takes the id that the widget passes.
            Close(store);
            gameView.ViewEventDecorShopPurchaseConfirmed?.Invoke(EventDataPool.instance.GetViewEventDecorShopPurchaseConfirmedData(id));
        };
    }

    /// <summary>
    /// A tea break can end after the overlay was closed, so this looks for the open shop and does
    /// nothing if there is none. The guest speaks only when the piece was really bought.
    /// </summary>
    internal static void OnBought(string? error)
    {
        if (OverlaySubView.instance?.GetOpenedOverlay<UIDailyDecorShopOverlay>()?.storeView is not { } store)
            return;
        store.slotWidget?.Refresh();
        if (error == null)
            Say(store);
    }

    /// <summary>Offers, list and time change together, while somebody looks as well.</summary>
    private static void StartDay(HouseGame game, UIDailyDecorShopStoreView store)
    {
        // Close the widget before the offers change, because its piece may not be among the new
        // ones.
        Close(store);
        DecorShop.Dress(game);
        // The player is looking at the new offers already, so they count as seen.
        game.dailyDecorShopManager.lastOpenedWindowId = DecorShop.WindowId(game);
        store.slotWidget?.Refresh();
        Say(store);
    }

    private static void Close(UIDailyDecorShopStoreView store)
    {
        // Ask for the removal before the id is cleared below, since the id tells whether there is
        // a preview.
        if (store.previewDecorId != null)
            store.GameView?.ViewEventHouseDecorPreviewRemoveRequested?.Invoke(EventDataPool.instance.GetViewEventHouseDecorPreviewRemoveRequestedData(HouseType.DecorShop));
        (store.buyWidget, store.previewDecorId) = (null, null);
        store.buyWidgetAnchor?.Unload();
    }

    /// <summary>The guest never says the same thing twice in one visit, until he has said everything.</summary>
    private static void Say(UIDailyDecorShopStoreView store)
    {
        string[] fresh = [.. Enumerable.Range(1, Lines).Select(static i => "DecorShop/Line" + i).Where(l => !store.usedSpeechKeys.Contains(l))];
        // Once all six lines are used, this call only empties the memory and the guest stays
        // silent; the next call can pick from all of them again.
        if (fresh.Length == 0)
        {
            store.usedSpeechKeys.Clear();
            return;
        }
        string line = fresh[GlobalRandom.Range(0, fresh.Length)];
        store.usedSpeechKeys.Add(line);
        store.guestSpeechText?.Text = CommonUtil.LString(line);
        // A line said at second 100 is hidden by the first update after second 105.
        store.guestSpeechHideAt = (float)Clock.UnscaledTime + LineSec;
        if (store.guestSpeechCanvasGroup is { } bubble)
            Tween.Fade(bubble, 1, 0.2f);
        AudioTrigger.PlaySound("voice");
    }

    private static void Hush(UIDailyDecorShopStoreView store)
    {
        // Reset the time, or each later update would start the fade again.
        store.guestSpeechHideAt = 0;
        if (store.guestSpeechCanvasGroup is { } bubble)
            Tween.Fade(bubble, 0, 0.3f);
    }
}

/// <summary>The guest waves from the garden while there is something new in the shop.</summary>
public static class DecorShopGuestHudButtonExt
{
    public static void OnButtonClick(GardenGame game, GardenGameView gameView, DecorShopGuestHudButton button) =>
        gameView.ViewEventDecorShopOverlayOpen?.Invoke(EventDataPool.instance.GetViewEventDecorShopOverlayOpenData(AnalyticsSource.DecorShopGuest_Open));
}

public static class DecorShopGuestHudButtonAnchorExt
{
    /// <summary>
    /// The same condition brings the seller to the lounge, so button and seller follow the same
    /// window.
    /// </summary>
    public static bool IsDisplayButton(GardenGame game, GardenGameView gameView, DecorShopGuestHudButtonAnchor anchor) => HouseGate.IsOpen(game) && DecorShop.IsFresh(game);
}
