namespace Tolvane.Merrowdale.Template;

/// <summary>A yard with its places for decor.</summary>
public class YardTemplate : Template
{
    public const string PLACEMENT_ENTRANCE = "PlacementEntrance", PLACEMENT_SET_DROP_HONEY = "PlacementSetDropHoney",
        PLACEMENT_DROP_HONEY = "PlacementDropHoney";

    public StringParamLoc name;
    public TolAssetPrefab? yardPrefab;
    public TolAssetSprite? yardThumbnail;
    [Refers(typeof(DecorSlotTemplateModel))] public string[] decorSlotIds = [];
    public ItemBoxDef[]? itemBoxDefsHoney;

    public static YardTemplate? GetById(string? templateId) => LoadedData.Find<YardTemplateModel>()?.GetByID(templateId);

    /// <summary>Returns the yard with this index. Yards repeat: after the last one comes the first again.</summary>
    public static YardTemplate? GetByIndex(int index) =>
        LoadedData.Get<YardTemplateModel>().All is { Count: > 0 } all ? all[Math.Max(0, index) % all.Count] : null;

    public bool IsHasDecorSlot(string decorSlotId) => Array.IndexOf(decorSlotIds, decorSlotId) >= 0;

    public ItemBoxDef? GetItemBoxDefById(string itemBoxId) => Array.Find(itemBoxDefsHoney ?? [], d => d.itemBoxId == itemBoxId);
}

public class YardTemplateModel() : TemplateListModel<YardTemplate>(static t => t.templateId);

/// <summary>A kind of decor for the yard.</summary>
public class DecorTemplate : Template
{
    public TolAssetPrefab? spritePrefab;

    /// <summary>The sprite that <see cref="spritePrefab"/> displays.</summary>
    public TolAssetSprite? sprite;

    public static DecorTemplate? GetById(string? templateId) => LoadedData.Find<DecorTemplateModel>()?.GetByID(templateId);
}

public class DecorTemplateModel() : TemplateListModel<DecorTemplate>(static t => t.templateId);

/// <summary>A place for decor in the yard, with the choices and the price for each tier.</summary>
public class DecorSlotTemplate : Template
{
    /// <summary>ID of the placement point on which the decor stands. Each yard with this place has its own point with this ID.</summary>
    public string placementId = "";

    /// <summary>Prices in honey, one for each tier.</summary>
    public int[] prices = [];

    public List<LootChoice[]> tiers = [];
    public TolAssetPrefab? viewPrefab;

    /// <summary>The plants that are shown until the player can build at the place.</summary>
    public TolAssetPrefab? lockedSpritePrefab;

    /// <summary>ID of the decor shown while the player can build at the place, but hasn't chosen decor for it yet.</summary>
    [Refers(typeof(DecorTemplateModel))] public string? initialDecorId;

    public static DecorSlotTemplate? GetById(string? templateId) => LoadedData.Find<DecorSlotTemplateModel>()?.GetByID(templateId);

    /// <summary>Returns the choices for the tier after the given one; -1 stands for the empty place.</summary>
    public LootChoice[]? GetDecorChoices(int tier) => ArrayUtil.IsValidIndex(tier + 1, tiers.Count) ? tiers[tier + 1] : null;
}

public class DecorSlotTemplateModel() : TemplateListModel<DecorSlotTemplate>(static t => t.templateId);
