using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeOrderCellExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeOrderCell cell, uint orderId)
    {
        MergeOrder order = game.mergeEventManager.orders.GetMergeOrder(orderId)!;
        cell.locUnit?.GameObject.GetComponent<UIUnitInfo>()?.Initialize(game, gameView, order.unitTemplateId);
        foreach (LootChest reward in MergeWishes.Leaves(game, order))
            cell.rewardPool?.Get<UIChestInfo>()?.Initialize(game, gameView, reward);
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

    internal static void ShowServed(HouseGame game, UIMergeOrderCell cell)
    {
        if (game.mergeEventManager.orders.GetMergeOrder(cell.OrderId) is not { } order)
            return;
        cell.ItemStatusFlag = order.statusFlag;
        cell.itemPool!.ReleaseAll();
        for (int i = 0; i < order.itemIds.Count; i++)
            cell.itemPool.Get<UIMergeItemInfoItemView>()?.InitializeInfo(game, null, order.itemIds[i], isRevealed: true, isSelected: order.IsOrderItemCompletedByIndex(i), chance: 0, hasChancesUpIcon: false, hasNewItemIcon: false);
        cell.button?.GameObject.SetActive(MergeWishes.IsReady(order));
    }
}
