namespace Tolvane.Merrowdale.Template;

/// <summary>Something that grows.</summary>
public class CropTemplate : Template
{
    public StringParamLoc name;

    /// <summary>What the floor is called on which it grows.</summary>
    public StringParamLoc floorName;

    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? spritePrefab;

    /// <summary>The plant's picture at each tier, from sprout to fruit.</summary>
    public TolAssetSprite[] tierSprites = [];

    public static CropTemplate? GetCropById(string? templateId) => LoadedData.Get<CropTemplateModel>().GetByID(templateId);
}

public class CropTemplateModel() : TemplateListModel<CropTemplate>(static t => t.templateId);
