/*
 * Lists the previews of the cooking school: its table, its shop, the dialog for spoons and the
 * notes on single items. BeginLesson fills the table before it opens, while OpenWith opens it
 * first and then adds a selected item; both place items through Put. The board and the orders
 * belong to the house game, not to the garden game that the previews receive, so the helpers reach
 * them through Houses.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Events;
using Tolvane.Merrowdale.Merge;

namespace Tolvane.Merrowdale.View;

internal sealed class MergePreviews : FeaturePreviews
{
    /// <summary>
    /// Looked up anew on each use, so it follows the current GameModes instance. That instance has
    /// to exist.
    /// </summary>
    private static HouseGame Houses => GameModes.instance!.houseGame;

    internal override bool IsAtHome => true;

    internal override Preview[] All { get; } =
    [
        new("school", Open) { IsPlace = true },
        new("school busy", Open) { Before = static _ => BeginLesson() },
        new("school bubble", static (game, view) => OpenWith(game, view, "Bowl", MergeItemStatus.Bubble)),
        new("school bell", static (game, view) => OpenWith(game, view, "Bell1")),
        new("school coins", static (game, view) => OpenWith(game, view, "CoinChest")),
        new("school shop", static (game, _) => OpenShop(game, isLastChance: false)),
        new("school shop last chance", static (game, _) => OpenShop(game, isLastChance: true)),
        new("school spoons", static (game, _) =>
        {
            // Raises the finished gardens and quests and generates the store again before the
            // dialog opens.
            ShelvesOfLater(game);
            UIMergeEnergyBuyDialogExt.Open(Houses);
        }),
        new("school cake", static (_, _) => UIMergeItemInfoViewExt.Open(Houses, MBItemTemplate.GetById("FlourMBItemTemplate")!)),
        new("school crate", static (_, _) => UIMergeItemInfoViewExt.Open(Houses, MBItemTemplate.GetById("CrateMBItemTemplate")!)),
    ];

    private static void Open(GardenGame game, GardenGameView view) =>
        view.ViewEventMergeEventViewOpen?.Invoke(EventDataPool.instance.GetViewEventMergeEventViewOpenData());

    /// <summary>Opens the table with this item selected.</summary>
    private static void OpenWith(GardenGame game, GardenGameView view, string item, MergeItemStatus status = MergeItemStatus.None)
    {
        // The table is opened before the item is put on it, so that the selection happens in an
        // open school.
        Open(game, view);
        Put(MergeTable.Id(item), status, isSelected: true);
    }

    private static void OpenShop(GardenGame game, bool isLastChance)
    {
        // The panel needs the id of the active school. Without one, this logs an error and leaves
        // before the player's progress or the store is changed.
        if (MergeEventDef.GetActive() is not { } school)
        {
            Log.Error("[PanelPreviews] There is no cooking school today, and so no school shop.");
            return;
        }
        ShelvesOfLater(game);
        Panel.Open<UIMergeEventStoreView>("merge/store",
            panel => panel.Initialize(Houses, GameModes.instance!.houseGameView!, school.id, isLastChance));
    }

    /// <summary>Prepares the table: one order can be served, one item is in a bubble, and one waits for a free place.</summary>
    private static void BeginLesson()
    {
        MergeOrders orders = Houses.mergeEventManager.orders;
        // The items are chosen from the orders. If there are none, leave the table as it is.
        if (orders.orders.Count == 0)
            return;
        foreach (string wanted in orders.orders[0].itemIds)
            Put(wanted);
        // This is the last order. If there is only one, it is the first again, and its first item
        // lies on the table both plain and in a bubble.
        Put(orders.orders[^1].itemIds[0], MergeItemStatus.Bubble);
        Put(MergeTable.Id("Bell1"));
        // Goes into the queue and not onto the board, so it waits even if there is still room.
        Houses.mergeEventManager.QueueAddItem(MergeTable.Id("LunchBox"));
    }

    /// <summary>Puts an item on the table, unless the table is full.</summary>
    private static void Put(string item, MergeItemStatus status = MergeItemStatus.None, bool isSelected = false)
    {
        // Asks for the vacant place closest to (3, 4). A negative Y means that there is none, and
        // the item is then left out without a message.
        if (Houses.mergeEventManager.board.FindClosestVacantLoc(Houses, new Vector2Int(3, 4)) is { Y: >= 0 } free)
            MergeTable.Put(Houses, new MergeSpawnContextBoard(free), item, status, isSelected);
    }
}
