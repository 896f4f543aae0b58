/*
 * Carries the details of changes in the greenhouse's model to subscribers. Changes of a status,
 * level or state hold the old and the new value, so a subscriber needn't remember the earlier one.
 */
namespace Tolvane.Merrowdale.EventsData;

[LentBy("GetModelEventTableUnlocked")]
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

/// <summary>
/// Despite the class name, the fields describe a crop slot's state, as the attribute's text does.
/// </summary>
[LentBy("GetModelEventCropSlotStateChangedData")]
public class ModelEventFloorStateChangedData : EventData
{
    public string cropTemplateId = "";
    public CropSlotState oldState = null!;
    public CropSlotState newState = null!;
}
