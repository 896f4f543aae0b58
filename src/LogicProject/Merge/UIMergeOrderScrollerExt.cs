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
        list.nextGuestPanel!.Transform.SetAsLastSibling();
        ShowNext(list);
    }

    /// <summary>An empty place says when somebody comes.</summary>
    internal static void ShowNext(UIMergeOrderScroller list)
    {
        TimeSpan? wait = MergeWishes.UntilNext(list.Game!);
        if (list.nextGuestPanel!.ActiveSelf != wait.HasValue)
            list.nextGuestPanel.SetActive(wait.HasValue);
        if (wait is { } left)
            list.nextGuestText!.Text = TimeUtil.GetTimeSpanStringShort(left);
    }
}
