/*
 * Asks for the deletion of an item by raising a request event with its current cell; nothing is
 * removed from the board here.
 */
using Lantern;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonDeleteExt
{
    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonDelete button, MergeItem item,
        MergeBoard board)
    {
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        gameView.ViewEventMergeDeleteItemDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeDeleteItemRequestedData(cell.X, cell.Y, item));
    }
}
