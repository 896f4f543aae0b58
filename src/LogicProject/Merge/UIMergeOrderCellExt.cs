using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeOrderCellExt
{
    /// <summary>How high the reward lies: on the floor, or over the button when there is one.</summary>
    private const float OnFloor = 16, OverButton = 92;

    /// <summary>A third thing begins a second row, and both have to stay above the reward.</summary>
    private const float TwoRowsScale = 0.64f;

    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell, uint orderId)
    {
        MergeOrder order = game.mergeEventManager.orders.GetMergeOrder(orderId)!;
        cell.locUnit?.GameObject.GetComponent<UIUnitInfo>()?.Initialize(game, gameView, order.unitTemplateId);
        ShowLeaves(game, gameView, cell);
        cell.onClick = id => gameView.ViewEventMergeOrderCompleteRequested?.Invoke(EventDataPool.instance.GetViewEventMergeOrderCompleteRequestedData(id));
        ShowServed(game, cell);
    }

    public static void Unload(UIMergeOrderCell cell)
    {
        cell.itemPool?.ReleaseAll();
        cell.rewardPool?.ReleaseAll();
        cell.onClick = null;
    }

    public static void OnButtonClick(UIMergeOrderCell cell) => cell.onClick?.Invoke(cell.OrderId);

    internal static void ShowLeaves(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell)
    {
        cell.rewardPool!.ReleaseAll();
        if (game.mergeEventManager.orders.GetMergeOrder(cell.OrderId) is not { } order)
            return;
        foreach (LootChest reward in MergeWishes.Leaves(game, order))
            cell.rewardPool.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
    }

    internal static void ShowServed(HouseGame game, UIMergeOrderCell cell)
    {
        if (game.mergeEventManager.orders.GetMergeOrder(cell.OrderId) is not { } order)
            return;
        cell.ItemStatusFlag = order.statusFlag;
        cell.itemPool!.ReleaseAll();
        for (int i = 0; i < order.itemIds.Count; i++)
            cell.itemPool.Get<UIMergeItemInfoItemView>()?.InitializeInfo(game, null, order.itemIds[i], isRevealed: true, isSelected: order.IsOrderItemCompletedByIndex(i), chance: 0, hasChancesUpIcon: false, hasNewItemIcon: false);
        bool isReady = MergeWishes.IsReady(order);
        cell.button!.GameObject.SetActive(isReady);
        var leaves = (RectTransform)cell.rewardPool!.Transform;
        leaves.AnchoredPosition = leaves.AnchoredPosition with { Y = isReady ? OverButton : OnFloor };
        cell.itemPool.Transform.LocalScale = new(isReady && order.itemIds.Count > 2 ? TwoRowsScale : 1);
    }
}
