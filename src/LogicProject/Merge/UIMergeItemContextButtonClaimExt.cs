/*
 * Drives the button that claims a loot item: it lists the drop of the item's template, and a click
 * raises a request event, whose handler does the claiming.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonClaimExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonClaim button, MergeItem item,
        MergeBoard board) =>
        button.lootInfoList?.Initialize(game, gameView, (MBItemTemplate.GetById(item.templateId) as MBLootItemTemplate)?.drop);

    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonClaim button, MergeItem item,
        MergeBoard board)
    {
        // Looked up at the click, because the item may have moved since the button was filled.
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        gameView.ViewEventMergeClaimConsumableDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeClaimConsumableRequestedData(cell.X, cell.Y, item));
    }

    public static void OnUnload(HouseGame? game, HouseGameView? gameView, UIMergeItemContextButtonClaim button, MergeItem? item,
        MergeBoard? board) => button.lootInfoList?.Unload();
}
