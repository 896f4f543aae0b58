namespace Tolvane.Merrowdale.Template;

/// <summary>Something that can lie in a room and be picked up.</summary>
public class ItemTemplate : Template
{
    public const string Gold = "GoldItemTemplate", Crate = "CrateItemTemplate";

    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? uiPrefab;

    public static ItemTemplate? GetItemById(string? templateId) => StaticData.Get<ItemTemplateModel>().GetByID(templateId);
}

public class ItemTemplateModel() : TemplateListModel<ItemTemplate>(static t => t.templateId);

public enum ItemBoxMode { Single = 0, Multi = 1 }

/// <summary>A place where items gather: a floor's tips, the till.</summary>
public class ItemBoxDef
{
    public const string MAMA_BEAR_ITEM_BOX_ID = "MamaBearItemBox";
    public const string MAMA_BEAR_ITEM_BOX_PLACEMENT_ID = "PlacementMamaBearItemBox";

    public string itemBoxId = "";
    public string placementId = "";
    public ItemBoxMode mode;
    public SpecType specType;
    public int startCapacity;
    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? itemPrefab;
}
