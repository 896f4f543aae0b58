/*
 * Drives the button that sells an item for the event's coins. It shows the sell value as a single
 * chest, and a click raises a request event with the item and its cell.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonSellExt
{
    /// <summary>
    /// The item's template must exist, or this throws. The description view offers the button only
    /// when it has found one.
    /// </summary>
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonSell button, MergeItem item,
        MergeBoard board) =>
        button.lootInfoList?.Initialize(game, gameView,
            new LootChest(SpecType.MergeCoinMagicSchool, new IdleNum(MBItemTemplate.GetById(item.templateId)!.GetSellValue())));

    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonSell button, MergeItem item,
        MergeBoard board)
    {
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        gameView.ViewEventMergeSellItemDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeSellItemRequestedData(cell.X, cell.Y, item));
    }

    public static void OnUnload(HouseGame? game, HouseGameView? gameView, UIMergeItemContextButtonSell button, MergeItem? item,
        MergeBoard? board) => button.lootInfoList?.Unload();
}
