namespace Tolvane.Merrowdale.Template;

/// <summary>Something that can lie in a room and be picked up.</summary>
public class ItemTemplate : Template
{
    public const string Gold = "GoldItemTemplate", Crate = "CrateItemTemplate";

    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? uiPrefab;

    public static ItemTemplate? GetItemById(string? templateId) => LoadedData.Get<ItemTemplateModel>().GetByID(templateId);
}

public class ItemTemplateModel() : TemplateListModel<ItemTemplate>(static t => t.templateId);
