/*
 * Plays the merge board of the cooking school and then spends the earnings on furniture. Play
 * repeats small deeds, each of which changes the board at most once and returns whether it did.
 * BuyFurniture follows when no deed succeeds any more or the limit is reached, so that it can use
 * what the orders and sales have brought in.
 */
using Lantern;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.View;

namespace Merrowdale.Simulation;

/// <summary>Plays the cooking school: serves orders, merges equal items, and cooks new ones until the spoons are used up.</summary>
internal static class SchoolGoer
{
    /// <summary>
    /// Upper limit of deeds per visit, which ends the loop in Play even if there would still be
    /// something to do.
    /// </summary>
    private const int MostDeeds = 300;

    internal static void Play(GameModes modes, Action<string> news)
    {
        HouseGame game = modes.houseGame;
        if (School.Running(game) == null || !game.mergeEventManager.board.IsInit())
            return;
        news("cooking school");
        // The || stops at the first deed that succeeds, so each pass does one thing and the next
        // starts again with the orders. Merging therefore goes before cooking, and an item is sold
        // only when the other four deeds have failed.
        for (int deed = 0; deed < MostDeeds
            && (Serve(game) || TakePresent(game) || Combine(game) || Cook(game) || MakeRoom(game)); deed++) { }
        BuyFurniture(modes, news);
    }

    private static void BuyFurniture(GameModes modes, Action<string> news)
    {
        HouseGame game = modes.houseGame;
        // Picks the first piece that is affordable and not yet owned, and searches again after
        // each purchase. A purchase has to make the piece owned or use up the money, or the loop
        // wouldn't end.
        while (Array.Find(SchoolShop.Pieces(SchoolShop.Room(game)),
            piece => !SchoolShop.IsOwned(game, piece.key) && game.IsHaveEnough(HouseDecorTemplate.GetById(piece.key)!.cost!)) is { } wanted)
        {
            if (!Hand.Use<UIMergeEventStoreView>(modes, "merge/store",
                (panel, _, houses) => panel.Initialize(game, houses, game.mergeEventManager.eventId!, isLastChance: false),
                panel => Hand.Buy(panel, wanted.key)))
                SchoolShop.Buy(game, wanted.key);
            news("from school: " + HomePlayerExt.Short(wanted.key));
        }
    }

    /// <summary>
    /// Evaluated lazily over the board, so a caller that changes the board must stop enumerating
    /// right away, as Combine does, or take a copy first, as Cook does.
    /// </summary>
    private static IEnumerable<MergeItem> Free(HouseGame game) =>
        game.mergeEventManager.board.GetAll().Where(static item => item.status == MergeItemStatus.None);

    private static bool Serve(HouseGame game)
    {
        if (game.mergeEventManager.orders.orders.Find(OrderRules.IsReady) is not { } order)
            return false;
        OrderRules.Complete(game, order.orderId);
        return true;
    }

    private static bool TakePresent(HouseGame game)
    {
        if (Free(game).FirstOrDefault(static item =>
            MBItemTemplate.GetById(item.templateId) is MBLootItemTemplate { drop: not null }) is not { } present)
            return false;
        MergeItemActions.Claim(game, present);
        return true;
    }

    private static bool Combine(HouseGame game)
    {
        MergeBoard board = game.mergeEventManager.board;
        // Only the item that is moved must be free; its partner is sought among everything on the
        // board. The item is dropped on the partner's cell, and the method returns because the
        // board has changed.
        foreach (MergeItem item in Free(game))
            if (board.GetAll().FirstOrDefault(other => MergeTable.Next(item, other) != null) is { } other)
            {
                MergeTable.Drop(game, item, board.GetItemCoordinate(other.uuid));
                return true;
            }
        return false;
    }

    private static bool Cook(HouseGame game)
    {
        foreach (MergeGenItem box in Free(game).OfType<MergeGenItem>().Where(static box => box.charges > 0).ToArray())
        {
            Vector2Int cell = game.mergeEventManager.board.GetItemCoordinate(box.uuid);
            // Null means that the box gave an item. After any other result the next box is tried,
            // and if none works, Play goes on to MakeRoom.
            if (MergeTable.Bring(game, cell.X, cell.Y) == null)
                return true;
        }
        return false;
    }

    /// <summary>If the table is full, sells the cheapest item. Returns whether an item was sold.</summary>
    private static bool MakeRoom(HouseGame game)
    {
        // Items with an orderValue of 0 are never sold: of the values 0, 5 and 2, the item worth 2
        // goes. Without a candidate MinBy gives null, and nothing is sold.
        if (!game.mergeEventManager.board.IsFull()
            || Free(game).Where(static item => MBItemTemplate.GetById(item.templateId)!.orderValue > 0)
            .MinBy(static item => MBItemTemplate.GetById(item.templateId)!.orderValue) is not { } least)
            return false;
        MergeItemActions.Sell(game, least);
        return true;
    }
}
