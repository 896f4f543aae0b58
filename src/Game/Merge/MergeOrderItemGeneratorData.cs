namespace Tolvane.Merrowdale.Model;

/// <summary>The data for choosing the item series of the next orders. Recently ordered series become less likely.</summary>
public class MergeOrderItemGeneratorData
{
    /// <summary>The weight of each series in the random choice of new orders; null if the weights have to be calculated again.</summary>
    public Dictionary<string, float>? simulatedSeriesWeights;

    public Dictionary<string, float> seriesEnergyCostMul = [];
    public MergeOrderCostMemory orderSeriesMemory = new();

    /// <summary>
    /// The energy needed for all orders since the event began, by series. In <see cref="orderSeriesMemory"/>, older orders count less.
    /// </summary>
    public MergeOrderCostMemory permaOrderSeriesMemory = new();

    /// <summary>The generators from which the weights were calculated: their template IDs, each with its index in its series.</summary>
    public Dictionary<string, int> genItemIndex = [];

    public bool IsDirty() => simulatedSeriesWeights == null;

    public void Init(Dictionary<string, float> simulatedSeriesWeights, Dictionary<string, float> seriesEnergyCostMul,
        Dictionary<string, int> genItemIndexes) =>
        (this.simulatedSeriesWeights, this.seriesEnergyCostMul, genItemIndex) = (simulatedSeriesWeights, seriesEnergyCostMul,
            genItemIndexes);

    public void Reset()
    {
        simulatedSeriesWeights = null;
        seriesEnergyCostMul.Clear();
        genItemIndex.Clear();
        (orderSeriesMemory, permaOrderSeriesMemory) = (new MergeOrderCostMemory(), new MergeOrderCostMemory());
    }

    public void OnOrdererdItems(IReadOnlyCollection<string> itemTemplateIds, float memoryRetention)
    {
        orderSeriesMemory.OnOrdererdItems(itemTemplateIds, seriesEnergyCostMul, memoryRetention);
        permaOrderSeriesMemory.OnOrdererdItems(itemTemplateIds, seriesEnergyCostMul, 1);
    }

    /// <summary>
    /// Discards the weights if the item is a generator that <see cref="genItemIndex"/> lacks, so that they are calculated again.
    /// </summary>
    public void OnItemCreatedOrQueued(string itemId)
    {
        if (MBItemTemplate.GetById(itemId) is MBGenItemTemplate generator
            && MBItemSeriesTemplate.GetById(generator.mbSeriesId) is { } series
            && (!genItemIndex.TryGetValue(itemId, out int known) || known < series.GetItemIndex(itemId)))
            simulatedSeriesWeights = null;
    }

    public float GetEnergyMul(string seriesId) => seriesEnergyCostMul.GetValueOrDefault(seriesId, 1);

    public float GetHistoricSeriesOrdered(string seriesId) => permaOrderSeriesMemory.GetCost(seriesId);
}

/// <summary>How much was ordered of each series, measured in the energy needed for it.</summary>
public class MergeOrderCostMemory
{
    public Dictionary<string, float> costMemory = [];

    public MergeOrderCostMemory() { }

    public MergeOrderCostMemory(MergeOrderCostMemory other) => costMemory = new Dictionary<string, float>(other.costMemory);

    public void OnOrdererdItems(IReadOnlyCollection<string> itemTemplateIds, Dictionary<string, float> seriesCostMul, float memoryRetention)
    {
        foreach (string seriesId in costMemory.Keys.ToArray())
            costMemory[seriesId] *= memoryRetention;
        foreach (string itemId in itemTemplateIds)
        {
            string seriesId = MBItemTemplate.GetById(itemId)!.mbSeriesId;
            int tier = MBItemSeriesTemplate.GetById(seriesId)!.GetItemIndex(itemId);
            costMemory[seriesId] = GetCost(seriesId)
                + MathUtil.RoundToInt(seriesCostMul.GetValueOrDefault(seriesId, 1) * Math.Pow(2, tier));
        }
    }

    public float GetCost(string seriesId) => costMemory.GetValueOrDefault(seriesId);

    /// <summary>Returns each series' share of the total energy in <see cref="costMemory"/>; equal shares if the total is 0.</summary>
    public Dictionary<string, float> GetNormalizedWeights()
    {
        float sum = costMemory.Values.Sum();
        return costMemory.ToDictionary(static c => c.Key, c => sum == 0 ? 1f / costMemory.Count : c.Value / sum);
    }
}
