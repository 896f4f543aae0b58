namespace Tolvane.Merrowdale.EventsData;

public class ModelEventTableUnlockedData : EventData
{
    public int tableIndex;
    public DecorStatus oldStatus;
    public DecorStatus newStatus;
}

public class ModelEventCropUnlockedData : EventData
{
    public Room room = null!;
    public string cropTemplateId = "";
    public PlacementSettings placementSettings;
}

public class ModelEventCropSlotUnlockedData : EventData
{
    public Room room = null!;
    public string cropTemplateId = "";
    public int slotIndex;
}

public class ModelEventCropLevelUpData : EventData
{
    public string cropTemplateId = "";
    public int oldLvl;
    public int newLvl;
}

public class ModelEventFloorStateChangedData : EventData
{
    public string cropTemplateId = "";
    public CropSlotState oldState = null!;
    public CropSlotState newState = null!;
}

public partial class EventDataPool
{
    public ModelEventTableUnlockedData GetModelEventTableUnlocked(int tableIndex, DecorStatus oldStatus, DecorStatus newStatus)
    {
        ModelEventTableUnlockedData data = GetFromPool<ModelEventTableUnlockedData>();
        (data.tableIndex, data.oldStatus, data.newStatus) = (tableIndex, oldStatus, newStatus);
        return data;
    }

    public ModelEventCropUnlockedData GetModelEventCropUnlockedData(Room room, string cropTemplateId, PlacementSettings placementSettings)
    {
        ModelEventCropUnlockedData data = GetFromPool<ModelEventCropUnlockedData>();
        (data.room, data.cropTemplateId, data.placementSettings) = (room, cropTemplateId, placementSettings);
        return data;
    }

    public ModelEventCropSlotUnlockedData GetModelEventCropSlotUnlockedData(Room room, string cropTemplateId, int slotIndex)
    {
        ModelEventCropSlotUnlockedData data = GetFromPool<ModelEventCropSlotUnlockedData>();
        (data.room, data.cropTemplateId, data.slotIndex) = (room, cropTemplateId, slotIndex);
        return data;
    }

    public ModelEventCropLevelUpData GetModelEventCropLevelUpData(string cropTemplateId, int oldLvl, int newLvl)
    {
        ModelEventCropLevelUpData data = GetFromPool<ModelEventCropLevelUpData>();
        (data.cropTemplateId, data.oldLvl, data.newLvl) = (cropTemplateId, oldLvl, newLvl);
        return data;
    }

    public ModelEventFloorStateChangedData GetModelEventCropSlotStateChangedData(string cropTemplateId, CropSlotState oldState, CropSlotState newState)
    {
        ModelEventFloorStateChangedData data = GetFromPool<ModelEventFloorStateChangedData>();
        (data.cropTemplateId, data.oldState, data.newState) = (cropTemplateId, oldState, newState);
        return data;
    }
}
