/*
 * Connects the model of the merge event to its panel. Open checks that the event can be played,
 * Initialize fills the board, guests, counters, shop button and offers, and OnUnload releases
 * them. Model events that add, remove or change an item update its view on the board at once. For
 * the guests, marks and description, handlers only set IsDirty, and Refresh then updates them
 * together. The periodic update keeps the timers and the garden alert current and closes the panel
 * once the event is over.
 */
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel of the cooking school: board, guests, counters and shop.</summary>
public static class UIMergeEventViewExt
{
    internal static void Open(HouseLogicContext context)
    {
        // The active event must also be the one that the manager has loaded, and its board must be
        // initialized. A missing view leads to the same message as an event that has ended.
        if (MergeEventDef.GetActive() is { } school && context.Game.mergeEventManager.eventId == school.id
            && context.Game.mergeEventManager.board.IsInit() && context.View is { } view)
            Panel.Open<UIMergeEventView>("merge/merge", panel => panel.Initialize(context.Game, view, school.id));
        else
            Panel.Say("Merge/Over");
    }

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeEventView panel, string eventId)
    {
        MergeBoard board = game.mergeEventManager.board;
        game.mergeEventManager.wasEventOpened = true;
        foreach (ResourceView counter in Counters(panel))
            counter.Initialize(game, gameView);
        panel.itemDescriptionView!.Initialize(game, gameView, board, panel.boardView!);
        panel.boardView!.Initialize(game, gameView, board, eventId);
        panel.orderScroller!.Initialize(game, gameView, eventId);
        panel.queueButton?.Initialize(game, gameView);
        panel.StoreButton = panel.anchorStoreButton?.AddOrGetChild<UIMergeEventStoreButton>();
        panel.StoreButton?.Initialize(game, gameView, eventId);
        // The button does not know what it opens: its own click handler only invokes this
        // delegate, so without this assignment a click would do nothing.
        panel.StoreButton?.onClick = () =>
            Panel.Open<UIMergeEventStoreView>("merge/store", store => store.Initialize(game, gameView, eventId, isLastChance: false));
        ShowOffers(game, gameView, panel);
        // Set last, when the parts above have been filled, and cleared at the end of OnUnload.
        panel.IsInitialized = true;
    }

    public static void OnModelEventTolStoreUpdated(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventTolStoreUpdatedData data) => ShowOffers(game, gameView, panel);

    /// <summary>
    /// Opens the general store, not the event's shop, which opens through the delegate set on
    /// StoreButton in Initialize.
    /// </summary>
    public static void OnStoreButtonClick(HouseGame game, HouseGameView gameView, UIMergeEventView panel) =>
        StoreViewExt.Open(game, gameView, null);

    private static void ShowOffers(HouseGame game, HouseGameView gameView, UIMergeEventView panel) =>
        StoreOfferHudButtonsExt.Fill(game, gameView, panel.offerButtonPool!, panel.OfferToButton,
            game.storeManager.tolStoreData?.mergeOfferSets);

    public static void OnUnload(HouseGame game, HouseGameView gameView, UIMergeEventView panel)
    {
        panel.itemDescriptionView?.Unload();
        panel.boardView?.Unload();
        panel.orderScroller?.Unload();
        panel.queueButton?.Unload();
        panel.StoreButton?.Unload();
        panel.offerButtonPool?.ReleaseAll();
        panel.anchorGardenAlert?.Unload();
        foreach (ResourceView counter in Counters(panel))
            counter.Unload();
        panel.IsInitialized = false;
    }

    public static void OnUpdateFourFPS(HouseGame game, HouseGameView gameView, UIMergeEventView panel)
    {
        // A context button without an item has nothing to count down, for example one that has not
        // yet been offered for a selection.
        foreach (UIMergeItemContextButton button in panel.itemDescriptionView!.contextButtons)
            if (button.Item != null)
                button.OnUpdateFourFPS(game, gameView);
        UIMergeOrderScrollerExt.ShowNext(panel.orderScroller!);
        panel.anchorGardenAlert!.AddOrRemoveChild(game.IsHaveGardenAlert?.Invoke() == true);
        // An unknown event counts as over, because null is not true. This check closes the panel
        // when the time runs out even if the manager's event id stays the same and no event
        // reports a change.
        if (MergeEventDef.GetById(panel.EventId)?.IsActive() != true)
            panel.RequestClose();
        else if (panel.StoreButton is { } store)
            store.timerText?.Text = TimeLeft.Until(store.EndAt);
    }

    /// <summary>
    /// Updates the guests, the marks on items that they have ordered, the description of the selected item, and the shop's alert. Called at
    /// most once in a frame, however much has changed. Event handlers update the items on the board, without waiting for this call.
    /// </summary>
    public static void Refresh(HouseGame game, HouseGameView gameView, UIMergeEventView panel)
    {
        UIMergeOrderScrollerExt.Show(panel.orderScroller!);
        UIMergeBoardViewExt.MarkWanted(panel.boardView!);
        // Selects the same item again, so that its text and buttons follow its new state, for
        // example when a generator has used its last charge. With nothing selected the uuid is 0.
        UIMergeItemDescriptionViewExt.OnItemSelect(game, gameView, panel.itemDescriptionView!, panel.boardView!.SelectedItem,
            game.mergeEventManager.board);
        panel.StoreButton?.anchorAlert?.AddOrRemoveChild(SchoolShop.HasSomething(game));
    }

    /// <summary>
    /// The |= keeps a request that an earlier event has made: a change of gems yields false here
    /// and must not clear it.
    /// </summary>
    public static void OnModelEventResourceUpdated(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventResourceUpdatedData data) => panel.IsDirty |= data.specType == SpecType.MergeCoinMagicSchool;

    public static void OnModelEventMergeOrdersUpdated(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeOrdersUpdatedData data) => panel.IsDirty = true;

    public static void OnModelEventMergeOrderSortingChanged(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeOrderSortingChangedData data) => panel.IsDirty = true;

    public static void OnModelEventMergeOrderDetailChanged(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeOrderDetailChangedData data) => panel.IsDirty = true;

    public static void OnModelEventMergeEventIdChanged(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeEventIdChangedData data) => panel.RequestClose();

    public static void OnModelEventMergeOrderComplete(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeOrderCompleteData data)
    {
        UIMergeOrderScrollerExt.Serve(panel.orderScroller!, panel.boardView!, data);
        Audio.AudioTrigger.PlaySound("level_up");
        panel.IsDirty = true;
    }

    public static void OnModelEventMergeCreateItem(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeCreateItemData data)
    {
        // Comes before Select, which gets only the uuid and not the item itself.
        UIMergeBoardViewExt.Add(panel.boardView!, data.item, data.spawnContext);
        panel.IsDirty = true;
        // IsDirty is already set at this point, so guests and marks take account of the new item
        // even if it is not selected.
        if (!data.doAutoSelect)
            return;
        UIMergeBoardViewExt.Select(panel.boardView!, data.item.uuid);
        Audio.AudioTrigger.PlaySound("sparkle");
    }

    public static void OnModelEventMergeSpawnItem(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeSpawnItemData data)
    {
        // Unlike a created item, a spawned one leaves the selection as it is and plays no sound
        // here.
        UIMergeBoardViewExt.Add(panel.boardView!, data.spawnedItem, data.spawnContext);
        panel.IsDirty = true;
    }

    public static void OnModelEventMergeDeleteItem(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeDeleteItemData data)
    {
        // Clears the selection, for which 0 stands, before the view is asked to go, so that the
        // board does not keep the uuid of a deleted item as selected.
        if (panel.boardView!.SelectedItem == data.item.uuid)
            UIMergeBoardViewExt.Select(panel.boardView, 0);
        // The view gets the context of the deletion and handles its own removal. A uuid without a
        // view is ignored.
        panel.boardView.ItemViews.GetValueOrDefault(data.item.uuid)?.RequestDestroy(data.context);
    }

    public static void OnModelEventMergeItemStatusChanged(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeItemStatusChangedData data)
    {
        // Set before the check below, so that guests and description are refreshed even if the
        // item has no view or is no longer on the board.
        panel.IsDirty = true;
        if (panel.boardView!.ItemViews.GetValueOrDefault(data.uuid) is not { } view
            || panel.boardView.Board?.GetBoardItemByUuid(data.uuid) is not { } item)
            return;
        UIMergeBoardItemViewExt.Show(view, item, isGameStart: false);
        Tween.Punch(view.Transform, 0.15f, 0.4f);
    }

    /// <summary>Lets a reward that the player has taken from the board fly from its cell to its counter.</summary>
    public static void OnModelEventMergeBoardLootGain(HouseGame game, HouseGameView gameView, UIMergeEventView panel,
        ModelEventMergeBoardLootGainData data)
    {
        Audio.AudioTrigger.PlaySound("coin");
        // The start is worked out from the cell in the event, so the flight does not depend on the
        // item's view, which may already be gone.
        LootGain.FlyFrom(panel.boardView!, UIMergeBoardViewExt.WorldSpot(panel.boardView!, new Vector2Int(data.x, data.y)), game, gameView,
            data.loot);
    }

    /// <summary>
    /// Searches the child of the anchor for counters and builds a new list at each call. Without an
    /// anchor or a child the list is empty.
    /// </summary>
    private static List<ResourceView> Counters(UIMergeEventView panel)
    {
        List<ResourceView> counters = [];
        panel.anchorResourceList?.AddChild()?.GameObject.GetComponentsInChildren(counters);
        return counters;
    }
}
