using Lantern;

namespace Tolvane.Merrowdale.Merge;

/// <summary>The orders of guests at the cooking school: which items they want, which of these are ready, and how much they pay.</summary>
internal static class OrderRules
{
    internal const int AtOnce = 3;

    private const int CoinPart = 2, Draws = 12, MostCharges = 15, ChargeSec = 360, LeastWorth = 3, BetterPerBell = 20;

    /// <summary>
    /// The game records how much was ordered of each series, and chooses series with low amounts more often. Each new order first
    /// multiplies all amounts by this factor, so that older orders count less.
    /// </summary>
    private const float OrderRecordRetention = 0.7f;

    private const float MostSpoons = 8;

    private const string Bell = "Bell";

    private static readonly string[] series = ["Baking", "Jam", "Tea"];

    private static readonly string[] guests =
    [
        "BiscuitGuestUnitTemplate", "PoppyGuestUnitTemplate", "RustyGuestUnitTemplate", "SageGuestUnitTemplate", "TansyGuestUnitTemplate",
        "BrambleGuestUnitTemplate",
        "MadamePlumGuestUnitTemplate", "CaptainTideGuestUnitTemplate", "ThimbleGuestUnitTemplate",
    ];

    /// <summary>
    /// For each item in an order of this size, returns the lowest and highest number of spoons (the school's energy) that it may take to
    /// make.
    /// </summary>
    private static (int Low, int High)[] Spoons(char size) => size switch
    {
        MergeOrderSizeData.ORDER_SYM_TUTORIAL => [(4, 5)],
        MergeOrderSizeData.ORDER_SYM_SMALL => [(4, 14)],
        MergeOrderSizeData.ORDER_SYM_MEDIUM => [(4, 12), (8, 15)],
        MergeOrderSizeData.ORDER_SYM_LARGE => [(12, 28), (12, 28)],
        MergeOrderSizeData.ORDER_SYM_XLARGE => [(12, 30), (28, 40), (12, 30)],
        MergeOrderSizeData.ORDER_SYM_BOSS => [(16, 48), (8, 15)],
        _ => [(12, 24)],
    };

    /// <summary>
    /// Adds guests until all places are taken. To limit their number, each guest uses up one of at most 15 charges, and one charge refills
    /// every six minutes.
    /// </summary>
    internal static void Fill(HouseGame game)
    {
        MergeOrders orders = game.mergeEventManager.orders;
        Refill(orders.orderCharges);
        int before = orders.GetMergeOrdersCount();
        for (; orders.GetMergeOrdersCount() < AtOnce && orders.orderCharges.charges > 0; orders.orderCharges.IncCharges(-1))
            orders.orders.Add(Next(game, orders));
        if (orders.GetMergeOrdersCount() == before)
            return;
        Check(game);
        game.ModelEventMergeOrdersUpdated.Invoke(EventDataPool.instance.GetModelEventMergeOrdersUpdatedData());
    }

    /// <summary>Time until the next guest comes; null while all places are taken.</summary>
    internal static TimeSpan? UntilNext(HouseGame game) =>
        game.mergeEventManager.orders.GetMergeOrdersCount() >= AtOnce
            ? null
            : TimeSpan.FromSeconds(Math.Max(0, game.mergeEventManager.orders.orderCharges.chargeCdStartAt + ChargeSec - ServerTime.Unix));

    private static void Refill(MergeOrderChargesData door)
    {
        long now = ServerTime.Unix;
        if (door.chargeCdStartAt == 0)
            (door.charges, door.chargeCdStartAt) = (MostCharges, now);
        door.chargeCdStartAt = Math.Min(door.chargeCdStartAt, now);
        long back = (now - door.chargeCdStartAt) / ChargeSec;
        door.IncCharges((int)Math.Min(back, MostCharges - door.charges));
        door.chargeCdStartAt = door.charges >= MostCharges ? now : door.chargeCdStartAt + back * ChargeSec;
    }

    /// <summary>
    /// Updates which ordered items are on the board. An item can count for several orders; the first one to be completed takes it.
    /// </summary>
    internal static void Check(HouseGame game)
    {
        foreach (MergeOrder order in game.mergeEventManager.orders.orders)
        {
            int oldFlag = order.statusFlag, oldCount = order.CountOrderItemCompleted();
            order.SetItemOrderCompleted(Served(game, order));
            if (order.statusFlag != oldFlag)
                game.ModelEventMergeOrderDetailChanged.Invoke(
                    EventDataPool.instance.GetModelEventMergeOrderDetailChangedData(order.orderId, oldCount,
                        order.CountOrderItemCompleted(), oldFlag, order.statusFlag));
        }
        Sort(game);
    }

    /// <summary>Moves orders that are ready to the front of the list.</summary>
    private static void Sort(HouseGame game)
    {
        List<MergeOrder> orders = game.mergeEventManager.orders.orders;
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
        if (school.orders.GetMergeOrder(orderId) is not { } order || Served(game, order) is var items && items.Contains(0u))
            return;
        List<(string ItemId, Vector2Int Cell)> used = [
            .. items.Select(id => (school.board.GetBoardItemByUuid(id)!.templateId, school.board.GetItemCoordinate(id)))];
        foreach (uint id in items)
            MergeTable.Remove(game, school.board.GetBoardItemByUuid(id)!, "order");
        school.orders.RemoveMergeOrder(orderId);
        school.orders.IncNumOrdersCompleted(order.orderSymbol[0]);
        LootChest[] rewards = Leaves(game, order);
        Floors.Graduates.OnWishServed(game);
        foreach (LootChest reward in rewards)
            game.GrantLoot(reward, AnalyticsSource.Merge_OrderReward, order.orderSymbol);
        game.ModelEventMergeOrderComplete.Invoke(EventDataPool.instance.GetModelEventMergeOrderCompleteData(orderId, used, rewards));
        Fill(game);
    }

    /// <summary>For each ordered item, returns the ID of a matching item on the board, or 0 if there is none.</summary>
    private static uint[] Served(HouseGame game, MergeOrder order)
    {
        var items = new uint[order.itemIds.Count];
        for (int i = 0; i < items.Length; i++)
            items[i] = game.mergeEventManager.board.GetAll()
                .FirstOrDefault(item => item.status == MergeItemStatus.None && item.templateId == order.itemIds[i]
                    && !items.Contains(item.uuid))?.uuid ?? 0;
        return items;
    }

    /// <summary>
    /// How much the guest pays. Each upgrade of the bell, a special item of the cooking school, adds 5 % to the coins of all orders.
    /// </summary>
    internal static LootChest[] Leaves(HouseGame game, MergeOrder order)
    {
        int polished = game.mergeEventManager.GetEvoSeriesUseTimes(Bell);
        return [.. (order.rewards ?? []).Select(left => polished == 0 || left.specType != SpecType.MergeCoinMagicSchool ? left
            : new LootChest(left) { dropCount =
                new IdleNum(Math.Ceiling(left.dropCount.Standard() * (BetterPerBell + polished) / BetterPerBell)) })];
    }

    private static MergeOrder Next(HouseGame game, MergeOrders orders)
    {
        char size = orders.orderSize.GetNextOrderSymbol(game);
        string[] items = [];
        if (size == MergeOrderSizeData.ORDER_SYM_CUSTOM && Best(game, orders) is { } best)
            (size, items) = (MergeOrderSizeData.ORDER_SYM_SPECIAL, [best]);
        // Choose other items if another guest already waits for the same ones, but only a limited number of times.
        else
            for (int i = 0; i < Draws && (i == 0 || orders.IsHaveSameOrder(items)); i++)
                items = [.. Spoons(size).Select(spoons => Pick(game, orders, game.rng.Range(spoons.Low, spoons.High + 1)))];
        orders.orderItemGen.OnOrdererdItems(items, OrderRecordRetention);
        string[] free = [.. guests.Where(guest => !orders.orders.Exists(o => o.unitTemplateId == guest))];
        return new MergeOrder
        {
            orderId = ++orders.orderUUID,
            unitTemplateId = ArrayUtil.RandomSelect(free, game.rng)!,
            itemIds = [.. items],
            orderSymbol = size.ToString(),
            rewards = Rewards(size, items, orders),
        };
    }

    /// <summary>
    /// Returns the player's best item from the series that guests have ordered least. If that item is worth too little for an order, tries
    /// the next series.
    /// </summary>
    private static string? Best(HouseGame game, MergeOrders orders) => series.OrderBy(orders.orderItemGen.GetHistoricSeriesOrdered)
        .Select(id => game.mergeEventManager.GetHighestTierItemOnBoardOrQueueFromSeries(MBItemSeriesTemplate.GetById(id)!))
        .FirstOrDefault(static id => MBItemTemplate.GetById(id)?.orderValue >= LeastWorth);

    /// <summary>
    /// Chooses an item that takes about this many spoons (the school's energy) to make. Prefers series that the player's generators often
    /// produce and that were rarely ordered lately. In a rarely produced series, each item takes more spoons, so a less valuable item is
    /// chosen.
    /// </summary>
    private static string Pick(HouseGame game, MergeOrders orders, int spoons)
    {
        MergeOrderItemGeneratorData gen = orders.orderItemGen;
        if (gen.IsDirty())
            Weigh(game, gen);
        Dictionary<string, float> lately = gen.orderSeriesMemory.GetNormalizedWeights();
        float[] weights = [.. series.Select(id => gen.simulatedSeriesWeights!.GetValueOrDefault(id)
            * (1.1f - lately.GetValueOrDefault(id)))];
        float drawn = game.rng.Range(0f, weights.Sum());
        int chosen = 0;
        while (chosen < series.Length - 1 && (drawn -= weights[chosen]) > 0)
            chosen++;
        int worth = Math.Max(LeastWorth, (int)(spoons / gen.GetEnergyMul(series[chosen])));
        return MBItemSeriesTemplate.GetById(series[chosen])!.GetClosestAvailableItemLessThanValue(worth)!.templateId;
    }

    /// <summary>
    /// Estimates, for each series, how often the generators on the board produce its items, and how many spoons one such item takes.
    /// </summary>
    private static void Weigh(HouseGame game, MergeOrderItemGeneratorData gen)
    {
        MBGenItemTemplate[] boxes = [.. game.mergeEventManager.board.GetAll().Where(static i => i.status == MergeItemStatus.None)
            .Select(static i => MBItemTemplate.GetById(i.templateId)).OfType<MBGenItemTemplate>().Where(static box => !box.isConsumed)];
        var shares = series.ToDictionary(static id => id,
            id => boxes.Where(box => box.IsCanGenerateSeries(id)).Select(box => Share(box, id)).DefaultIfEmpty().Max());
        bool hasAny = shares.Values.Any(static share => share > 0);
        gen.Init(
            shares.ToDictionary(static s => s.Key, s => hasAny ? s.Value : 1),
            shares.Where(static s => s.Value > 0).ToDictionary(static s => s.Key, static s => Math.Min(1 / s.Value, MostSpoons)),
            boxes.DistinctBy(static box => box.templateId)
            .ToDictionary(static box => box.templateId,
                static box => MBItemSeriesTemplate.GetById(box.mbSeriesId)!.GetItemIndex(box.templateId)));
    }

    private static float Share(MBGenItemTemplate box, string seriesId) =>
        View.UIMergeItemInfoViewExt.Brings(box).Where(b => MBItemTemplate.GetById(b.Item)?.mbSeriesId == seriesId).Sum(static b => b.Share);

    private static LootChest[] Rewards(char size, string[] items, MergeOrders orders)
    {
        int worth = items.Sum(static id => MBItemTemplate.GetById(id)!.orderValue);
        LootChest coins = new(SpecType.MergeCoinMagicSchool, new IdleNum(Math.Max(1, worth / CoinPart)));
        return size switch
        {
            MergeOrderSizeData.ORDER_SYM_LARGE => [coins, LootChest.ChestMergeEnergy(8)],
            MergeOrderSizeData.ORDER_SYM_XLARGE => [coins, LootChest.ChestMergeItem(MergeTable.Id("TeaTable"))],
            // The bell exists only once, so only the first order of this size has it as a reward.
            MergeOrderSizeData.ORDER_SYM_BOSS =>
                [coins, LootChest.ChestMergeItem(
                    MergeTable.Id(orders.GetNumOrdersCompleted(size) == 0 && !orders.orders.Exists(o => o.orderSymbol[0] == size)
                        ? "Bell1"
                        : "Crate"))],
            MergeOrderSizeData.ORDER_SYM_SPECIAL => [coins, LootChest.ChestMergeItem(MergeTable.Id("LunchBox"))],
            _ => [coins],
        };
    }
}
