/*
 * Tests the rules of the cooking school without its panel: orders, merging, bubbles, the waiting
 * queue, selling and the shop. Begin prepares a repeatable board with its first orders, and the
 * tests then act through MergeTable, OrderRules, MergeItemActions and SchoolShop. Items are held
 * by the board and named by uuid, while moves are given as cells, so tests look up a cell just
 * before they use it. Tests that depend on time replace the clock and move it by hand.
 */
using Lantern;
using Tolvane;
using Tolvane.Analytics;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Loot;
using Tolvane.Merrowdale.Merge;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Houses;

public class SchoolTests
{
    [Fact]
    public void A_player_who_merges_all_items_can_complete_one_order_after_another()
    {
        HouseGame game = Begin();
        MergeEventManager school = game.mergeEventManager;

        // Orders already on show plus the charges for those still to come, which is as many as can
        // be served while the time isn't moved on.
        int served = 0, all = school.orders.GetMergeOrdersCount() + school.orders.orderCharges.charges;
        // A turn does one thing at most: it serves a ready order, else merges a pair, else lets a
        // box bring something.
        for (int turn = 0; turn < 400; turn++)
        {
            if (school.orders.orders.Find(OrderRules.IsReady) is { } order)
            {
                IdleNum coins = game.GetResourceCount(SpecType.MergeCoinMagicSchool);
                OrderRules.Complete(game, order.orderId);
                Assert.True(game.GetResourceCount(SpecType.MergeCoinMagicSchool) > coins);
                served++;
            }
            else if (!MergeAnyPair(game)
                && school.board.GetAll().OfType<MergeGenItem>()
                .FirstOrDefault(static i => i is { status: MergeItemStatus.None, charges: > 0 }) is { } generator)
            {
                Vector2Int cell = school.board.GetItemCoordinate(generator.uuid);
                MergeTable.Bring(game, cell.X, cell.Y);
            }
            // A served order must be replaced at once while charges last. With two orders left to
            // serve, 2 are expected instead of 3.
            Assert.Equal(Math.Min(3, all - served), school.orders.GetMergeOrdersCount());
            // Filled cells and listed items must agree, so a merge or a new item can neither lose
            // an item nor list one twice.
            Assert.Equal(school.board.board!.Sum(static row => row.Count(static i => i != null)), school.board.GetAll().Count());
        }
        Assert.InRange(served, 5, all);
        Assert.InRange(school.GetEnergy(), 0, 99);
    }

    [Fact]
    public void A_bubble_on_the_merge_board_bursts_after_a_minute()
    {
        GameModes modes = PlayedGame.Begin();
        HouseGame game = Begin(modes.houseGame);
        MergeBoard board = game.mergeEventManager.board;
        using var clock = new GameClock(ServerTime.Utc);
        // Moves the clock first and then runs the update, so the update already sees the later
        // time.
        void Pass(int seconds)
        {
            clock.Now = clock.Now.AddSeconds(seconds);
            MergeHouseAISubControllerExt.OnUpdateFourFPS(modes.houseGameAI.GetAISubController<MergeHouseAISubController>()!,
                modes.houseGameAI.context, seconds);
        }
        // The first update sets up the board of today's school.
        Pass(0);
        MergeTable.Put(game, new MergeSpawnContextBoard(board.FindClosestVacantLoc(game, default)), "TeaCupMBItemTemplate",
            MergeItemStatus.Bubble);
        // The bubble must still be there after 59 seconds and be gone from second 60 on.
        for (int sec = 1; sec <= 61; sec++)
        {
            Pass(1);
            Assert.Equal(sec < 60, board.GetAll().OfType<MergeBubbleItem>().Any());
        }
    }

    [Fact]
    public void After_all_orders_are_completed_new_guests_arrive_within_an_hour()
    {
        HouseGame game = Begin();
        // This is the manager's own list, so clearing it removes the guests and lets Fill bring
        // others until the charges are used up.
        List<MergeOrder> guests = game.mergeEventManager.orders.orders;
        using var clock = new GameClock(ServerTime.Utc);
        for (int i = 0; i < 20; i++)
        {
            guests.Clear();
            OrderRules.Fill(game);
        }
        Assert.Empty(guests);
        Assert.True(OrderRules.UntilNext(game) > TimeSpan.Zero);
        clock.Now = clock.Now.AddHours(1);
        OrderRules.Fill(game);
        // An hour is enough for all three places, and with those filled there is no next guest to
        // wait for, hence null.
        Assert.Equal((3, null), (guests.Count, OrderRules.UntilNext(game)));
    }

    [Fact]
    public void An_empty_lunch_box_disappears_and_an_upgraded_bell_raises_order_rewards()
    {
        HouseGame game = Begin();
        MergeBoard board = game.mergeEventManager.board;
        Vector2Int cell = board.FindClosestVacantLoc(game, new Vector2Int(3, 4));
        MergeItem box = MergeTable.Put(game, new MergeSpawnContextBoard(cell), MergeTable.Id("LunchBox"));
        int energy = game.mergeEventManager.GetEnergy();
        // The box must answer six times and then vanish, without using energy. Loose items are
        // removed before each turn to keep cells free; ToArray is needed because Remove changes
        // the board while it is being listed.
        for (int i = 0; i < 6; i++)
        {
            foreach (MergeItem other in board.GetAll().Where(i => i is { status: MergeItemStatus.None } and not MergeGenItem).ToArray())
                MergeTable.Remove(game, other, "test");
            Assert.Null(MergeTable.Bring(game, cell.X, cell.Y));
        }
        Assert.Equal((null, energy), (board.GetBoardItemByUuid(box.uuid), game.mergeEventManager.GetEnergy()));

        var order = new MergeOrder { rewards = [new LootChest(SpecType.MergeCoinMagicSchool, 20)] };
        Assert.Equal(new IdleNum(20), OrderRules.Leaves(game, order)[0].dropCount);
        // One use of the bell raises a reward of 20 coins to 21.
        game.mergeEventManager.IncEvoSeriesUseTimes("Bell");
        Assert.Equal(new IdleNum(21), OrderRules.Leaves(game, order)[0].dropCount);
    }

    [Fact]
    public void A_merge_item_dropped_on_a_different_one_swaps_places_with_it()
    {
        HouseGame game = Begin();
        MergeBoard board = game.mergeEventManager.board;
        // First and Last give two different boxes as long as the board has at least two that are
        // free to move.
        MergeItem crate = board.GetAll().First(static i => i is MergeGenItem { status: MergeItemStatus.None }),
            other = board.GetAll().Last(static i => i is MergeGenItem { status: MergeItemStatus.None });
        Vector2Int from = board.GetItemCoordinate(crate.uuid), to = board.GetItemCoordinate(other.uuid);

        MergeTable.Drop(game, crate, to);
        Assert.Equal((to, from), (board.GetItemCoordinate(crate.uuid), board.GetItemCoordinate(other.uuid)));

        // This drop must be refused, and the crate stays in the cell it got from the swap.
        MergeTable.Drop(game, crate, new Vector2Int(0, 0));
        Assert.Equal(to, board.GetItemCoordinate(crate.uuid));
    }

    [Fact]
    public void Waiting_items_fill_the_table_to_the_last_cell()
    {
        HouseGame game = Begin();
        MergeEventManager school = game.mergeEventManager;
        // As many items are queued as there are empty cells, so the last one taken from the queue
        // must fill the last cell and leave nothing waiting.
        int free = school.board.board!.Sum(static row => row.Count(static i => i == null));
        for (int i = 0; i < free; i++)
            school.QueueAddItem(MergeTable.Id("Tart"));
        for (int i = 0; i < free; i++)
            MergeTable.QueuePopFirstItemToCreateOnBoard(game);
        Assert.Equal((true, null), (school.board.IsFull(), school.PeekFirstItem()));
    }

    [Fact]
    public void A_merge_item_cannot_be_sold_twice()
    {
        HouseGame game = Begin();
        MergeItem flour = MergeTable.Put(game,
            new MergeSpawnContextBoard(game.mergeEventManager.board.FindClosestVacantLoc(game, new Vector2Int(3, 4))),
            MergeTable.Id("Tart"));

        MergeItemActions.Sell(game, flour);
        IdleNum coins = game.GetResourceCount(SpecType.MergeCoinMagicSchool);
        // The item has already left the board, but the variable still refers to it. A second sale
        // must pay nothing.
        MergeItemActions.Sell(game, flour);

        Assert.True(coins > IdleNum.zero);
        Assert.Equal(coins, game.GetResourceCount(SpecType.MergeCoinMagicSchool));
    }

    [Fact]
    public void When_a_school_room_is_complete_the_shop_offers_the_next_one()
    {
        HouseGame game = Begin();
        game.GrantLoot(new LootChest(SpecType.MergeCoinMagicSchool, 100000), AnalyticsSource.Cheat);
        var rooms = new HashSet<string>();
        while (SchoolShop.HasSomething(game))
        {
            string room = SchoolShop.Room(game);
            // Add returns false for a room that was offered before. This also ends the loop with a
            // failure if the purchases don't complete a room, since the shop would then offer the
            // same one again.
            Assert.True(rooms.Add(room));
            foreach (StringIntPair piece in SchoolShop.Pieces(room))
                SchoolShop.Buy(game, piece.key);
        }
        Assert.Equal(4, rooms.Count);
        // With everything bought, the shop must still name one of the four rooms.
        Assert.Contains(SchoolShop.Room(game), rooms);
    }

    /// <summary>
    /// Seeds the shared random state before the board is laid out and the orders are drawn, so both
    /// come out the same in each run. A test that also needs the GameModes passes in its own game.
    /// </summary>
    private static HouseGame Begin(HouseGame? game = null)
    {
        GlobalRandom.State = RandomState.FromSeed(1);
        game ??= PlayedGame.Begin().houseGame;
        game.mergeEventManager.ResetToNewEvent("Test");
        MergeTable.LayOut(game);
        OrderRules.Fill(game);
        return game;
    }

    /// <summary>
    /// Does at most one merge and tells whether it did. Items that a guest needs aren't dragged
    /// away, or the orders might never become ready. It returns right after the drop because the
    /// copied list is then out of date.
    /// </summary>
    private static bool MergeAnyPair(HouseGame game)
    {
        MergeBoard board = game.mergeEventManager.board;
        MergeItem[] all = [.. board.GetAll()];
        foreach (MergeItem item in all)
            foreach (MergeItem other in all)
                if (MergeTable.Next(item, other) != null && !game.mergeEventManager.orders.IsNeedItem(item.templateId))
                {
                    MergeTable.Drop(game, item, board.GetItemCoordinate(other.uuid));
                    return true;
                }
        return false;
    }
}
