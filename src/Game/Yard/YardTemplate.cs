namespace Tolvane.Merrowdale.Template;

/// <summary>One yard, with places for decor.</summary>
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

    /// <summary>Yards go on for ever: after the last comes the first again.</summary>
    public static YardTemplate? GetByIndex(int index) =>
        LoadedData.Get<YardTemplateModel>().All is { Count: > 0 } all ? all[Math.Max(0, index) % all.Count] : null;

    public bool IsHasDecorSlot(string decorSlotId) => Array.IndexOf(decorSlotIds, decorSlotId) >= 0;

    public ItemBoxDef? GetItemBoxDefById(string itemBoxId) => Array.Find(itemBoxDefsHoney ?? [], d => d.itemBoxId == itemBoxId);
}

public class YardTemplateModel() : TemplateListModel<YardTemplate>(static t => t.templateId);

/// <summary>Something that a place in the yard can show.</summary>
public class DecorTemplate : Template
{
    public TolAssetPrefab? spritePrefab;

    /// <summary>The picture that the prefab shows.</summary>
    public TolAssetSprite? sprite;

    public static DecorTemplate? GetById(string? templateId) => LoadedData.Find<DecorTemplateModel>()?.GetByID(templateId);
}

public class DecorTemplateModel() : TemplateListModel<DecorTemplate>(static t => t.templateId);

/// <summary>A place in the yard, with what can be chosen for it tier by tier.</summary>
public class DecorSlotTemplate : Template
{
    /// <summary>Where it lies in each yard.</summary>
    public string placementId = "";

    /// <summary>Honey for each step.</summary>
    public int[] prices = [];

    public List<LootChoice[]> tiers = [];
    public TolAssetPrefab? viewPrefab;

    /// <summary>What grows there as long as nothing can be built.</summary>
    public TolAssetPrefab? lockedSpritePrefab;

    /// <summary>The cleared place, until something was chosen for it.</summary>
    [Refers(typeof(DecorTemplateModel))] public string? initialDecorId;

    public static DecorSlotTemplate? GetById(string? templateId) => LoadedData.Find<DecorSlotTemplateModel>()?.GetByID(templateId);

    /// <summary>The choices that lead on from a tier; -1 is the empty place.</summary>
    public LootChoice[]? GetDecorChoices(int tier) => ArrayUtil.IsValidIndex(tier + 1, tiers.Count) ? tiers[tier + 1] : null;
}

public class DecorSlotTemplateModel() : TemplateListModel<DecorSlotTemplate>(static t => t.templateId);
