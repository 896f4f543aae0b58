using Lantern;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.AI;

/// <summary>The cooking school: begins with its event, and goes on while nobody looks.</summary>
public static class MergeHouseAISubControllerExt
{
    public static void FirstUpdate(MergeHouseAISubController feature, HouseLogicContext context)
    {
        MergeEventManager school = context.Game.mergeEventManager;
        // The school outlives the game, and an earlier one may still listen.
        school.ModelEventMergeEnergy.Clear();
        school.ModelEventMergeQueueUpdated.Clear();
        school.ModelEventMergeEnergy.Subscribe(context.Game.OnModelEventMergeEnergyChanged);
        school.ModelEventMergeQueueUpdated.Subscribe(context.Game.OnModelEventMergeQueueUpdated);
        Follow(context);
    }

    public static void OnUpdateFourFPS(MergeHouseAISubController feature, HouseLogicContext context, float deltaTime)
    {
        Follow(context);
        if (context.Game.mergeEventManager is not { board: { } board } || !board.IsInit())
            return;
        MergeWishes.Fill(context.Game);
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

    public static MergeItem CreateNewItemOnly(HouseGame game, string itemId, MergeItemStatus status) => MergeTable.Make(game, itemId, status);

    public static void MergeBoardUseSpawner(HouseGame game, int x, int y)
    {
        if (MergeTable.Bring(game, x, y) is not { } fault)
            return;
        if (fault == "Merge/NoSpoons")
            UIMergeEnergyBuyDialogExt.Open(game);
        else
            Panel.Say(fault);
    }

    public static void CompleteOrder(HouseLogicContext context, MergeHouseAISubController feature, uint orderId) => MergeWishes.Complete(context.Game, orderId);

    public static void QueuePopFirstItemToCreateOnBoard(HouseGame game) => MergeTable.FreeFromQueue(game);

    /// <summary>What nobody caught leaves a coin behind.</summary>
    internal static void Burst(HouseGame game, MergeItem bubble)
    {
        Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(bubble.uuid);
        MergeTable.Remove(game, bubble, "burst");
        MergeTable.Put(game, new MergeSpawnContextBoard(cell), MergeTable.Id("FewCoins"));
    }

    /// <summary>A new event starts with a new table; one that is over stays as it was until then.</summary>
    private static void Follow(HouseLogicContext context)
    {
        HouseGame game = context.Game;
        MergeEventManager school = game.mergeEventManager;
        if (context.View is { } view && SchoolShop.IsLastChance(game))
        {
            SchoolShop.OfferLastChance(game, view);
            return;
        }
        if (MergeEventDef.GetActive() is not { } active || school.eventId == active.id && school.board.IsInit())
            return;
        string? old = school.eventId;
        if (old != null)
            TolAnalyticsSubManager.LogCustomEvent("MergeEvent", [("event", old), .. school.statsTracker.stats.Select(static s => (s.Key, (object?)s.Value))]);
        school.ResetToNewEvent(active.id);
        MergeTable.LayOut(game);
        MergeWishes.Fill(game);
        game.ModelEventMergeEventIdChanged.Invoke(EventDataPool.instance.GetModelEventMergeEventIdChangedData(old ?? "", active.id));
    }
}
