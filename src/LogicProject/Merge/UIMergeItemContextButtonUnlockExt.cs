/*
 * Drives a button that opens a bubble, for a tea break or for a price. Its costSpec selects the
 * price on display and also goes into the request event that a click raises.
 */
using Lantern;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

public static class UIMergeItemContextButtonUnlockExt
{
    public static void OnInitialize(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonUnlock button, MergeItem item,
        MergeBoard board)
    {
        button.costButton?.Initialize(game, gameView,
            button.costSpec == SpecType.WatchAd ? TeaBreak.Price(MergeItemActions.BubbleTea) : MergeItemActions.CatchPrice(item));
        button.costButton?.onClick = button.OnClick;
    }

    /// <summary>
    /// Two of these buttons can be offered for the same bubble, so the way of paying has to come
    /// from the button and not from the item.
    /// </summary>
    public static void OnClick(HouseGame game, HouseGameView gameView, UIMergeItemContextButtonUnlock button, MergeItem item,
        MergeBoard board)
    {
        Vector2Int cell = board.GetItemCoordinate(item.uuid);
        gameView.ViewEventMergeUnlockBubbleDataRequested?.Invoke(
            EventDataPool.instance.GetViewEventMergeUnlockBubbleRequestedData(cell.X, cell.Y, item, button.costSpec));
    }

    public static void OnUnload(HouseGame? game, HouseGameView? gameView, UIMergeItemContextButtonUnlock button, MergeItem? item,
        MergeBoard? board) => button.costButton?.Unload();
}
