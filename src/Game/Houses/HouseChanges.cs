/*
 * Carries the details of a change in the houses from the model to its listeners. HouseGame first
 * changes the model, then takes one of these objects from EventDataPool and passes it to the
 * matching event, so a listener finds the new state in the model and the old values here. Old and
 * new values have the same type and are passed next to each other, so the compiler doesn't notice
 * if a call swaps them.
 */
using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

/// <summary>
/// Has no house type, because HouseManager keeps one stock of owned decor for all houses. Used
/// counts are kept apart for event houses, so the data of their changes names the house type.
/// </summary>
public class ModelEventHouseDecorOwnedCountChangedData : EventData
{
    public string houseDecorTemplateId = "";
    public int oldCount;
    public int newCount;
}

[LentBy("GetModelEventHouseDecorUsedCountChanged")]
public class ModelEventHouseDecorUsedCountChangedData : EventData
{
    public HouseType houseType;
    public string houseDecorTemplateId = "";
    public int oldCount;
    public int newCount;
}

public class ModelEventHousePetInstanceCreatedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public string templateId = "";
    public Vector2 pos;
    public bool isPlayerOwned;
    public bool isCanRemove;
    public bool isPlayVfx;
}

public class ModelEventHousePetInstanceRemovedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public string templateId = "";
    public bool isPlayerOwned;
    public bool isCanRemove;
}

/// <summary>
/// HouseGame.UnitMove raises this after the general event of the move, and only for a placed unit
/// that has a pet. The instance ID is that of the HouseUnit in the house, not that of the walking
/// Unit.
/// </summary>
public class ModelEventHousePetInstanceMovedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public Vector2 oldPos;
    public Vector2 newPos;
}

public class ModelEventHouseDecorInstanceCreatedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public string templateId = "";
    public Vector2 pos;
    public Vector2 scale;
    public bool isPlayerOwned;
    public bool isCanRemove;
    public bool isPlayVfx;
}

public class ModelEventHouseDecorInstanceRemovedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public string templateId = "";
    public bool isPlayerOwned;
    public bool isCanRemove;
}

public class ModelEventHouseDecorInstanceMovedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public Vector2 oldPos;
    public Vector2 newPos;
}

public class ModelEventHouseDecorFlippedData : EventData
{
    public HouseType houseType;
    public long instanceId;
}

public class ModelEventHouseUnitFlippedData : EventData
{
    public HouseType houseType;
    public long instanceId;
}

/// <summary>
/// A preview has no instance ID: listeners have only the house type and the template ID to tell
/// which preview is meant.
/// </summary>
public class ModelEventHouseDecorPreviewCreatedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
    public Vector2 pos;
    public Vector2 scale;
}

public class ModelEventHouseDecorPreviewRemovedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
}

/// <summary>
/// HouseGame.SetHouse passes null, not an empty string, for the ID of an empty slot: filling one
/// gives a null old ID, and clearing one gives a null new ID.
/// </summary>
public class ModelEventHouseChangedData : EventData
{
    public HouseType houseType;
    public string oldHouseId = "";
    public string newHouseId = "";
}

/// <summary>
/// The attribute holds the name of the pool's getter, which differs from the name of this class.
/// HouseGame calls the getter by that name, and reads the new count back from HouseManager instead
/// of adding the delta itself.
/// </summary>
[LentBy("GetModelEventHouseDecorWatchedAdCountChangedData")]
public class ModelEventHouseWatchAdUnlockCountChangedData : EventData
{
    public string houseDecorTemplateId = "";
    public int oldCount;
    public int newCount;
}

public class ModelEventHouseDecorSeenUpdatedData : EventData
{
    public string houseDecorTemplateId = "";
}

/// <summary>
/// Either array can be null in an event, since HouseGame.SetHouseOptions passes on the options as
/// they are. The initializers only quiet the compiler.
/// </summary>
public class ModelEventHouseOptionsChangedData : EventData
{
    public string[] oldHouseOptions = null!;
    public string[] newHouseOptions = null!;
}

public class ModelEventHouseDecorSortingChangedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
    public TolSortLayerType sortLayer;
    public int sortOrder;
}

public class ModelEventHouseDecorCatalogUnlockedData : SharedEventData
{
    public string decorTemplateId = "";
    public LootChest reward = null!;
}

public class HouseModelEventUnitEnteredData : ModelEventUnitEnteredData
{
    public HouseType houseType;
}

/// <summary>
/// HouseGame.UnitExitRoom removes the unit from the house before it raises this, so listeners
/// should use the unit in the data instead of looking it up by ID.
/// </summary>
public class HouseModelEventUnitExitedData : ModelEventUnitExitedData
{
    public HouseType houseType;
    public long houseUnitInstanceId;
}

public class HouseModelEventUnitMovedData : ModelEventUnitMovedData
{
    public HouseType houseType;
    public bool isFaceRight;
}

public partial class EventDataPool
{
    /// <summary>
    /// Fills fields of the base class and of this one together. A new field must be set here too,
    /// as the object comes from a pool and may have been used before.
    /// </summary>
    public HouseModelEventUnitEnteredData GetHouseModelEventUnitEnteredData(int updateFrame, Unit unit, HouseType houseType,
        PlacementSettings placementSettings)
    {
        HouseModelEventUnitEnteredData data = GetFromPool<HouseModelEventUnitEnteredData>();
        (data.updateFrame, data.unit, data.houseType, data.placementSettings) = (updateFrame, unit, houseType, placementSettings);
        return data;
    }

    public HouseModelEventUnitMovedData GetHouseModelEventUnitMovedData(Unit unit, HouseType houseType, Vector2 from, Vector2 to,
        bool isFaceRight)
    {
        HouseModelEventUnitMovedData data = GetFromPool<HouseModelEventUnitMovedData>();
        (data.unit, data.houseType, data.from, data.to, data.isFaceRight) = (unit, houseType, from, to, isFaceRight);
        return data;
    }
}
