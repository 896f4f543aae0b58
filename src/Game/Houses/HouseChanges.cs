using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventHouseDecorOwnedCountChangedData : EventData
{
    public int oldCount;
    public int newCount;
    public string houseDecorTemplateId = "";
}

public class ModelEventHouseDecorUsedCountChangedData : EventData
{
    public int oldCount;
    public int newCount;
    public HouseType houseType;
    public string houseDecorTemplateId = "";
}

public class ModelEventHousePetInstanceCreatedData : EventData
{
    public long instanceId;
    public string templateId = "";
    public HouseType houseType;
    public Vector2 pos;
    public bool isPlayerOwned;
    public bool isCanRemove;
    public bool isPlayVfx;
}

public class ModelEventHousePetInstanceRemovedData : EventData
{
    public long instanceId;
    public string templateId = "";
    public HouseType houseType;
    public bool isPlayerOwned;
    public bool isCanRemove;
}

public class ModelEventHousePetInstanceMovedData : EventData
{
    public HouseType houseType;
    public long instanceId;
    public Vector2 oldPos;
    public Vector2 newPos;
}

public class ModelEventHouseDecorInstanceCreatedData : EventData
{
    public long instanceId;
    public string templateId = "";
    public HouseType houseType;
    public Vector2 pos;
    public Vector2 scale;
    public bool isPlayerOwned;
    public bool isCanRemove;
    public bool isPlayVfx;
}

public class ModelEventHouseDecorInstanceRemovedData : EventData
{
    public long instanceId;
    public string templateId = "";
    public HouseType houseType;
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
    public long instanceId;
    public HouseType houseType;
}

public class ModelEventHouseUnitFlippedData : EventData
{
    public long instanceId;
    public HouseType houseType;
}

public class ModelEventHouseDecorPreviewCreatedData : EventData
{
    public string decorTemplateId = "";
    public HouseType houseType;
    public Vector2 pos;
    public Vector2 scale;
}

public class ModelEventHouseDecorPreviewRemovedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
}

public class ModelEventHouseChangedData : EventData
{
    public HouseType houseType;
    public string oldHouseId = "";
    public string newHouseId = "";
}

public class ModelEventHouseWatchAdUnlockCountChangedData : EventData
{
    public int oldCount;
    public int newCount;
    public string houseDecorTemplateId = "";
}

public class ModelEventHouseDecorSeenUpdatedData : EventData
{
    public string houseDecorTemplateId = "";
}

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
    public HouseModelEventUnitEnteredData GetHouseModelEventUnitEnteredData(int updateFrame, Unit unit, HouseType houseType, PlacementSettings placementSettings)
    {
        HouseModelEventUnitEnteredData data = GetFromPool<HouseModelEventUnitEnteredData>();
        (data.updateFrame, data.unit, data.houseType, data.placementSettings) = (updateFrame, unit, houseType, placementSettings);
        return data;
    }

    public HouseModelEventUnitExitedData GetHouseModelEventUnitExitedData(Unit unit, HouseType houseType, long houseUnitInstanceId)
    {
        HouseModelEventUnitExitedData data = GetFromPool<HouseModelEventUnitExitedData>();
        (data.unit, data.houseType, data.houseUnitInstanceId) = (unit, houseType, houseUnitInstanceId);
        return data;
    }

    public HouseModelEventUnitMovedData GetHouseModelEventUnitMovedData(Unit unit, HouseType houseType, Vector2 from, Vector2 to, bool isFaceRight)
    {
        HouseModelEventUnitMovedData data = GetFromPool<HouseModelEventUnitMovedData>();
        (data.unit, data.houseType, data.from, data.to, data.isFaceRight) = (unit, houseType, from, to, isFaceRight);
        return data;
    }

    public ModelEventHouseDecorOwnedCountChangedData GetModelEventHouseDecorOwnedCountChangedData(string houseDecorTemplateId, int oldCount, int newCount)
    {
        ModelEventHouseDecorOwnedCountChangedData data = GetFromPool<ModelEventHouseDecorOwnedCountChangedData>();
        (data.houseDecorTemplateId, data.oldCount, data.newCount) = (houseDecorTemplateId, oldCount, newCount);
        return data;
    }

    public ModelEventHouseDecorUsedCountChangedData GetModelEventHouseDecorUsedCountChanged(HouseType houseType, string houseDecorTemplateId, int oldCount, int newCount)
    {
        ModelEventHouseDecorUsedCountChangedData data = GetFromPool<ModelEventHouseDecorUsedCountChangedData>();
        (data.houseType, data.houseDecorTemplateId, data.oldCount, data.newCount) = (houseType, houseDecorTemplateId, oldCount, newCount);
        return data;
    }

    public ModelEventHousePetInstanceCreatedData GetModelEventHousePetInstanceCreatedData(HouseType houseType, long instanceId, string templateId, Vector2 pos, bool isPlayerOwned, bool isCanRemove, bool isPlayVfx)
    {
        ModelEventHousePetInstanceCreatedData data = GetFromPool<ModelEventHousePetInstanceCreatedData>();
        (data.houseType, data.instanceId, data.templateId, data.pos, data.isPlayerOwned, data.isCanRemove, data.isPlayVfx) = (houseType, instanceId, templateId, pos, isPlayerOwned, isCanRemove, isPlayVfx);
        return data;
    }

    public ModelEventHousePetInstanceRemovedData GetModelEventHousePetInstanceRemovedData(HouseType houseType, long instanceId, string templateId, bool isPlayerOwned, bool isCanRemove)
    {
        ModelEventHousePetInstanceRemovedData data = GetFromPool<ModelEventHousePetInstanceRemovedData>();
        (data.houseType, data.instanceId, data.templateId, data.isPlayerOwned, data.isCanRemove) = (houseType, instanceId, templateId, isPlayerOwned, isCanRemove);
        return data;
    }

    public ModelEventHousePetInstanceMovedData GetModelEventHousePetInstanceMovedData(HouseType houseType, long instanceId, Vector2 oldPos, Vector2 newPos)
    {
        ModelEventHousePetInstanceMovedData data = GetFromPool<ModelEventHousePetInstanceMovedData>();
        (data.houseType, data.instanceId, data.oldPos, data.newPos) = (houseType, instanceId, oldPos, newPos);
        return data;
    }

    public ModelEventHouseDecorInstanceCreatedData GetModelEventHouseDecorInstanceCreatedData(HouseType houseType, long instanceId, string templateId, Vector2 pos, Vector2 scale, bool isPlayerOwned, bool isCanRemove, bool isPlayVfx)
    {
        ModelEventHouseDecorInstanceCreatedData data = GetFromPool<ModelEventHouseDecorInstanceCreatedData>();
        (data.houseType, data.instanceId, data.templateId, data.pos, data.scale, data.isPlayerOwned, data.isCanRemove, data.isPlayVfx) = (houseType, instanceId, templateId, pos, scale, isPlayerOwned, isCanRemove, isPlayVfx);
        return data;
    }

    public ModelEventHouseDecorInstanceRemovedData GetModelEventHouseDecorInstanceRemovedData(HouseType houseType, long instanceId, string templateId, bool isPlayerOwned, bool isCanRemove)
    {
        ModelEventHouseDecorInstanceRemovedData data = GetFromPool<ModelEventHouseDecorInstanceRemovedData>();
        (data.houseType, data.instanceId, data.templateId, data.isPlayerOwned, data.isCanRemove) = (houseType, instanceId, templateId, isPlayerOwned, isCanRemove);
        return data;
    }

    public ModelEventHouseDecorInstanceMovedData GetModelEventHouseDecorInstanceMovedData(HouseType houseType, long instanceId, Vector2 oldPos, Vector2 newPos)
    {
        ModelEventHouseDecorInstanceMovedData data = GetFromPool<ModelEventHouseDecorInstanceMovedData>();
        (data.houseType, data.instanceId, data.oldPos, data.newPos) = (houseType, instanceId, oldPos, newPos);
        return data;
    }

    public ModelEventHouseDecorFlippedData GetModelEventHouseDecorFlippedData(HouseType houseType, long instanceId)
    {
        ModelEventHouseDecorFlippedData data = GetFromPool<ModelEventHouseDecorFlippedData>();
        (data.houseType, data.instanceId) = (houseType, instanceId);
        return data;
    }

    public ModelEventHouseUnitFlippedData GetModelEventHouseUnitFlippedData(HouseType houseType, long instanceId)
    {
        ModelEventHouseUnitFlippedData data = GetFromPool<ModelEventHouseUnitFlippedData>();
        (data.houseType, data.instanceId) = (houseType, instanceId);
        return data;
    }

    public ModelEventHouseDecorPreviewCreatedData GetModelEventHouseDecorPreviewCreatedData(HouseType houseType, string decorTemplateId, Vector2 pos, Vector2 scale)
    {
        ModelEventHouseDecorPreviewCreatedData data = GetFromPool<ModelEventHouseDecorPreviewCreatedData>();
        (data.houseType, data.decorTemplateId, data.pos, data.scale) = (houseType, decorTemplateId, pos, scale);
        return data;
    }

    public ModelEventHouseDecorPreviewRemovedData GetModelEventHouseDecorPreviewRemovedData(HouseType houseType, string decorTemplateId)
    {
        ModelEventHouseDecorPreviewRemovedData data = GetFromPool<ModelEventHouseDecorPreviewRemovedData>();
        (data.houseType, data.decorTemplateId) = (houseType, decorTemplateId);
        return data;
    }

    public ModelEventHouseChangedData GetModelEventHouseChangedData(HouseType houseType, string oldHouseId, string newHouseId)
    {
        ModelEventHouseChangedData data = GetFromPool<ModelEventHouseChangedData>();
        (data.houseType, data.oldHouseId, data.newHouseId) = (houseType, oldHouseId, newHouseId);
        return data;
    }

    public ModelEventHouseWatchAdUnlockCountChangedData GetModelEventHouseDecorWatchedAdCountChangedData(string houseDecorTemplateId, int oldCount, int newCount)
    {
        ModelEventHouseWatchAdUnlockCountChangedData data = GetFromPool<ModelEventHouseWatchAdUnlockCountChangedData>();
        (data.houseDecorTemplateId, data.oldCount, data.newCount) = (houseDecorTemplateId, oldCount, newCount);
        return data;
    }

    public ModelEventHouseDecorSeenUpdatedData GetModelEventHouseDecorSeenUpdatedData(string houseDecorTemplateId)
    {
        ModelEventHouseDecorSeenUpdatedData data = GetFromPool<ModelEventHouseDecorSeenUpdatedData>();
        data.houseDecorTemplateId = houseDecorTemplateId;
        return data;
    }

    public ModelEventHouseOptionsChangedData GetModelEventHouseOptionsChangedData(string[] oldHouseOptions, string[] newHouseOptions)
    {
        ModelEventHouseOptionsChangedData data = GetFromPool<ModelEventHouseOptionsChangedData>();
        (data.oldHouseOptions, data.newHouseOptions) = (oldHouseOptions, newHouseOptions);
        return data;
    }

    public ModelEventHouseDecorSortingChangedData GetModelEventHouseDecorSortingChangedData(HouseType houseType, long decorInstanceId, TolSortLayerType sortLayer, int sortOrder)
    {
        ModelEventHouseDecorSortingChangedData data = GetFromPool<ModelEventHouseDecorSortingChangedData>();
        (data.houseType, data.decorInstanceId, data.sortLayer, data.sortOrder) = (houseType, decorInstanceId, sortLayer, sortOrder);
        return data;
    }

    public ModelEventHouseDecorCatalogUnlockedData GetModelEventHouseDecorCatalogUnlockedData(string decorTemplateId, LootChest reward)
    {
        ModelEventHouseDecorCatalogUnlockedData data = GetFromPool<ModelEventHouseDecorCatalogUnlockedData>();
        (data.decorTemplateId, data.reward) = (decorTemplateId, reward);
        data.src = CoreGameType.None;
        return data;
    }
}
