using Lantern;
using Tolvane.Merrowdale.Merge;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>
/// Button with the first item of the queue, in which rewards wait until there is a free cell on the board. A tap puts the item on the
/// board.
/// </summary>
public static class UIMergeItemQueueButtonExt
{
    public static void Initialize(HouseGame game, HouseGameView gameView, UIMergeItemQueueButton button) => Show(game, gameView, button);

    public static void OnButtonClick(HouseGame game, HouseGameView gameView, UIMergeItemQueueButton button) =>
        MergeTable.QueuePopFirstItemToCreateOnBoard(game, ((RectTransform)button.Transform).GetScreenPos());

    public static void OnModelEventMergeQueueUpdated(HouseGame game, HouseGameView gameView, UIMergeItemQueueButton button,
        ModelEventMergeQueueUpdatedData data) => Show(game, gameView, button);

    private static void Show(HouseGame game, HouseGameView gameView, UIMergeItemQueueButton button)
    {
        string? first = game.mergeEventManager.PeekFirstItem();
        button.GameObject.SetActive(first != null);
        button.itemInfo?.Initialize(game, gameView, first);
        if (first != null)
            button.anchorAlert?.AddOrGetChild<RectTransform>()?.GameObject.GetComponentInChildren<Label>()?.SetText(
                game.mergeEventManager.queuedItems.Count.ToString());
    }
}
