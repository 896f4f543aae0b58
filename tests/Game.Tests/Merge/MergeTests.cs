/*
 * Tests the merge event: energy that refills with time, the best item reachable by merging, the
 * search for a free board cell, and the size, memory and comparison of orders. xUnit creates a new
 * instance for each test, so manager, game and recorded energy events start fresh. The constructor
 * registers a wand series of three items and a chest series with the generator g1, then subscribes
 * to the energy event before a test can reset the event. The clock of the base class stands still,
 * so energy refills only after SetTime.
 */
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.EventsData;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.Template;

namespace Merrowdale.Tests.Model;

public class MergeTests : GameFixture
{
    private readonly MergeEventManager merge = new();
    private readonly HouseGame game = new();
    private readonly List<(int Old, int New)> energyEvents = [];

    public MergeTests()
    {
        Define<MBItemTemplateModel>("""
            [{"templateId":"w0","mbSeriesId":"wand"},{"templateId":"w1","mbSeriesId":"wand"},{"templateId":"w2","mbSeriesId":"wand"},
             {"$type":"Tolvane.Merrowdale.Template.MBGenItemTemplate","templateId":"g1","mbSeriesId":"chest"}]
            """);
        Define<MBItemSeriesTemplateModel>(
            """[{"templateId":"wand","mbItemIds":["w0","w1","w2"]},{"templateId":"chest","mbItemIds":["g0","g1"]}]""");
        merge.ModelEventMergeEnergy.Subscribe(Record);
    }

    [Fact]
    public void Merge_energy_refills_over_time_and_none_is_lost_if_the_clock_is_set_back()
    {
        merge.ResetToNewEvent("first");
        Assert.Equal((100, -1), (merge.GetEnergy(), merge.energyCdStartAt));
        // The reset raises a single event from 0 to 100, and the read of the energy before this
        // check adds none.
        Assert.Equal([(0, 100)], energyEvents);

        merge.ModifyEnergy(-5);
        Assert.Equal((95, Start), (merge.GetEnergy(), merge.energyCdStartAt));
        // One point takes 120 seconds. After 359 seconds two points are added and the start moves
        // on by 240, so the remaining 119 seconds still count towards the next point.
        SetTime(Start + 359);
        Assert.Equal((97, Start + 240), (merge.GetEnergy(), merge.energyCdStartAt));
        SetTime(Start - 100_000);
        Assert.Equal(97, merge.GetEnergy());
        // Three more points after 360 seconds show that the wait is counted from the set-back time
        // and not from the old Start + 240, which now lies far in the future.
        SetTime(Start - 100_000 + 360);
        Assert.Equal((100, -1), (merge.GetEnergy(), merge.energyCdStartAt));

        // A gift may lift the energy above the refill limit of 100, and then there is nothing to
        // wait for. A cost larger than the stock stops at 0, from where 100 points of 120 seconds
        // each make 12000 seconds.
        merge.ModifyEnergy(30);
        Assert.Equal((130, 0), (merge.GetEnergy(), merge.GetSecTillMaxEnergy()));
        merge.ModifyEnergy(-500);
        Assert.Equal((0, 12000), (merge.GetEnergy(), merge.GetSecTillMaxEnergy()));
    }

    /// <summary>
    /// Two equal items make one of the next tier. Here five w0 give two w1, which give one w2; with
    /// the w2 already held that makes a pair, but w2 ends the series, so the answer stays w2.
    /// </summary>
    [Theory]
    [InlineData("w0 w0 w0 w0 w0 w2", "w2")]
    [InlineData("w0 w0 w0", "w1")]
    [InlineData("w0 w0 w0 w0", "w2")]
    [InlineData("", null)]
    public void The_highest_reachable_merge_item_includes_the_results_of_all_possible_merges(string held, string? highest)
    {
        foreach (string id in held.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            merge.QueueAddItem(id);
        Assert.Equal(highest, merge.GetHighestTierItemOnBoardOrQueueFromSeries(MBItemSeriesTemplate.GetById("wand")!));
    }

    [Fact]
    public void A_free_cell_is_found_in_the_nearest_ring_that_has_one()
    {
        // Each uuid encodes its cell as y * 5 + x + 1, so uuid 14 must be found at x 3, y 2.
        List<MergeItem?[]> rows = [.. Enumerable.Range(0, 5)
            .Select(y => Enumerable.Range(0, 5).Select(x => (MergeItem?)new MergeItem { uuid = (uint)(y * 5 + x + 1) }).ToArray())];
        merge.board.SetBoard(rows);
        // A full board is reported as (-1, -1). Next, the corner (4, 0), two rings away, is taken
        // until (1, 1) in the first ring becomes free.
        Assert.Equal(new Vector2Int(-1, -1), merge.board.FindClosestVacantLoc(game, new Vector2Int(2, 2)));
        merge.board.SetBoardItem(4, 0, null);
        Assert.Equal(new Vector2Int(4, 0), merge.board.FindClosestVacantLoc(game, new Vector2Int(2, 2)));
        merge.board.SetBoardItem(1, 1, null);
        Assert.Equal(new Vector2Int(1, 1), merge.board.FindClosestVacantLoc(game, new Vector2Int(2, 2)));
        Assert.Equal(new Vector2Int(3, 2), merge.board.GetItemCoordinate(14));
        Assert.Equal(14u, Reload(merge).board.GetBoardItemByUuid(14)!.uuid);
    }

    [Fact]
    public void Order_sizes_follow_a_fixed_tutorial_sequence_and_then_balanced_random_sets()
    {
        var sizes = new MergeOrderSizeData();
        Assert.Equal("TMSBSMSMBSMSMB", Next(14));
        for (int set = 0; set < 20; set++)
        {
            // The first draw must come before the length is read, because it brings in the new
            // set; until then orderSizeSymbols still belongs to the previous one. C# evaluates the
            // left operand first, so the order within this line matters.
            string symbols = Next(1) + Next(sizes.orderSizeSymbols.Length - 1);
            Assert.InRange(symbols.Length, 10, 12);
            Assert.Equal(1, symbols.Count(s => s == 'C'));
            // Counts from the C to the end of the set: exactly one B may follow the C, however
            // many come before it.
            Assert.Equal(1, symbols[symbols.IndexOf('C')..].Count(s => s == 'B'));
            Assert.Equal(set % 2 == 0 ? 1 : 0, symbols.Count(s => s == 'X'));
            Assert.InRange(symbols.Count(s => s == 'S'), 5, 6);
        }

        string Next(int count) => string.Concat(Enumerable.Range(0, count).Select(_ => sizes.GetNextOrderSymbol(game)));
    }

    [Fact]
    public void The_order_generator_remembers_how_much_of_each_item_series_was_ordered()
    {
        var items = merge.orders.orderItemGen;
        items.Init([], new Dictionary<string, float> { ["wand"] = 1.5f }, []);
        items.orderSeriesMemory.costMemory["wand"] = 8;
        items.OnOrdererdItems(["w2"], 0.5f);
        // The order raises the remembered cost of the wand series from 8 to 10.
        Assert.Equal((10, 6), (items.orderSeriesMemory.GetCost("wand"), items.GetHistoricSeriesOrdered("wand")));
        Assert.False(items.IsDirty());
        items.OnItemCreatedOrQueued("w1");
        Assert.False(items.IsDirty());
        // Only the generator g1 makes the order items dirty; the plain item w1 before it did not.
        items.OnItemCreatedOrQueued("g1");
        Assert.True(items.IsDirty());

        items.orderSeriesMemory.costMemory = new Dictionary<string, float> { ["a"] = 0, ["b"] = 0 };
        // With costs of zero throughout there is no sum to divide by, so the two series share the
        // weight evenly.
        Assert.Equal(0.5f, items.orderSeriesMemory.GetNormalizedWeights()["a"]);
    }

    [Fact]
    public void An_order_is_the_same_when_it_asks_for_the_same_things_as_often()
    {
        // statusFlag holds one bit for each item: 5 is binary 101, so the first and third items
        // are complete. SetItemOrderCompleted replaces the whole flag and treats any nonzero entry
        // as complete, so [0, 7, 0] sets only the second bit, which is 2.
        var order = new MergeOrder { itemIds = ["a", "a", "b"], statusFlag = 5 };
        Assert.True(order.IsSameOrder(["a", "b", "a"]));
        Assert.False(order.IsSameOrder(["a", "b"]));
        Assert.False(order.IsSameOrder(["a", "b", "b"]));
        Assert.Equal(2, order.CountOrderItemCompleted());
        order.SetItemOrderCompleted([0, 7, 0]);
        Assert.Equal(2, order.statusFlag);
    }

    private void Record(ModelEventMergeEnergyChangedData data) => energyEvents.Add((data.oldEnergy, data.newEnergy));
}
