using Lantern;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Runs the cooking school: starts and ends it with its event, refills generators and removes expired bubbles, also while its panel is
/// closed.
/// </summary>
public static class MergeHouseAISubControllerExt
{
    public static void FirstUpdate(MergeHouseAISubController feature, HouseLogicContext context)
    {
        MergeEventManager school = context.Game.mergeEventManager;
        // The school's data outlives the HouseGame object: remove the subscriptions of an earlier one.
        school.ModelEventMergeEnergy.Clear();
        school.ModelEventMergeQueueUpdated.Clear();
        school.ModelEventMergeEnergy.Subscribe(context.Game.OnModelEventMergeEnergyChanged);
        school.ModelEventMergeQueueUpdated.Subscribe(context.Game.OnModelEventMergeQueueUpdated);
        SchoolLife.Instance.Follow(context.Game, context.View);
    }

    public static void OnUpdateFourFPS(MergeHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        SchoolLife.Instance.Follow(context.Game, context.View);
        if (context.Game.mergeEventManager is not { board: { } board } || !board.IsInit())
            return;
        OrderRules.Fill(context.Game);
        for (int y = 0; y < board.board!.Count; y++)
            foreach (MergeItem? item in board.board[y])
            {
                if (item is MergeGenItem { charges: 0 } generator && generator.cdUntil <= ServerTime.Unix)
                    MergeTable.Refill(context.Game, generator);
                else if (item is MergeBubbleItem { idleTimer: { } life } bubble)
                {
                    life.TickDown(deltaTime);
                    if (life.GetSecLeft() > 0)
                        continue;
                    Burst(context.Game, bubble);
                    return;
                }
            }
    }

    /// <summary>Takes the next item out of the generator at that place, or shows why that isn't possible.</summary>
    internal static void SpawnItems(HouseGame game, int x, int y)
    {
        if (MergeTable.Bring(game, x, y) is not { } fault)
            return;
        if (fault == "Merge/NoSpoons")
            UIMergeEnergyBuyDialogExt.Open(game);
        else
            Panel.Say(fault);
    }

    internal static void SpawnItems(this MergeHouseAISubController feature, int x, int y) => SpawnItems(feature.context.Game, x, y);

    internal static MergeItem CreateNewItemOnly(this MergeHouseAISubController feature, string itemId, MergeItemStatus status) =>
        MergeTable.CreateNewItemOnly(feature.context.Game, itemId, status);

    internal static void QueuePopFirstItemToCreateOnBoard(this MergeHouseAISubController feature) =>
        MergeTable.QueuePopFirstItemToCreateOnBoard(feature.context.Game);

    public static void CompleteOrder(this MergeHouseAISubController feature, uint orderId) =>
        OrderRules.Complete(feature.context.Game, orderId);

    /// <summary>Removes a bubble, and puts an item worth a few coins in its place.</summary>
    internal static void Burst(HouseGame game, MergeItem bubble)
    {
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(bubble.uuid);
        MergeTable.Remove(game, bubble, "burst");
        MergeTable.Put(game, new MergeSpawnContextBoard(cell), MergeTable.Id("FewCoins"));
    }
}
