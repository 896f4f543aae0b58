/*
 * Lets the player try and buy the pieces that the current wish still lacks. A click on a slot goes
 * to Try, which opens the buy widget and requests a preview in the room; buying, cancelling or the
 * end of an edit all go through Close, which takes both away again. BuyWidget records whether
 * there is anything to close. Purchases and completion leave as view events, and model events then
 * refresh the slots, the text and the button.
 */
using Lantern;
using Tolvane.Merrowdale.Houses;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// The panel with the pieces that a wish needs. The player can preview each in the room and buy it; when none is missing, the house can be
/// completed.
/// </summary>
public static class UIHouseRequestDecorSelectViewExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel)
    {
        panel.slotWidget!.Initialize(game, gameView, HouseCategory.Request, HouseDecorType.None);
        panel.slotWidget.onDecorClick = id => Try(game, gameView, panel, id);
        Refresh(game, panel);
    }

    /// <summary>
    /// Returns null if the anchor yields no widget. It doesn't set BuyWidget itself; Try stores the
    /// result there, and Close depends on it.
    /// </summary>
    public static UIHouseDecorBuyWidget? OpenBuyWidget(this UIHouseRequestDecorSelectView panel, string decorId)
    {
        HouseGame game = panel.Game!;
        HouseGameView gameView = panel.GameView!;
        if (panel.anchorBuyWidget!.AddOrGetChild<UIHouseDecorBuyWidget>() is not { } widget)
            return null;
        widget.Initialize(game, gameView, decorId);
        widget.ownedCountText?.Text = game.houseManager.GetHouseDecorOwnedCount(decorId) == 0 ? ScriptLocalization.House.OneForYou : "";
        // Closes first, so the request to remove the preview goes out before the one to unlock the
        // real piece.
        widget.onBuyRequested = id =>
        {
            Close(gameView, panel);
            gameView.ViewEventHouseDecorUnlockRequested?.Invoke(
                EventDataPool.instance.GetViewEventHouseDecorUnlockRequestedData(HouseType.Request, id, 0));
        };
        widget.onCloseRequested = () => Close(gameView, panel);
        return widget;
    }

    public static void OnHouseDecorEditEnd(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel) =>
        Close(gameView, panel);

    public static void OnCompleteButtonClick(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel)
    {
        // Asks the game itself instead of relying on the button's gray state, which is only as
        // recent as the last Refresh.
        if (!game.IsCanHouseComplete())
        {
            Panel.SayAt(panel.completeButton!, "House/Missing");
            return;
        }
        // Opening the dialog completes nothing yet; the request is sent only from the callback
        // handed to it.
        Panel.Open<HouseCompleteConfirmDialog>("houses/confirm", dialog => dialog.Initialize(
            game, gameView, () => gameView.ViewEventHouseRequestCompleted?.Invoke(
                EventDataPool.instance.GetViewEventHouseRequestCompletedData())));
    }

    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel,
        ModelEventResourceUpdatedData data)
    {
        if (data.specType is SpecType.Honey or SpecType.Gems)
            panel.slotWidget!.Refresh();
    }

    public static void OnModelEventHouseDecorInstanceCreated(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel,
        ModelEventHouseDecorInstanceCreatedData data)
    {
        // The new piece may have been the last one missing, so the button has to be counted afresh
        // along with the slots.
        panel.slotWidget!.Refresh();
        Refresh(game, panel);
    }

    public static void OnModelEventHouseWatchAdUnlockCountChanged(HouseGame game, HouseGameView gameView,
        UIHouseRequestDecorSelectView panel, ModelEventHouseWatchAdUnlockCountChangedData data) =>
        panel.slotWidget!.Refresh();

    /// <summary>
    /// With no house for a wish, the text and button stay as they were. With two pieces left the
    /// button is gray; with none left it gets its color back and bounces, again at each refresh in
    /// that state.
    /// </summary>
    private static void Refresh(HouseGame game, UIHouseRequestDecorSelectView panel)
    {
        if (game.houseManager.GetHouse(HouseType.Request) is not { } house)
            return;
        int left = Wishes.Missing(house).Count();
        panel.descText!.Text = Wishes.WordsOf(game, house.houseTemplateId);
        panel.completeButton!.IsGray = left > 0;
        if (left == 0)
            Tween.Punch(panel.completeButton.Transform, 0.12f, 0.5f);
    }

    private static void Try(HouseGame game, HouseGameView gameView, UIHouseRequestDecorSelectView panel, string decorId)
    {
        // Pieces that the wish no longer lacks ignore the click, so they are neither previewed nor
        // offered again.
        if (game.houseManager.GetHouse(HouseType.Request) is not { } house || !Wishes.Missing(house).Contains(decorId))
            return;
        panel.BuyWidget = panel.OpenBuyWidget(decorId);
        gameView.ViewEventHouseDecorPreviewCreateRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorPreviewCreateRequestedData(HouseType.Request, decorId, default,
                System.Numerics.Vector2.One));
    }

    /// <summary>
    /// Does nothing when no widget is open, so it can be called from several places. BuyWidget is
    /// cleared before the unload and the event, so a nested call through OnHouseDecorEditEnd would
    /// return at once.
    /// </summary>
    private static void Close(HouseGameView? gameView, UIHouseRequestDecorSelectView panel)
    {
        if (panel.BuyWidget == null)
            return;
        panel.BuyWidget = null;
        panel.anchorBuyWidget!.Unload();
        gameView?.ViewEventHouseDecorPreviewRemoveRequested?.Invoke(
            EventDataPool.instance.GetViewEventHouseDecorPreviewRemoveRequestedData(HouseType.Request));
    }
}
