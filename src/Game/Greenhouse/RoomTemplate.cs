namespace Tolvane.Merrowdale.Template;

/// <summary>
/// Template of an older kind of garden: a single room, in which crops get more beds ("stations") as they gain stars. There are no such
/// templates any more; the greenhouse uses a <see cref="GardenTemplate"/>.
/// </summary>
public class RoomTemplate : Template
{
    public enum GARDEN_MAX_LVL_TYPE { LVL_25 = 25, LVL_50 = 50, LVL_75 = 75, LVL_150 = 150, LVL_250 = 250 }

    public const string PLACEMENT_ID_MAMA_BEAR = "PlacementTableSingleMamaBear";
    public const string PLACEMENT_ID_PARTNER = "PlacementPartner";

    public StringParamLoc name;
    public TolAssetPrefab? roomPrefab;

    /// <summary>The stars that a crop can gain, sorted by the crop level that each one needs.</summary>
    public CropStarDef[] cropStarDef = [];

    public string[] staffPlacementIds = [];
    public CropSetDef[] cropSetDefs = [];
    public ConnectorSetDef[] connectorSetDefs = [];
    public TableSetDef? mamaBearTableSetDef;
    public TableSetDef[] tableSetDefs = [];
    public string? placementExitId;

    [Stored] private readonly PerkDef[] perks = [];

    private PerkDef[]? cachedPerks;
    private int cachedPerksLvl;

    public static RoomTemplate? GetRoomTemplateById(string? templateId) => null;

    public int GetCropSetDefIndexByTemplateId(string cropTemplateId) =>
        Array.FindIndex(cropSetDefs, d => d.cropTemplateId == cropTemplateId);

    public CropSetDef? GetCropSetDefByTemplateId(string cropTemplateId) => Array.Find(cropSetDefs, d => d.cropTemplateId == cropTemplateId);

    public int GetCropMaxSlots() => cropStarDef[^1].totalStations;

    public int GetCropMaxLvl() => cropStarDef[^1].cropLvl;

    public int GetCropMaxStars() => cropStarDef.Length;

    public int GetCropStarsbyLvl(int lvl) => Math.Max(1, StarsReached(lvl));

    public int GetCropNumSlotsByLvl(int lvl) => GetCropStarDefByStars(StarsReached(lvl))?.totalStations ?? 1;

    public int GetCropValueMulByLvl(int lvl) => GetCropStarDefByStars(StarsReached(lvl))?.totalValueMul ?? 1;

    public CropStarDef? GetCropStarDefByStars(int stars) =>
        ArrayUtil.IsValidIndex(stars - 1, cropStarDef.Length) ? cropStarDef[stars - 1] : null;

    public TableSetDef? GetTableSetDefByIndex(int index) => ArrayUtil.IsValidIndex(index, tableSetDefs.Length) ? tableSetDefs[index] : null;

    public int GetTableSetIndexByPlacementId(string tablePlacementId) =>
        Array.FindIndex(tableSetDefs, d => d.tableSetPlacementId == tablePlacementId);

    /// <summary>Caches the perks with the prices that they have at this garden level.</summary>
    public void InitPerkDefCache(int gardenLvl)
    {
        if (cachedPerks != null && cachedPerksLvl == gardenLvl)
            return;
        IdleNum difficulty = Hook.Named("Tolvane.Merrowdale.Model.CoreGameExt", "GetCostDifficultyMulByGardenLvl")
            .Ask(IdleNum.one, gardenLvl);
        cachedPerks = [.. perks.Select(p =>
            new PerkDef(p) { cost = new LootChest(p.cost) { dropCount = IdleNumUtil.RoundBelow1K(p.cost.dropCount * difficulty) } })];
        cachedPerksLvl = gardenLvl;
    }

    public PerkDef[] GetPerkDefs(int gardenLvl)
    {
        InitPerkDefCache(gardenLvl);
        return cachedPerks!;
    }

    public PerkDef? GetPerkDefById(string perkId, int gardenLvl) => Array.Find(GetPerkDefs(gardenLvl), p => p.perkId == perkId);

    private int StarsReached(int lvl) => cropStarDef.TakeWhile(s => s.cropLvl <= lvl).Count();
}
