/*
 * Draws the waiting orders as a row of pooled cells. Show compares the cells in OrderCells with
 * the order list, returns those whose order is gone, fills a cell for each new order and ends with
 * ShowNext, which sets the panel for the next guest. ShowServed redraws a cell's requested items
 * and its button from the order's current state. A click changes nothing here: it only raises a
 * view event with the order's id.
 */
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The guests at the counter.</summary>
public static class UIMergeOrderScrollerExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list, string eventId) => Show(list);

    public static void Unload(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list)
    {
        list.orderPool?.ReleaseAll();
        list.OrderCells.Clear();
    }

    /// <summary>Who is served goes; who is new comes in at the end.</summary>
    internal static void Show(UIMergeOrderScroller list)
    {
        MergeOrders orders = list.Game!.mergeEventManager.orders;
        // Loops over a copy, because entries are removed from OrderCells on the way.
        foreach ((uint id, UIMergeOrderCell cell) in list.OrderCells.ToArray())
            if (orders.GetMergeOrder(id) == null)
            {
                list.OrderCells.Remove(id);
                list.orderPool!.Release(cell.GameObject);
            }
        foreach (MergeOrder order in orders.orders)
        {
            if (list.OrderCells.ContainsKey(order.orderId) || list.orderPool!.Get<UIMergeOrderCell>() is not { } cell)
                continue;
            list.OrderCells[order.orderId] = cell;
            cell.Initialize(list.Game, list.GameView!, order.orderId);
            cell.Transform.SetAsLastSibling();
            Tween.Punch(cell.Transform, 0.1f, 0.35f);
        }
        // New cells have just been moved to the end, so the panel must be moved after them to stay
        // last in the row.
        list.nextGuestPanel!.Transform.SetAsLastSibling();
        ShowNext(list);
    }

    /// <summary>An empty place says when somebody comes.</summary>
    internal static void ShowNext(UIMergeOrderScroller list)
    {
        // Null means that there is no wait to show, and the panel is hidden.
        TimeSpan? wait = MergeWishes.UntilNext(list.Game!);
        if (list.nextGuestPanel!.ActiveSelf != wait.HasValue)
            list.nextGuestPanel.SetActive(wait.HasValue);
        if (wait is { } left)
            list.nextGuestText!.Text = TimeUtil.GetTimeSpanStringShort(left);
    }
}

public static class UIMergeOrderCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell, uint orderId)
    {
        // The order must still exist here; ShowServed, in contrast, accepts that it is gone.
        MergeOrder order = game.mergeEventManager.orders.GetMergeOrder(orderId)!;
        cell.locUnit?.GameObject.GetComponent<UIUnitInfo>()?.Initialize(game, gameView, order.unitTemplateId);
        foreach (LootChest reward in MergeWishes.Leaves(game, order))
            cell.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
        cell.onClick = id => gameView.ViewEventMergeOrderCompleteRequested?.Invoke(EventDataPool.instance.GetViewEventMergeOrderCompleteRequestedData(id));
        ShowServed(game, cell);
    }

    public static void Unload(UIMergeOrderCell cell)
    {
        // Initialize adds rewards without emptying their pool, so a cell has to be unloaded before
        // it is used for another order.
        cell.itemPool?.ReleaseAll();
        cell.rewardPool?.ReleaseAll();
        cell.onClick = null;
    }

    public static void OnButtonClick(UIMergeOrderCell cell) => cell.onClick?.Invoke(cell.OrderId);

    internal static void ShowServed(HouseGame game, UIMergeOrderCell cell)
    {
        if (game.mergeEventManager.orders.GetMergeOrder(cell.OrderId) is not { } order)
            return;
        cell.ItemStatusFlag = order.statusFlag;
        cell.itemPool!.ReleaseAll();
        for (int i = 0; i < order.itemIds.Count; i++)
            cell.itemPool.Get<UIMergeItemInfoItemView>()?.InitializeInfo(game, null, order.itemIds[i], isRevealed: true, isSelected: order.IsOrderItemCompletedByIndex(i), chance: 0, hasChancesUpIcon: false, hasNewItemIcon: false);
        // With one of two items served, that item is marked but the button stays hidden until both
        // are.
        cell.button?.GameObject.SetActive(MergeWishes.IsReady(order));
    }
}
