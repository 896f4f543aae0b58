namespace Tolvane.Merrowdale.Template;

/// <summary>A kind of crop.</summary>
public class CropTemplate : Template
{
    public StringParamLoc name;

    /// <summary>The name of the floor on which the crop grows.</summary>
    public StringParamLoc floorName;

    public TolAssetSprite? iconSprite;
    public TolAssetPrefab? viewPrefab;
    public TolAssetPrefab? spritePrefab;

    /// <summary>The plant's sprite at each tier, from sprout to fruit.</summary>
    public TolAssetSprite[] tierSprites = [];

    public static CropTemplate? GetCropById(string? templateId) => LoadedData.Get<CropTemplateModel>().GetByID(templateId);
}

public class CropTemplateModel() : TemplateListModel<CropTemplate>(static t => t.templateId);
