namespace Tolvane.Merrowdale.Template;

public enum HouseDecorType { None = 0, Flooring = 1, Wallpaper = 2, FloorItem = 3, WallItem = 4, Accessories = 5 }

/// <summary>The styles of a piece of decor.</summary>
[Flags]
public enum HouseDecorTags
{
    None = 0, Cute = 1, Cozy = 2, Elegant = 4, Modern = 8, Simple = 16, Rustic = 32, Natural = 64,
    OldSchool = 128
}

public enum HouseDecorSubType
{
    None = 0, Wall = 1, Floor = 2, Tables = 3, Seating = 4, Rugs = 5, Storage = 6, BedAndMattress = 7, Lighting = 8, Plants = 9,
    Animals = 10, FoodAndUtensils = 11,
    Accessories = 12, Toiletries = 13, BooksAndStationery = 14, Gadgets = 15, Outdoor = 16, PicturesAndSigns = 17,
    WindowsAndPartitions = 18, Vehicles = 19, Pets = 20,
    PetItems = 21,
}

/// <summary>A kind of decor for houses: furniture, wallpaper, floor and the like.</summary>
public class HouseDecorTemplate : Template
{
    public LootChest? cost;
    public int unlockHeart;
    public TolAssetPrefab? spritePrefab;
    public TolAssetSprite? decorSprite;
    public TolAssetSprite? thumbnailSprite;
    public HouseDecorType decorType;
    public HouseDecorTags decorTag;
    public HouseDecorSubType decorSubType;
    public bool isAnimated;

    /// <summary>The price as the rules last calculated it.</summary>
    [NotStored] public LootChest? cachedCost;

    public static HouseDecorTemplate? GetById(string? templateId) => LoadedData.Find<HouseDecorTemplateModel>()?.GetByID(templateId);

    /// <summary>Returns the current price.</summary>
    public LootChest? GetCost(HouseManager houseManager) => this.Hook().Ask((LootChest?)null, this, houseManager);

    /// <summary>
    /// Discards the cached price, so that it is calculated again. Call this when something that the price depends on has changed.
    /// </summary>
    public void OnPriceUpdated(HouseManager houseManager) => this.Hook().Call(this, houseManager);
}

public class HouseDecorTemplateModel() : TemplateListModel<HouseDecorTemplate>(static t => t.templateId);
