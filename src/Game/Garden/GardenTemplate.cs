/*
 * Describes a garden as static data and finds its floors by index, floor ID or item box ID. Index
 * 0 is the lounge and index i is cropFloorDefs[i - 1]; GetFloorByIndex alone does this conversion,
 * and the other lookups go through it. The order of cropFloorDefs therefore decides the floor
 * numbers. GardenTemplateModel keeps the gardens by templateId and checks them in ExporterVerify.
 */
namespace Tolvane.Merrowdale.Template;

/// <summary>One garden: the lounge, which is floor 0, and above it one floor for each crop.</summary>
public class GardenTemplate : Template
{
    /// <summary>
    /// Each member's value is the level itself, so a cast to int gives the level. A new maximum
    /// needs a member here, or ExporterVerify rejects the garden.
    /// </summary>
    public enum GardenMaxLvlType { LVL_25 = 25, LVL_50 = 50, LVL_75 = 75, LVL_100 = 100, LVL_150 = 150, LVL_250 = 250 }

    public const string PLACEMENT_ID_MAMA_BEAR = "PlacementTableSingleMamaBear";
    public const string PLACEMENT_ID_PARTNER = "PlacementPartner";

    public StringParamLoc name;
    public TolAssetPrefab? roomPrefab;

    /// <summary>The highest level that the garden's floors can reach.</summary>
    public GardenMaxLvlType gardenMaxLvlType;

    public LoungeFloorDef loungeFloorDef = new();
    public CropFloorDef[] cropFloorDefs = [];
    public ConnectorSetDef[] connectorSetDefs = [];
    public TolAssetPrefab[] planterPrefabs = [];

    /// <summary>Level that all floors must reach before the player can move on to the next garden.</summary>
    public int prestigeAllFloorLvl;

    public static GardenTemplate? GetGardenTemplateById(string? templateId) => LoadedData.Get<GardenTemplateModel>().GetByID(templateId);

    public static void GetChapterByGardenTemplate(string templateId, out int mainChap, out int subChap) =>
        LoadedData.Get<ChapterTemplateModel>().GetChaptersByGardenTemplateId(templateId, out mainChap, out subChap);

    public int GetNumFloors() => cropFloorDefs.Length + 1;

    /// <summary>
    /// With three crop floors, 1 to 3 give cropFloorDefs[0] to [2], and 4 gives null.
    /// </summary>
    public FloorDef? GetFloorByIndex(int i) =>
        i == 0 ? loungeFloorDef : ArrayUtil.IsValidIndex(i - 1, cropFloorDefs.Length) ? cropFloorDefs[i - 1] : null;

    public FloorDef? GetFloorDefByIndex(int index) => GetFloorByIndex(index);

    /// <summary>
    /// Returns -1 if no floor has this ID.
    /// </summary>
    public int GetFloorIndex(string floorId)
    {
        for (int i = 0; i < GetNumFloors(); i++)
            if (GetFloorByIndex(i)!.defId == floorId)
                return i;
        return -1;
    }

    /// <summary>
    /// An unknown ID becomes index -1, for which GetFloorByIndex returns null.
    /// </summary>
    public FloorDef? GetFloorDefById(string floorId) => GetFloorByIndex(GetFloorIndex(floorId));

    /// <summary>
    /// Searches from the lounge upwards, so the lowest matching floor wins.
    /// </summary>
    public FloorDef? GetFloorDefByItemBoxId(string? itemBoxId)
    {
        for (int i = 0; i < GetNumFloors(); i++)
            if (GetFloorByIndex(i)!.itemBoxDef?.itemBoxId == itemBoxId)
                return GetFloorByIndex(i);
        return null;
    }
}

public class GardenTemplateModel() : TemplateListModel<GardenTemplate>(static t => t.templateId)
{
    public override void ExporterVerify()
    {
        base.ExporterVerify();
        foreach (GardenTemplate garden in All)
        {
            // An unset level is 0, which is no member, so it fails here too.
            if (!Enum.IsDefined(garden.gardenMaxLvlType))
                throw new StaticDataFault(garden.templateId, $"{garden.templateId}: no garden ends at level {garden.gardenMaxLvlType}");
            // A crop floor's defId must also be the ID of a crop. The first failure throws and
            // ends the check.
            foreach (CropFloorDef floor in garden.cropFloorDefs)
                if (CropTemplate.GetCropById(floor.defId) == null)
                    throw new StaticDataFault(floor.defId, $"{garden.templateId}: there is no {floor.defId}");
        }
    }
}

/// <summary>A connection between two placement points. Not used by the shipped logic module.</summary>
public class ConnectorSetDef
{
    public string placementFrom = "";
    public string placementTo = "";
    public bool isTwoWay;

    public static ConnectorSetDef Create(string placementFrom, string placementTo, bool isTwoWay) =>
        new() { placementFrom = placementFrom, placementTo = placementTo, isTwoWay = isTwoWay };
}
