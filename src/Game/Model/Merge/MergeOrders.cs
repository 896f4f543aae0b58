/*
 * Holds the data of the merge orders: the list of orders and, beside it, the state for order size,
 * charges and item generation. There are no methods here, so the code that changes one field must
 * also keep the related ones in step.
 */
namespace Tolvane.Merrowdale.Model;

public class MergeOrders
{
    public uint orderUUID;
    public List<MergeOrder> orders = [];
    public MergeOrderSizeData orderSize = new();
    public MergeOrderChargesData orderCharges = new();
    public MergeOrderItemGeneratorData orderItemGen = new();
    public Dictionary<string, int> orderSymCompleted = [];
}

public class MergeOrder
{
    public uint orderId;
    public string unitTemplateId = "";
    /// <summary>
    /// The position of an id is its bit number in statusFlag, so removing or reordering ids changes
    /// which items count as delivered. With items 0 and 2 delivered, the flag is 1 + 4 = 5. An int
    /// has room for 32 items.
    /// </summary>
    public List<string> itemIds = [];

    /// <summary>Bit i is set when item i was delivered.</summary>
    public int statusFlag;

    public string orderSymbol = "";
    public LootChest[]? rewards;
}

public class MergeOrderSizeData
{
    public string orderSizeSymbols = "";
    /// <summary>
    /// Starts at -1, which is no valid index, so a new object differs from one at index 0.
    /// </summary>
    public int orderSizeIndex = -1;
    public int numOrderSets = -1;
}

public class MergeOrderChargesData
{
    public int charges;
    public long chargeCdStartAt;
}

public class MergeOrderItemGeneratorData
{
    /// <summary>Weights to choose by; none means that they have to be worked out again.</summary>
    public Dictionary<string, float>? simulatedSeriesWeights;

    public Dictionary<string, float> seriesEnergyCostMul = [];
    public MergeOrderCostMemory orderSeriesMemory = new();
    public MergeOrderCostMemory permaOrderSeriesMemory = new();
    public Dictionary<string, int> genItemIndex = [];
}

public class MergeOrderCostMemory
{
    public Dictionary<string, float> costMemory = [];
}
