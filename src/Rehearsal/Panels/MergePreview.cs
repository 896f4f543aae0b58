using Lantern;

namespace Tolvane.Merrowdale.Merge;

/// <summary>
/// A lesson that is under way: somebody can be served, something floats over the table, and something waits for a place on it.
/// </summary>
internal static class MergePreview
{
    internal static void Fill(HouseGame game)
    {
        MergeOrders orders = game.mergeEventManager.orders;
        // Somebody who has served everybody has no lesson under way.
        if (orders.orders.Count == 0)
            return;
        foreach (string wanted in orders.orders[0].itemIds)
            Put(wanted, MergeItemStatus.None);
        Put(orders.orders[^1].itemIds[0], MergeItemStatus.Bubble);
        Put(MergeTable.Id("Bell1"), MergeItemStatus.None);
        game.mergeEventManager.QueueAddItem(MergeTable.Id("LunchBox"));

        void Put(string item, MergeItemStatus status) => MergePreview.Put(game, item, status, isSelected: false);
    }

    /// <summary>Once school is open, with this in the player's hand.</summary>
    internal static void Choose(HouseGame game, string item, MergeItemStatus status = MergeItemStatus.None) =>
        Put(game, MergeTable.Id(item), status, isSelected: true);

    /// <summary>Who looks often finds the table full.</summary>
    private static void Put(HouseGame game, string item, MergeItemStatus status, bool isSelected)
    {
        if (game.mergeEventManager.board.FindClosestVacantLoc(game, new Vector2Int(3, 4)) is { Y: >= 0 } free)
            MergeTable.Put(game, new MergeSpawnContextBoard(free), item, status, isSelected);
    }
}
