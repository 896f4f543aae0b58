using System.Collections;
using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

/// <summary>The row of guests at the counter.</summary>
public static class UIMergeOrderScrollerExt
{
    private const float Step = 354, GlideSec = 0.4f, ThanksSec = 0.95f;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list, string eventId) =>
        Show(list, isOpening: true);

    public static void Unload(HouseGame game, HouseGameView gameView, UIMergeOrderScroller list)
    {
        list.OrderQueueProcess?.Stop();
        list.OrderQueue.Clear();
        list.orderPool?.ReleaseAll();
        list.OrderCells.Clear();
    }

    /// <summary>
    /// Updates the row of guests. A guest who was served keeps the place until the animation has ended; only then does the next one come
    /// in.
    /// </summary>
    internal static void Show(UIMergeOrderScroller list, bool isOpening = false)
    {
        List<UIMergeOrderCell> row = [];
        foreach (MergeOrder order in list.Game!.mergeEventManager.orders.orders)
        {
            if (list.OrderCells.TryGetValue(order.orderId, out UIMergeOrderCell? cell))
                UIMergeOrderCellExt.Show(list.Game, list.GameView!, cell);
            else if (list.OrderCells.Count >= OrderRules.AtOnce || (cell = ComeIn(list, order.orderId, isOpening)) == null)
                continue;
            row.Add(cell);
        }
        foreach (UIMergeOrderCell served in list.OrderQueue)
            row.Insert(Math.Min(served.Place, row.Count), served);
        bool isNextAwaited = row.Count < OrderRules.AtOnce && OrderRules.UntilNext(list.Game) != null;
        list.nextGuestPanel!.SetActive(isNextAwaited);
        float first = -Step * (row.Count - (isNextAwaited ? 0 : 1)) / 2;
        for (int i = 0; i < row.Count; i++)
        {
            row[i].Place = i;
            if (isOpening)
                MoveTo(row[i], first + Step * i);
            else if (!list.OrderQueue.Contains(row[i]))
                Glide(row[i], first + Step * i);
        }
        list.nextGuestPanel.RectTransform!.AnchoredPosition = new Vector2(first + Step * row.Count, 0);
        ShowNext(list);
    }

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
            guest.Transform.SetAsLastSibling();
            Tween.Fade(guest.canvasGroup!, 0, GlideSec, Ease.InQuad);
            Glide(guest, -Step * OrderRules.AtOnce, () => list.orderPool!.Release(guest.GameObject));
            Show(list);
        }
    }

    private static UIMergeOrderCell? ComeIn(UIMergeOrderScroller list, uint orderId, bool isOpening)
    {
        if (list.orderPool!.Get<UIMergeOrderCell>() is not { } cell)
            return null;
        list.OrderCells[orderId] = cell;
        cell.Initialize(list.Game!, list.GameView!, orderId, list.unitParent);
        if (isOpening)
            return cell;
        MoveTo(cell, Step * OrderRules.AtOnce);
        cell.canvasGroup!.Alpha = 0;
        Tween.Fade(cell.canvasGroup, 1, GlideSec);
        return cell;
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
