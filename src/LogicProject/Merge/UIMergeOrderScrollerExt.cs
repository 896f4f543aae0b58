using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The row of guests at the counter.</summary>
public static class UIMergeOrderScrollerExt
{
    private const float Step = 354, GlideSec = 0.4f, ThanksSec = 0.95f;

    /// <summary>A little more than a frame.</summary>
    private const float FirstGuestsAfterSec = 0.02f;

    /// <summary>Shows the guests one frame after the panel, because creating both at once would delay that frame.</summary>
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list, string eventId) =>
        list.CallLater(() => Show(list, isOpening: true), FirstGuestsAfterSec);

    public static void Unload(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list)
    {
        list.OrderQueueProcess?.Stop();
        list.OrderQueue.Clear();
        list.orderPool?.ReleaseAll();
        list.OrderCells.Clear();
    }

    /// <summary>
    /// Updates the row of guests. Each keeps its place until it leaves, so that the player always serves the guest that was aimed at.
    /// </summary>
    internal static void Show(UIMergeOrderScroller list, bool isOpening = false)
    {
        foreach (MergeOrder order in list.Game!.mergeEventManager.orders.orders)
            if (list.OrderCells.TryGetValue(order.orderId, out UIMergeOrderCell? cell))
                UIMergeOrderCellExt.Show(list.Game, list.GameView!, cell);
            else if (FreePlace(list) is { } place)
                ComeIn(list, order.orderId, place, isOpening);
        int? next = OrderRules.UntilNext(list.Game) == null ? null : FreePlace(list);
        list.nextGuestPanel!.SetActive(next != null);
        list.nextGuestPanel.RectTransform!.AnchoredPosition = new Vector2(XOf(next ?? 0), 0);
        ShowNext(list);
    }

    /// <summary>
    /// The leftmost free place; null if there is none. A guest who was served keeps the place until the animation has ended.
    /// </summary>
    private static int? FreePlace(UIMergeOrderScroller list)
    {
        for (int place = 0; place < OrderRules.AtOnce; place++)
            if (!list.OrderCells.Values.Any(guest => guest.Place == place))
                return place;
        return null;
    }

    private static float XOf(int place) => Step * (place - (OrderRules.AtOnce - 1) / 2f);

    /// <summary>Shows the time until the next guest comes, at the place that is still empty.</summary>
    internal static void ShowNext(UIMergeOrderScroller list)
    {
        if (list.nextGuestPanel!.ActiveSelf && OrderRules.UntilNext(list.Game!) is { } left)
            list.nextGuestText!.Text = TimeUtil.GetTimeSpanStringShort(left);
    }

    /// <summary>Lets the guest take the dishes, say thanks and leave.</summary>
    internal static void Serve(UIMergeOrderScroller list, UIMergeBoardView table, ModelEventMergeOrderCompleteData served)
    {
        if (list.OrderCells.GetValueOrDefault(served.orderId) is not { } guest)
            return;
        // The dishes fly in front of the other guests.
        guest.Transform.SetAsLastSibling();
        UIMergeOrderCellExt.Take(list.Game!, list.GameView!, guest, table, served.usedItems);
        list.OrderQueue.Enqueue(guest);
        if (list.OrderQueueProcess is not { IsDone: false })
            list.OrderQueueProcess = list.StartRoutine(SeeOut(list));
    }

    private static IEnumerator SeeOut(UIMergeOrderScroller list)
    {
        while (list.OrderQueue.Count > 0)
        {
            yield return Wait.Seconds(ThanksSec);
            var guest = (UIMergeOrderCell)list.OrderQueue.Dequeue();
            list.OrderCells.Remove(guest.OrderId);
            guest.Transform.SetAsFirstSibling();
            Tween.Fade(guest.canvasGroup!, 0, GlideSec, Ease.InQuad);
            Glide(guest, -Step * OrderRules.AtOnce, () => list.orderPool!.Release(guest.GameObject));
            Show(list);
        }
    }

    private static void ComeIn(UIMergeOrderScroller list, uint orderId, int place, bool isOpening)
    {
        if (list.orderPool!.Get<UIMergeOrderCell>() is not { } cell)
            return;
        list.OrderCells[orderId] = cell;
        cell.Place = place;
        cell.Initialize(list.Game!, list.GameView!, orderId, list.unitParent);
        if (isOpening)
        {
            MoveTo(cell, XOf(place));
            return;
        }
        // Comes in behind the others, whose buttons stay within reach.
        cell.Transform.SetAsFirstSibling();
        MoveTo(cell, Step * OrderRules.AtOnce);
        cell.canvasGroup!.Alpha = 0;
        Tween.Fade(cell.canvasGroup, 1, GlideSec);
        Glide(cell, XOf(place));
    }

    private static void Glide(UIMergeOrderCell cell, float to, Action? done = null)
    {
        float from = ((RectTransform)cell.Transform).AnchoredPosition.X;
        cell.Way.Stop();
        if (from != to)
            cell.Way = Tween.Run(cell, GlideSec, Ease.InOutQuad, t => MoveTo(cell, from + (to - from) * t), done);
    }

    private static void MoveTo(UIMergeOrderCell cell, float x) => ((RectTransform)cell.Transform).AnchoredPosition = new Vector2(x, 0);
}
