namespace Tolvane.Merrowdale.Model;

public enum DecorStatus { Locked = 0, Crate = 1, Unlocked = 2 }

/// <summary>Base class for the states of a crop, such as being harvested. Used for the garden's floors and the greenhouse's beds.</summary>
public abstract class CropSlotState;

public class CropSlotStateHarvesting : CropSlotState;

/// <summary>A guest's order: the kind of crop, how many were ordered, and how many are still to be served.</summary>
public class CropOrder(string cropTemplateId, int count)
{
    public string cropTemplateId = cropTemplateId;
    public int originalCount = count, countLeft = count;
    public List<long>? assignedServerInstanceIds;
}

public class CropSlot
{
    public string cropTemplateId = "";
    public int slotIndex;
    public DecorStatus status;
    public CropSlotState? cropSlotState;
    public GameEvent<ModelEventFloorStateChangedData> ModelEventCropSlotStateChanged;

    public void SetCropSlotState(CropSlotState newState) => cropSlotState = newState;
}

public class CropSet : TemplateObject
{
    public int lvl;
    public List<CropSlot> slots = [];
    [NotStored] public IdleStat valueMul = new(IdleNum.one);
    [NotStored] public IdleStat harvestSpdMul = new(IdleNum.one);

    public CropSlot? GetCropSlot(int index) => ArrayUtil.IsValidIndex(index, slots.Count) ? slots[index] : null;
}

public class CropManager : AuxDataManager<CropManager>
{
    public List<CropSet> crops = [];

    public CropSet? GetCropSetById(string cropTemplateId) => crops.Find(c => c.templateId == cropTemplateId);

    public CropSet AddOrGetCropSet(string cropTemplateId)
    {
        if (GetCropSetById(cropTemplateId) is { } found)
            return found;
        crops.Add(new CropSet { templateId = cropTemplateId });
        return crops[^1];
    }

    public int GetTotalCropLvl() => crops.Sum(c => c.lvl);
}
