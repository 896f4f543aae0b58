namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of item on the merge board.</summary>
public class MBItemTemplate
{
    public string templateId = "";
    [Refers(typeof(MBItemSeriesTemplateModel))] public string mbSeriesId = "";
    public StringParamLoc name;

    /// <summary>The item's value in an order. Items with a value of 0 or less are never ordered.</summary>
    public int orderValue;

    public int bubbleCost;
    public bool isCanDel;
    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? overridePrefab;

    public static MBItemTemplate? GetById(string? id) => LoadedData.Find<MBItemTemplateModel>()?.GetByID(id);
}

public class MBItemTemplateModel() : TemplateListModel<MBItemTemplate>(static t => t.templateId);

/// <summary>An item that the player can improve for gems.</summary>
public class MBEvolveItemTemplate : MBItemTemplate
{
    public int[] evolveCost = [10, 50, 100, 150, 200, 250];

    public int GetEvolveGemCost(int evolveTimes) => evolveCost[Math.Clamp(evolveTimes, 0, evolveCost.Length - 1)];
}

/// <summary>An item that holds a reward.</summary>
public class MBLootItemTemplate : MBItemTemplate
{
    public LootChest? drop;
}

/// <summary>A generator: an item that produces others.</summary>
public class MBGenItemTemplate : MBItemTemplate
{
    public int charges;
    public int cdSec;
    public bool isConsumed;

    /// <summary>
    /// The generator's default item. The generator produces its items in shuffled sets of <see cref="spawnItemsInSet"/>: some of them come
    /// from <see cref="otherItemChances"/>, the rest are this item.
    /// </summary>
    [Refers(typeof(MBItemTemplateModel))] public string spawnFillerItemId = "";

    public int spawnItemsInSet;
    public MBGenChanceDef[] otherItemChances = [];
    public bool isCostEnergy;

    public bool IsCanGenerateSeries(string itemSeriesTemplateId) =>
        MBItemSeriesTemplate.GetById(itemSeriesTemplateId) is { } series
        && (series.GetItemIndex(spawnFillerItemId) >= 0 || Array.Exists(otherItemChances, c => series.GetItemIndex(c.itemTemplateId) >= 0));
}

public class MBGenChanceDef
{
    [Refers(typeof(MBItemTemplateModel))] public string itemTemplateId = "";

    /// <summary>The possible counts of this item (x) in one set of items from the generator, each with its weight (y).</summary>
    public Vec2Int[] dropChances = [];

    public float GetExpectedValue()
    {
        int weights = dropChances.Sum(static c => c.y);
        return weights == 0 ? 0 : dropChances.Sum(static c => (float)(c.x * c.y)) / weights;
    }
}
