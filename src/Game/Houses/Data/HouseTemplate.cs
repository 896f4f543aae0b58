namespace Tolvane.Merrowdale.Template;

/// <summary>
/// A house to furnish. Its view contains placement points for the decor. Each point is named after the type and name of its piece.
/// </summary>
public class HouseTemplate : Template
{
    public int approxGardenLvl = -1;
    public long releaseDate = -1;
    [Refers(typeof(UnitTemplateModel))] public string[] unitIds = [];
    public StringParamLoc reqDes;
    public TolAssetPrefab? viewPrefab;

    /// <summary>The decor that belongs in the house, and how many pieces of each kind.</summary>
    [Refers(typeof(HouseDecorTemplateModel))] public StringIntPair[]? decorCount;

    /// <summary>The decor that is in the house from the start, and how many pieces of each kind.</summary>
    [Refers(typeof(HouseDecorTemplateModel))] public StringIntPair[] defaultDecorCount = [];

    public static HouseTemplate? GetById(string? templateId) => LoadedData.Get<HouseTemplateModel>().GetByID(templateId);

    public static HouseTemplate? GetByHouseDecorId(string? houseDecorId) =>
        LoadedData.Get<HouseTemplateModel>().GetByHouseDecorId(houseDecorId);

    public static IReadOnlyList<HouseTemplate> GetAll() => LoadedData.Get<HouseTemplateModel>().All;

    public int GetDecorCount(string decorTemplateId) => CountOf(decorCount, decorTemplateId);

    public bool IsDefaultDecor(string decorTemplateId) => Array.Exists(defaultDecorCount, p => p.key == decorTemplateId);

    public string GetDecorTemplateRegexPattern() => HouseUtil.GetDecorTemplateRegexPattern();

    /// <summary>
    /// Returns the name of the placement point for a piece of decor; null for an unknown or malformed ID. The index counts the pieces with
    /// this ID, from 0.
    /// </summary>
    public virtual string? GetDecorPlacementId(string decorTemplateId, int decorIndex)
    {
        if (HouseDecorTemplate.GetById(decorTemplateId) is not { } decor || HouseUtil.GetDecorName(decorTemplateId) is not { } name)
            return null;
        string place = "Placement_" + HouseUtil.ToShortString(decor.decorType);
        if (decor.decorType is HouseDecorType.Flooring or HouseDecorType.Wallpaper)
            return place;
        place += "_" + name;
        int count = Array.FindLast(decorCount ?? [], p => p.key == decorTemplateId)?.value ?? 0;
        return count > 1 ? $"{place}_{decorIndex + 1:00}" : place;
    }

    protected static int CountOf(StringIntPair[]? pairs, string decorTemplateId) =>
        Array.Find(pairs ?? [], p => p.key == decorTemplateId)?.value ?? 0;
}

/// <summary>A house that the store sells. The buyer gets all its furniture and can place it in their own rooms.</summary>
public class PremiumHouseTemplate : HouseTemplate
{
    /// <summary>A small model of the house, shown on the card of its offer.</summary>
    public TolAssetPrefab? storeOfferPrefab;

    public IEnumerable<LootChest> Furniture =>
        defaultDecorCount.Concat(decorCount ?? []).Select(static piece => LootChest.ChestHouseDecor(piece.key, piece.value));
}

/// <summary>The room in which the daily decor shop displays its offers.</summary>
public class DecorShopHouseTemplate : HouseTemplate
{
    public DecorShopHouseTemplate()
    {
        releaseDate = 0;
        reqDes = new StringParamLoc("");
        decorCount = [];
        defaultDecorCount =
        [
            .. new[]
            {
                "TileBlueLightShaftFloorHDecorTemplate", "ArchWindowCityNightWallHDecorTemplate", "DecorShopCurtainUpWItemHDecorTemplate",
                "DecorShopCurtainSideLFItemHDecorTemplate", "DecorShopCurtainSideRFItemHDecorTemplate",
                "DecorShopFrameFloorFItemHDecorTemplate",
                "DecorShopFrameWallFItemHDecorTemplate",
            }.Select(static id => StringIntPair.Create(id, 1)),
        ];
    }
}

public class HouseTemplateModel() : TemplateListModel<HouseTemplate>(static t => t.templateId)
{
    private Dictionary<string, HouseTemplate>? houseDecorIdToHouseTemplate;

    /// <summary>Returns the house to which the decor belongs; if there are several, the first one in the template list.</summary>
    public HouseTemplate? GetByHouseDecorId(string? houseDecorId)
    {
        if (houseDecorId == null)
            return null;
        if (houseDecorIdToHouseTemplate == null)
        {
            houseDecorIdToHouseTemplate = [];
            foreach (HouseTemplate house in All)
                foreach (StringIntPair decor in house.decorCount ?? [])
                    houseDecorIdToHouseTemplate.TryAdd(decor.key, house);
        }
        return houseDecorIdToHouseTemplate.GetValueOrDefault(houseDecorId);
    }
}
