namespace Tolvane.Merrowdale.Model;

/// <summary>The open orders of the merge event, and the data for choosing the next ones.</summary>
public class MergeOrders
{
    public uint orderUUID;
    public List<MergeOrder> orders = [];
    public MergeOrderSizeData orderSize = new();
    public MergeOrderChargesData orderCharges = new();
    public MergeOrderItemGeneratorData orderItemGen = new();

    /// <summary>Number of completed orders, by the letter of their size.</summary>
    public Dictionary<string, int> orderSymCompleted = [];

    public void Reset()
    {
        orderUUID = 0;
        orders.Clear();
        orderSize.Reset();
        orderCharges.Reset();
        orderItemGen.Reset();
        orderSymCompleted.Clear();
    }

    public MergeOrder? GetMergeOrder(uint orderId) => orders.Find(o => o.orderId == orderId);

    public MergeOrder GetMergeOrderByIndex(int index) => orders[index];

    public int GetMergeOrdersCount() => orders.Count;

    public int GetMergeOrdersCountWithFilter(char ignoreOrderType) => orders.Count(o => o.orderSymbol[0] != ignoreOrderType);

    public void RemoveMergeOrder(uint orderId) => orders.RemoveAt(orders.FindIndex(o => o.orderId == orderId));

    public bool IsNeedItem(string itemTemplateId) => orders.Exists(o => o.IsNeedItem(itemTemplateId));

    public bool IsHaveSameOrder(IReadOnlyCollection<string> itemIds) => orders.Exists(o => o.IsSameOrder(itemIds));

    /// <summary>Returns the highest item of a series that an open order asks for.</summary>
    public string? GetHighestTierOrderItemInSeries(MBItemSeriesTemplate series) =>
        orders.SelectMany(static o => o.itemIds).Where(id => series.GetItemIndex(id) >= 0).MaxBy(series.GetItemIndex);

    public int GetNumOrdersCompleted(char symbol) => orderSymCompleted.CountOf(symbol.ToString());

    public void IncNumOrdersCompleted(char symbol) => orderSymCompleted.AddTo(symbol.ToString(), 1);
}

/// <summary>An order: the items that a bear asks for, and the reward for them.</summary>
public class MergeOrder
{
    public uint orderId;
    public string unitTemplateId = "";
    public List<string> itemIds = [];

    /// <summary>Bit mask of the ordered items that are on the board, ready for delivery: bit i stands for item i.</summary>
    public int statusFlag;

    /// <summary>The symbol for the order's size: one of the constants in <see cref="MergeOrderSizeData"/>.</summary>
    public string orderSymbol = "";

    public LootChest[]? rewards;

    public static bool IsOrderItemCompletedByIndex(int statusFlag, int itemIndex) => (statusFlag & 1 << itemIndex) > 0;

    public bool IsOrderItemCompletedByIndex(int index) => IsOrderItemCompletedByIndex(statusFlag, index);

    public int CountOrderItemCompleted() => Enumerable.Range(0, itemIds.Count).Count(IsOrderItemCompletedByIndex);

    public void SetItemOrderCompleted(int index, bool isCompleted) =>
        statusFlag = isCompleted ? statusFlag | 1 << index : statusFlag & ~(1 << index);

    /// <summary>
    /// Marks which ordered items are on the board. The list has the UUID of a matching board item for each ordered item, or 0 if none.
    /// </summary>
    public void SetItemOrderCompleted(IReadOnlyList<uint> itemsForOrder)
    {
        for (int i = 0; i < itemIds.Count; i++)
            SetItemOrderCompleted(i, itemsForOrder[i] != 0);
    }

    public bool IsNeedItem(string itemId) => itemIds.Contains(itemId);

    /// <summary>Whether the order asks for exactly these items, in any sequence.</summary>
    public bool IsSameOrder(IReadOnlyCollection<string> matchingItemIds)
    {
        if (matchingItemIds.Count != itemIds.Count)
            return false;
        List<string> left = ListPool<string>.Get();
        left.AddRange(itemIds);
        bool isSame = matchingItemIds.All(left.Remove);
        ListPool<string>.Release(left);
        return isSame;
    }
}

/// <summary>
/// The series from which an order's items are chosen: a required one, and others with a weight each. Not used by the shipped logic module.
/// </summary>
public class MergeOrderDef(string? reqSeries, StringIntPair[] seriesWeight)
{
    public string? reqSeries = reqSeries;
    public StringIntPair[] seriesWeight = seriesWeight;
}

/// <summary>Limits new guests: each arrival uses up one charge, and charges refill over time.</summary>
public class MergeOrderChargesData
{
    public int charges;
    public long chargeCdStartAt;

    public void Reset() => (charges, chargeCdStartAt) = (0, 0);

    public void IncCharges(int toAdd) => charges += toAdd;
}
