using System.Numerics;
using Lantern;
using Tolvane.Merrowdale.Merge;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class UIMergeOrderCellExt
{
    /// <summary>Height at which the reward is shown: on the floor, or above the button if there is one.</summary>
    private const float OnFloor = 16, OverButton = 92;

    /// <summary>Scale of the ordered items if there are three of them, so that their two rows stay above the reward.</summary>
    private const float TwoRowsScale = 0.64f;

    /// <summary>
    /// Animation of the dishes that jump from the board into the guest's paws: duration, height, and distance between the dishes at the
    /// end.
    /// </summary>
    private const float HopSec = 0.4f, HopHeight = 170, BetweenDishes = 46;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell, uint orderId, Transform? unitParent)
    {
        cell.locUnit?.GameObject.GetComponent<UIUnitInfo>()?.Initialize(game, gameView,
            game.mergeEventManager.orders.GetMergeOrder(orderId)!.unitTemplateId);
        cell.onClick = id => gameView.ViewEventMergeOrderCompleteRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeOrderCompleteRequestedData(id));
        Show(game, gameView, cell);
    }

    public static void Unload(UIMergeOrderCell cell)
    {
        cell.Way.Stop();
        foreach (UIObjectPool? pool in (ReadOnlySpan<UIObjectPool?>)[cell.itemPool, cell.rewardPool, cell.dishPool, cell.thanksPool])
            pool?.ReleaseAll();
        cell.onClick = null;
    }

    public static void OnButtonClick(UIMergeOrderCell cell) => cell.onClick?.Invoke(cell.OrderId);

    /// <summary>Shows what the guest has ordered, which of it is on the board, and what the guest pays.</summary>
    internal static void Show(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell)
    {
        if (game.mergeEventManager.orders.GetMergeOrder(cell.OrderId) is not { } order)
            return;
        cell.ItemStatusFlag = order.statusFlag;
        int item = 0;
        foreach (UIMergeItemInfoItemView wish in cell.itemPool!.GetAndReleaseRemaining<UIMergeItemInfoItemView>(order.itemIds.Count))
        {
            wish.InitializeInfo(
                game, null, order.itemIds[item], isRevealed: true, isSelected: order.IsOrderItemCompletedByIndex(item), hasArrow: false,
                chance: 0, hasChancesUpIcon: false, hasNewItemIcon: false);
            item++;
        }
        LootChest[] leaves = OrderRules.Leaves(game, order);
        int left = 0;
        foreach (UIChestInfo reward in cell.rewardPool!.GetAndReleaseRemaining<UIChestInfo>(leaves.Length))
            reward.Initialize(game, gameView, leaves[left++]);
        bool isReady = OrderRules.IsReady(order);
        cell.button!.GameObject.SetActive(isReady);
        var place = (RectTransform)cell.rewardPool.Transform;
        place.AnchoredPosition = place.AnchoredPosition with { Y = isReady ? OverButton : OnFloor };
        cell.itemPool.Transform.LocalScale = new(isReady && order.itemIds.Count > 2 ? TwoRowsScale : 1);
    }

    /// <summary>
    /// Plays the animation of a completed order: the dishes jump into the guest's paws, the guest cheers, and the rewards fly to their
    /// counters.
    /// </summary>
    internal static void Take(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell, UIMergeBoardView table,
        List<(string ItemId, Vector2Int Cell)> dishes)
    {
        cell.button!.GameObject.SetActive(false);
        cell.itemPool!.ReleaseAll();
        for (int i = 0; i < dishes.Count; i++)
        {
            if (cell.dishPool!.Get<UIMergeItemInfo>() is not { } dish)
                continue;
            dish.Initialize(game, gameView, dishes[i].ItemId);
            var rect = (RectTransform)dish.Transform;
            Vector3 start = cell.dishPool.Transform.InverseTransformPoint(UIMergeBoardViewExt.WorldSpot(table, dishes[i].Cell));
            Vector2 from = new(start.X, start.Y), to = new((i - (dishes.Count - 1) / 2f) * BetweenDishes, 0);
            rect.AnchoredPosition = from;
            Tween.Run(dish, HopSec, Ease.InOutQuad,
                t => rect.AnchoredPosition = Vector2.Lerp(from, to, t) + new Vector2(0, HopHeight * 4 * t * (1 - t)));
        }
        cell.Way = Tween.Run(cell, HopSec, Ease.Linear, static _ => { }, () =>
        {
            cell.locUnit?.GameObject.GetComponent<UIUnitInfoIcon>()?.figure?.Play("cheer");
            cell.thanksPool?.Get();
            foreach (UIChestInfo reward in cell.rewardPool!.GetActiveObjects<UIChestInfo>())
                LootGain.FlyFrom(reward, game, gameView, reward.Chest!);
            cell.rewardPool.ReleaseAll();
        });
    }
}
