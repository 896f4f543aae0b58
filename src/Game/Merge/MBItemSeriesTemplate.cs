namespace Tolvane.Merrowdale.Template;

/// <summary>A series of merge items: two equal items merge into the next item of the series.</summary>
public class MBItemSeriesTemplate
{
    public string templateId = "";
    public string symbol = "";
    [Refers(typeof(MBItemTemplateModel))] public string[] mbItemIds = [];

    public static MBItemSeriesTemplateModel? GetModel() => LoadedData.Find<MBItemSeriesTemplateModel>();

    public static MBItemSeriesTemplate? GetById(string? id) => GetModel()?.GetByID(id);

    /// <summary>Returns the IDs of the generators that can produce an item of the series.</summary>
    public static IReadOnlyList<string>? GetSources(string seriesId) => LoadedData.Get<MBItemSeriesTemplateModel>().GetSources(seriesId);

    public int GetItemIndex(string mbItemId) => Array.IndexOf(mbItemIds, mbItemId);

    public bool IsFinalItem(string templateId) => mbItemIds.Length > 0 && mbItemIds[^1] == templateId;

    /// <summary>
    /// Returns the highest item of the series with a value of at most <paramref name="tgtValue"/>, or the lowest item if all are worth
    /// more. Ignores items without a value.
    /// </summary>
    public MBItemTemplate? GetClosestAvailableItemLessThanValue(int tgtValue)
    {
        MBItemTemplate? best = null;
        foreach (string id in mbItemIds)
        {
            if (MBItemTemplate.GetById(id) is not { orderValue: > 0 } item)
                continue;
            if (item.orderValue > tgtValue)
                return best ?? item;
            best = item;
        }
        return best;
    }
}

public class MBItemSeriesTemplateModel() : TemplateListModel<MBItemSeriesTemplate>(static t => t.templateId)
{
    private Dictionary<string, List<string>>? seriesSources;

    public IReadOnlyList<string>? GetSources(string seriesId) => (seriesSources ??= FindSources()).GetValueOrDefault(seriesId);

    private Dictionary<string, List<string>> FindSources()
    {
        var sources = new Dictionary<string, List<string>>();
        foreach (MBGenItemTemplate generator in All.SelectMany(static s => s.mbItemIds).Select(MBItemTemplate.GetById)
            .OfType<MBGenItemTemplate>())
            foreach (string itemId in generator.otherItemChances.Select(static c => c.itemTemplateId).Prepend(generator.spawnFillerItemId))
            {
                if (MBItemTemplate.GetById(itemId)?.mbSeriesId is not { } seriesId)
                    continue;
                if (!sources.TryGetValue(seriesId, out List<string>? generators))
                    sources[seriesId] = generators = [];
                if (!generators.Contains(generator.templateId))
                    generators.Add(generator.templateId);
            }
        return sources;
    }
}
