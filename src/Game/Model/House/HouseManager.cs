/*
 * Describes the player's houses and the decor, units and pets placed in them. HouseManager keeps
 * the houses and the counts of decor owned, while each House lists its own decor by type and its
 * units. The units manager and the preview in a House are working state that is not saved and
 * starts afresh after loading.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.Model;

public enum HouseDecorType { None = 0, Flooring = 1, Wallpaper = 2, FloorItem = 3, WallItem = 4, Accessories = 5 }

public class HouseManager : AuxDataManager<HouseManager>
{
    public long instanceId = 1;
    public string[]? houseOptions;

    /// <summary>Houses as old saves list them.</summary>
    public List<House> houses = [];

    /// <summary>
    /// Null until something fills it. The inner lists may hold null entries, so check each one
    /// before use.
    /// </summary>
    public Dictionary<HouseCategory, List<House?>>? houseV2;
    public string? challengeEventId;
    public string? newLabelSeenChallengeHouseDefId;
    public string? challengeHouseDefId;
    public Dictionary<string, int> completedHouseCount = [];
    public Dictionary<string, int> unlockDecorWatchAdCount = [];
    public HashSet<string> unseenHouseDecorIds = [];

    public Dictionary<HouseDecorType, Dictionary<string, int>> houseDecorOwnedCount { get; set; } = [];
}

/// <summary>A furnished house.</summary>
[StoredType]
public class House
{
    public HouseType houseType;
    public string houseTemplateId = "";
    public Dictionary<HouseDecorType, List<HouseDecor>> decorsInUse = [];
    public List<HouseUnit> houseUnits = [];
    public double startAt;
    public bool isSeen;
    [NotStored] public UnitsManager unitsManager = new();
    [NotStored] public HouseDecor? decorPreview;

    /// <summary>
    /// Needed because the other constructor removes the implicit one, and ChallengeHouse calls this
    /// when it is created.
    /// </summary>
    public House() { }

    public House(HouseType houseType, string houseTemplateId) => (this.houseType, this.houseTemplateId) = (houseType, houseTemplateId);
}

/// <summary>Something placed in a house.</summary>
public abstract class HouseObject
{
    public long instanceId;
    public string templateId = "";
    public Vector2 pos;
    /// <summary>
    /// Vector2 defaults to zero, which would shrink the object to nothing.
    /// </summary>
    public Vector2 scale = Vector2.One;

    /// <summary>From the player's own stock; only such things count as used.</summary>
    public bool isPlayerOwned;

    public bool isCanRemove;
}

public class HouseDecor : HouseObject;

public class HouseUnit : HouseObject
{
    public bool isFaceRight;
    public Pet? pet;
}
