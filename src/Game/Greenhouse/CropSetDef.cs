namespace Tolvane.Merrowdale.Template;

/// <summary>Defines where a crop grows in a room, and its price and value at each level.</summary>
public class CropSetDef
{
    public string cropSetPlacementId = "";
    [Refers(typeof(CropTemplateModel))] public string cropTemplateId = "";
    public IdleNum costCoeff, costPowBase, valueCoeff, valuePowBase;

    public static CropSetDef Create(string cropSetPlacementId, string cropTemplateId, double costPowBase, double valuePowBase) =>
        new()
        {
            cropSetPlacementId = cropSetPlacementId,
            cropTemplateId = cropTemplateId,
            costPowBase = costPowBase,
            valuePowBase = valuePowBase
        };

    public static IdleNum GetAreaCostMul(int areaLvl) => IdleNumUtil.Pow(1.08, areaLvl);

    public IdleNum GetBaseValueAtLvl(int lvl) => valueCoeff * IdleNumUtil.Pow(valuePowBase, lvl);

    public IdleNum GetBaseCostAtLvl(int lvl) => costCoeff * IdleNumUtil.Pow(costPowBase, lvl);
}

/// <summary>
/// A star of a crop: the level at which the crop gains it, and the crop's number of beds ("stations") and value factor from then on.
/// </summary>
public class CropStarDef(int cropLvl, int totalStations, int totalValueMul)
{
    public int cropLvl = cropLvl;
    public int totalStations = totalStations;
    public int totalValueMul = totalValueMul;
}

public class TableSetDef
{
    public string tableSetPlacementId = "";
    [Refers(typeof(TableTemplateModel))] public string tableTemplateId = "";
    public LootChest? unlockCost;

    public static TableSetDef Create(string tableSetPlacementId, string tableTemplateId, LootChest? unlockCost) =>
        new() { tableSetPlacementId = tableSetPlacementId, tableTemplateId = tableTemplateId, unlockCost = unlockCost };
}

public class TableTemplate : Template
{
    public TolAssetPrefab? tablePrefab;

    public static TableTemplate? GetTableTemplateById(string? templateId) => LoadedData.Get<TableTemplateModel>().GetByID(templateId);
}

public class TableTemplateModel() : TemplateListModel<TableTemplate>(static t => t.templateId);
