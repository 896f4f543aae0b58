/*
 * Drives the button that evolves an item for a price. The cost button inside it passes its click
 * on to this button, and OnClick then raises a request event with the item and its cell, whose
 * handler does the evolving.
 */
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonEvolveExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonEvolve button, MergeItem item,
        MergeBoard board)
    {
        // The price is worked out only here, so it stays as shown until the button is initialized
        // again.
        button.costButton?.Initialize(game, gameView, MergeItemActions.EvolvePrice(game, item));
        button.costButton?.onClick = button.OnClick;
    }

    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonEvolve button, MergeItem item,
        MergeBoard board)
    {
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        gameView.ViewEventMergeEvolveItemDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeEvolveItemRequestedData(cell.X, cell.Y, item));
    }

    public static void OnUnload(HouseGame? game, HouseGameView? gameView, UIMergeItemContextButtonEvolve button, MergeItem? item,
        MergeBoard? board) => button.costButton?.Unload();
}
