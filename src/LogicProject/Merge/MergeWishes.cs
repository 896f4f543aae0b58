/*
 * Keeps the counter filled with orders and settles them. Fill tops the list up through Next, which
 * chooses size, items, guest and rewards; Pick chooses each item by weights that Weigh derives
 * from the unlocked generators on the board. Check then matches orders with board items and puts
 * the ready ones first. Complete matches once more, removes the items, grants the rewards and
 * calls Fill for a replacement. All of this works on the order list and the board held by
 * mergeEventManager.
 */
using Lantern;

namespace Tolvane.Merrowdale.Merge;

/// <summary>Who waits at the counter, for what, and what he leaves for it.</summary>
internal static class MergeWishes
{
    /// <summary>
    /// AtOnce must not exceed the number of guests, since each waiting order has a different one.
    /// CoinPart divides the value of the items to get the coins. Draws limits the attempts to find
    /// an order that nobody else has.
    /// </summary>
    private const int AtOnce = 3, CoinPart = 2, Draws = 12;

    /// <summary>How quickly it is forgotten what was asked for lately.</summary>
    private const float Memory = 0.7f;

    /// <summary>
    /// Upper limit for the spoons estimated for one item: a share of 0.25 gives 1 / 0.25 = 4, while
    /// 0.05 would give 20 and is cut to 8.
    /// </summary>
    private const float MostSpoons = 8;

    private static readonly string[] series = ["Baking", "Jam", "Tea"];

    private static readonly string[] guests =
    [
        "BiscuitGuestUnitTemplate", "PoppyGuestUnitTemplate", "RustyGuestUnitTemplate", "SageGuestUnitTemplate", "TansyGuestUnitTemplate", "BrambleGuestUnitTemplate",
        "MadamePlumGuestUnitTemplate", "CaptainTideGuestUnitTemplate", "ThimbleGuestUnitTemplate",
    ];

    /// <summary>For each size of order: the lowest and highest level of what is asked for, one for each item.</summary>
    private static (int Low, int High)[] Levels(char size) => size switch
    {
        MergeOrderSizeData.ORDER_SYM_TUTORIAL => [(1, 1)],
        MergeOrderSizeData.ORDER_SYM_SMALL => [(1, 2)],
        MergeOrderSizeData.ORDER_SYM_MEDIUM => [(1, 2), (2, 2)],
        MergeOrderSizeData.ORDER_SYM_LARGE => [(2, 3), (2, 3)],
        MergeOrderSizeData.ORDER_SYM_XLARGE => [(2, 3), (3, 3), (2, 3)],
        MergeOrderSizeData.ORDER_SYM_BOSS => [(3, 4), (2, 2)],
        _ => [(2, 3)],
    };

    internal static void Fill(HouseGame game)
    {
        MergeOrders orders = game.mergeEventManager.orders;
        // A full counter ends here, without a check or an event.
        if (orders.GetMergeOrdersCount() >= AtOnce)
            return;
        // Orders are added one by one, because Next compares with those already in the list to
        // avoid a repeated guest or order.
        while (orders.GetMergeOrdersCount() < AtOnce)
            orders.orders.Add(Next(game, orders));
        Check(game);
        game.ModelEventMergeOrdersUpdated.Invoke(EventDataPool.instance.GetModelEventMergeOrdersUpdatedData());
    }

    /// <summary>Marks what is on the table already. One cake serves one guest at a time, the first in the row.</summary>
    internal static void Check(HouseGame game)
    {
        foreach (MergeOrder order in game.mergeEventManager.orders.orders)
        {
            // Read before the update, since the event reports both the old and the new state.
            int oldFlag = order.statusFlag, oldCount = order.CountOrderItemCompleted();
            order.SetItemOrderCompleted(Served(game, order));
            if (order.statusFlag != oldFlag)
                game.ModelEventMergeOrderDetailChanged.Invoke(
                    EventDataPool.instance.GetModelEventMergeOrderDetailChangedData(order.orderId, oldCount, order.CountOrderItemCompleted(), oldFlag, order.statusFlag));
        }
        // Sorting rewrites the list, so it has to wait until the loop over it has ended.
        Sort(game);
    }

    /// <summary>Who can be served stands first.</summary>
    private static void Sort(HouseGame game)
    {
        List<MergeOrder> orders = game.mergeEventManager.orders.orders;
        // The sort is stable: if only B is ready, A, B, C becomes B, A, C, and the others keep
        // their order.
        MergeOrder[] sorted = [.. orders.OrderByDescending(IsReady)];
        if (orders.SequenceEqual(sorted))
            return;
        orders.Clear();
        orders.AddRange(sorted);
        game.ModelEventMergeOrderSortingChanged.Invoke(EventDataPool.instance.GetModelEventMergeOrderSortingChangedData());
    }

    internal static bool IsReady(MergeOrder order) => order.CountOrderItemCompleted() == order.itemIds.Count;

    internal static void Complete(HouseGame game, uint orderId)
    {
        MergeEventManager school = game.mergeEventManager;
        // Matches against the board again instead of relying on the saved flags. A single 0 means
        // that an item is missing, and then nothing is taken or granted.
        if (school.orders.GetMergeOrder(orderId) is not { } order || Served(game, order) is var items && items.Contains(0u))
            return;
        // Templates and cells are noted first, because they can't be looked up once the items have
        // left the board.
        List<(string ItemId, Vector2Int Cell)> used = [.. items.Select(id => (school.board.GetBoardItemByUuid(id)!.templateId, school.board.GetItemCoordinate(id)))];
        foreach (uint id in items)
            MergeTable.Remove(game, school.board.GetBoardItemByUuid(id)!, "order");
        // Must come before Fill, which would otherwise still count this order and might bring
        // nobody new.
        school.orders.RemoveMergeOrder(orderId);
        school.orders.IncNumOrdersCompleted(order.orderSymbol[0]);
        LootChest[] rewards = order.rewards ?? [];
        foreach (LootChest reward in rewards)
            game.GrantLoot(reward, AnalyticsSource.Merge_OrderReward, order.orderSymbol);
        game.ModelEventMergeOrderComplete.Invoke(EventDataPool.instance.GetModelEventMergeOrderCompleteData(orderId, used, rewards));
        Fill(game);
    }

    /// <summary>The item on the table for each thing that is asked for; 0 where there is none.</summary>
    private static uint[] Served(HouseGame game, MergeOrder order)
    {
        // Ids already in the array are skipped, so one item can't count twice within an order: two
        // Rolls wanted and one on the board with id 7 give [7, 0]. Other orders are not
        // considered. Locked items and bubbles don't count.
        var items = new uint[order.itemIds.Count];
        for (int i = 0; i < items.Length; i++)
            items[i] = game.mergeEventManager.board.GetAll().FirstOrDefault(item => item.status == MergeItemStatus.None && item.templateId == order.itemIds[i] && !items.Contains(item.uuid))?.uuid ?? 0;
        return items;
    }

    private static MergeOrder Next(HouseGame game, MergeOrders orders)
    {
        char size = orders.orderSize.GetNextOrderSymbol(game);
        string[] items = [];
        // Nobody asks for what another guest waits for already, unless there is nothing else.
        for (int i = 0; i < Draws && (i == 0 || orders.IsHaveSameOrder(items)); i++)
            items = [.. Levels(size).Select(levels => Pick(game, orders, levels.Low, levels.High))];
        // Called after the loop, so that only the items finally ordered are remembered, not the
        // rejected draws.
        orders.orderItemGen.OnOrdererdItems(items, Memory);
        string[] free = [.. guests.Where(guest => !orders.orders.Exists(o => o.unitTemplateId == guest))];
        return new MergeOrder
        {
            orderId = ++orders.orderUUID, unitTemplateId = free[game.rng.Range(0, free.Length)], itemIds = [.. items], orderSymbol = size.ToString(), rewards = Rewards(size, items),
        };
    }

    /// <summary>By chance, but rather what the player's boxes bring often and what was wanted little of late.</summary>
    private static string Pick(HouseGame game, MergeOrders orders, int low, int high)
    {
        MergeOrderItemGeneratorData gen = orders.orderItemGen;
        if (gen.IsDirty())
            Weigh(game, gen);
        // A series' weight shrinks as its remembered cost grows: 0.6 with a cost of 2 becomes 0.6
        // / 3 = 0.2.
        float[] weights = [.. series.Select(id => gen.simulatedSeriesWeights!.GetValueOrDefault(id) / (1 + gen.orderSeriesMemory.GetCost(id)))];
        float drawn = game.rng.Range(0f, weights.Sum());
        int chosen = 0;
        // Walks through the weights until the drawn number is used up. With 0.5, 0.3, 0.2 and a
        // draw of 0.6, 0.1 is left after the first, so the second is chosen. The last series takes
        // whatever remains, including rounding errors.
        while (chosen < series.Length - 1 && (drawn -= weights[chosen]) > 0)
            chosen++;
        string[] items = MBItemSeriesTemplate.GetById(series[chosen])!.mbItemIds;
        // Levels are indexes from 0, and high is included. A level beyond the end of a short
        // series gives its last item: level 4 of four items becomes index 3.
        return items[Math.Min(game.rng.Range(low, high + 1), items.Length - 1)];
    }

    /// <summary>What the boxes on the table can bring, and how many spoons a thing of each series takes.</summary>
    private static void Weigh(HouseGame game, MergeOrderItemGeneratorData gen)
    {
        MBGenItemTemplate[] boxes = [.. game.mergeEventManager.board.GetAll().Where(static i => i.status == MergeItemStatus.None).Select(static i => MBItemTemplate.GetById(i.templateId)).OfType<MBGenItemTemplate>()];
        // The best generator counts for each series, not the sum of them. DefaultIfEmpty gives 0
        // where none fits, as Max would throw on an empty sequence.
        var shares = series.ToDictionary(static id => id, id => boxes.Where(box => box.IsCanGenerateSeries(id)).Select(box => Share(box, id)).DefaultIfEmpty().Max());
        bool hasAny = shares.Values.Any(static share => share > 0);
        // If no generator brings any of the series, all get weight 1 and are equally likely.
        // Series with a share of 0 are left out of the spoon costs, which avoids dividing by zero.
        // Duplicate generators are dropped because ToDictionary throws on a repeated key.
        gen.Init(
            shares.ToDictionary(static s => s.Key, s => hasAny ? s.Value : 1),
            shares.Where(static s => s.Value > 0).ToDictionary(static s => s.Key, static s => Math.Min(1 / s.Value, MostSpoons)),
            boxes.DistinctBy(static box => box.templateId).ToDictionary(static box => box.templateId, static box => MBItemSeriesTemplate.GetById(box.mbSeriesId)!.GetItemIndex(box.templateId)));
    }

    private static float Share(MBGenItemTemplate box, string seriesId) =>
        View.UIMergeItemInfoViewExt.Brings(box).Where(b => MBItemTemplate.GetById(b.Item)?.mbSeriesId == seriesId).Sum(static b => b.Share);

    private static LootChest[] Rewards(char size, string[] items)
    {
        int worth = items.Sum(static id => MBItemTemplate.GetById(id)!.orderValue);
        // Whole-number division rounds down, but at least one coin is paid: a worth of 7 gives 3,
        // and a worth of 1 gives 1.
        LootChest coins = new(SpecType.MergeCoinMagicSchool, new IdleNum(Math.Max(1, worth / CoinPart)));
        return size switch
        {
            MergeOrderSizeData.ORDER_SYM_LARGE => [coins, LootChest.ChestMergeEnergy(8)],
            MergeOrderSizeData.ORDER_SYM_XLARGE => [coins, LootChest.ChestMergeItem(MergeTable.Id("TeaTable"))],
            MergeOrderSizeData.ORDER_SYM_BOSS => [coins, LootChest.ChestMergeItem(MergeTable.Id("Crate"))],
            _ => [coins],
        };
    }
}
