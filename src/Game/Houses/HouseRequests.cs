using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

public class ViewEventHouseDisplayCategoryChangedData : EventData
{
    public HouseCategory oldCategory;
    public HouseCategory newCategory;
}

public class ViewEventHouseChosenData : EventData
{
    public string houseTemplateId = "";
}

public class ViewEventHouseViewCreatedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseViewRemovedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorUnlockRequestedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
    public int decorIndex;
}

public class ViewEventHouseDecorCatalogUnlockRequestedData : EventData
{
    public string decorTemplateId = "";
}

public class ViewEventHouseRequestCompletedData : EventData;

public class ViewEventHouseDecorFlipRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
}

public class ViewEventHouseUnitFlipRequestedData : EventData
{
    public long decorInstanceId;
    public HouseType houseType;
}

public class ViewEventHouseDecorInstanceCreateRequestedData : EventData
{
    public string templateId = "";
    public HouseType houseType;
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventHouseDecorInstanceMoveRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
    public Vector2 pos;
}

public class ViewEventHouseDecorInstanceRemoveRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
}

public class ViewEventHouseDecorInstanceRemoveAllRequestedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorPreviewCreateRequestedData : EventData
{
    public HouseType houseType;
    public string decorTemplateId = "";
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventHouseDecorPreviewRemoveRequestedData : EventData
{
    public HouseType houseType;
}

public class ViewEventHouseDecorSortingChangeRequestedData : EventData
{
    public HouseType houseType;
    public long decorInstanceId;
    public TolSortLayerType sortLayer;
    public int sortOrder;
}

public class ViewEventHouseUnitMoveRequestedData : EventData
{
    public HouseType houseType;
    public long houseUnitInstanceId;
    public Vector2 pos;
    public bool isFaceRight;
}

public class ViewEventSetDisplayHouseTypeData : EventData
{
    public HouseType houseType;
    public bool ignoreLock;
}

public class ViewEventHouseUnitInstanceCreateRequestedData : EventData
{
    public string templateId = "";
    public HouseType houseType;
    public Vector2 pos;
    public Vector2 scale;
}

public class ViewEventHouseUnitInstanceRemoveRequestedData : EventData
{
    public long instanceId;
    public HouseType houseType;
}

public partial class EventDataPool
{
    public ViewEventHouseDisplayCategoryChangedData GetViewEventHouseDisplayCategoryChangedData(HouseCategory oldCategory, HouseCategory newCategory)
    {
        ViewEventHouseDisplayCategoryChangedData data = GetFromPool<ViewEventHouseDisplayCategoryChangedData>();
        (data.oldCategory, data.newCategory) = (oldCategory, newCategory);
        return data;
    }

    public ViewEventHouseChosenData GetViewEventHouseChosenData(string houseTemplateId)
    {
        ViewEventHouseChosenData data = GetFromPool<ViewEventHouseChosenData>();
        data.houseTemplateId = houseTemplateId;
        return data;
    }

    public ViewEventHouseViewCreatedData GetViewEventHouseViewCreatedData(HouseType houseType)
    {
        ViewEventHouseViewCreatedData data = GetFromPool<ViewEventHouseViewCreatedData>();
        data.houseType = houseType;
        return data;
    }

    public ViewEventHouseViewRemovedData GetViewEventHouseViewRemovedData(HouseType houseType)
    {
        ViewEventHouseViewRemovedData data = GetFromPool<ViewEventHouseViewRemovedData>();
        data.houseType = houseType;
        return data;
    }

    public ViewEventHouseDecorUnlockRequestedData GetViewEventHouseDecorUnlockRequestedData(HouseType houseType, string decorTemplateId, int decorIndex)
    {
        ViewEventHouseDecorUnlockRequestedData data = GetFromPool<ViewEventHouseDecorUnlockRequestedData>();
        (data.houseType, data.decorTemplateId, data.decorIndex) = (houseType, decorTemplateId, decorIndex);
        return data;
    }

    public ViewEventHouseDecorCatalogUnlockRequestedData GetViewEventHouseDecorCatalogUnlockRequestedData(string decorTemplateId)
    {
        ViewEventHouseDecorCatalogUnlockRequestedData data = GetFromPool<ViewEventHouseDecorCatalogUnlockRequestedData>();
        data.decorTemplateId = decorTemplateId;
        return data;
    }

    public ViewEventHouseRequestCompletedData GetViewEventHouseRequestCompletedData() => GetFromPool<ViewEventHouseRequestCompletedData>();

    public ViewEventHouseDecorFlipRequestedData GetViewEventHouseDecorFlipRequestedData(HouseType houseType, long decorInstanceId)
    {
        ViewEventHouseDecorFlipRequestedData data = GetFromPool<ViewEventHouseDecorFlipRequestedData>();
        (data.houseType, data.decorInstanceId) = (houseType, decorInstanceId);
        return data;
    }

    public ViewEventHouseUnitFlipRequestedData GetViewEventHouseUnitFlipRequestedData(HouseType houseType, long decorInstanceId)
    {
        ViewEventHouseUnitFlipRequestedData data = GetFromPool<ViewEventHouseUnitFlipRequestedData>();
        (data.houseType, data.decorInstanceId) = (houseType, decorInstanceId);
        return data;
    }

    public ViewEventHouseDecorInstanceCreateRequestedData GetViewEventHouseDecorInstanceCreateRequestedData(HouseType houseType, string templateId, Vector2 pos, Vector2 scale)
    {
        ViewEventHouseDecorInstanceCreateRequestedData data = GetFromPool<ViewEventHouseDecorInstanceCreateRequestedData>();
        (data.houseType, data.templateId, data.pos, data.scale) = (houseType, templateId, pos, scale);
        return data;
    }

    public ViewEventHouseDecorInstanceMoveRequestedData GetViewEventHouseDecorInstanceMoveRequestedData(HouseType houseType, long decorInstanceId, Vector2 pos)
    {
        ViewEventHouseDecorInstanceMoveRequestedData data = GetFromPool<ViewEventHouseDecorInstanceMoveRequestedData>();
        (data.houseType, data.decorInstanceId, data.pos) = (houseType, decorInstanceId, pos);
        return data;
    }

    public ViewEventHouseDecorInstanceRemoveRequestedData GetViewEventHouseDecorInstanceRemoveRequestedData(HouseType houseType, long decorInstanceId)
    {
        ViewEventHouseDecorInstanceRemoveRequestedData data = GetFromPool<ViewEventHouseDecorInstanceRemoveRequestedData>();
        (data.houseType, data.decorInstanceId) = (houseType, decorInstanceId);
        return data;
    }

    public ViewEventHouseDecorInstanceRemoveAllRequestedData GetViewEventHouseDecorInstanceRemoveAllRequestedData(HouseType houseType)
    {
        ViewEventHouseDecorInstanceRemoveAllRequestedData data = GetFromPool<ViewEventHouseDecorInstanceRemoveAllRequestedData>();
        data.houseType = houseType;
        return data;
    }

    public ViewEventHouseDecorPreviewCreateRequestedData GetViewEventHouseDecorPreviewCreateRequestedData(HouseType houseType, string decorTemplateId, Vector2 pos, Vector2 scale)
    {
        ViewEventHouseDecorPreviewCreateRequestedData data = GetFromPool<ViewEventHouseDecorPreviewCreateRequestedData>();
        (data.houseType, data.decorTemplateId, data.pos, data.scale) = (houseType, decorTemplateId, pos, scale);
        return data;
    }

    public ViewEventHouseDecorPreviewRemoveRequestedData GetViewEventHouseDecorPreviewRemoveRequestedData(HouseType houseType)
    {
        ViewEventHouseDecorPreviewRemoveRequestedData data = GetFromPool<ViewEventHouseDecorPreviewRemoveRequestedData>();
        data.houseType = houseType;
        return data;
    }

    public ViewEventHouseDecorSortingChangeRequestedData GetViewEventHouseDecorSortingChangeRequestedData(HouseType houseType, long decorInstanceId, TolSortLayerType sortLayer, int sortOrder)
    {
        ViewEventHouseDecorSortingChangeRequestedData data = GetFromPool<ViewEventHouseDecorSortingChangeRequestedData>();
        (data.houseType, data.decorInstanceId, data.sortLayer, data.sortOrder) = (houseType, decorInstanceId, sortLayer, sortOrder);
        return data;
    }

    public ViewEventHouseUnitMoveRequestedData GetViewEventHouseUnitMoveRequestedData(HouseType houseType, long houseUnitInstanceId, Vector2 pos, bool isFaceRight)
    {
        ViewEventHouseUnitMoveRequestedData data = GetFromPool<ViewEventHouseUnitMoveRequestedData>();
        (data.houseType, data.houseUnitInstanceId, data.pos, data.isFaceRight) = (houseType, houseUnitInstanceId, pos, isFaceRight);
        return data;
    }

    public ViewEventSetDisplayHouseTypeData GetViewEventSetDisplayHouseTypeData(HouseType houseType, bool ignoreLock)
    {
        ViewEventSetDisplayHouseTypeData data = GetFromPool<ViewEventSetDisplayHouseTypeData>();
        (data.houseType, data.ignoreLock) = (houseType, ignoreLock);
        return data;
    }

    public ViewEventHouseUnitInstanceCreateRequestedData GetViewEventHouseUnitInstanceCreateRequestedData(HouseType houseType, string templateId, Vector2 pos, Vector2 scale)
    {
        ViewEventHouseUnitInstanceCreateRequestedData data = GetFromPool<ViewEventHouseUnitInstanceCreateRequestedData>();
        (data.houseType, data.templateId, data.pos, data.scale) = (houseType, templateId, pos, scale);
        return data;
    }

    public ViewEventHouseUnitInstanceRemoveRequestedData GetViewEventHouseUnitInstanceRemoveRequestedData(HouseType houseType, long instanceId)
    {
        ViewEventHouseUnitInstanceRemoveRequestedData data = GetFromPool<ViewEventHouseUnitInstanceRemoveRequestedData>();
        (data.houseType, data.instanceId) = (houseType, instanceId);
        return data;
    }
}
