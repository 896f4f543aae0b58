namespace Tolvane.Merrowdale.EventsData;

public class ModelEventGearAddedData : EventData
{
    public long gid;
}

public class ModelEventEquipementRemovedData : EventData
{
    public IEnumerable<Equipment> removed = null!;
}

public class ModelEventGearEquippedData : EventData
{
    public int avatarIndex;
    public long oldGid;
    public long newGid;
    public GearSlot slot;
}

public class ModelEventGearLvlUpData : EventData
{
    public long gid;
    public int oldLvl;
    public IdleNum oldXp;
    public int newLvl;
    public IdleNum newXp;
}

public class ModelEventBlueprintCraftedData : EventData
{
    public long blueprintGid;
    public long craftedGearGid;
}

public class ModelEventGearSeenUpdatedData : EventData
{
    public string gearTemplateId = "";
    public bool isNew;
}

public partial class EventDataPool
{
    public ModelEventGearAddedData GetModelEventGearAddedData(long gid)
    {
        ModelEventGearAddedData data = GetFromPool<ModelEventGearAddedData>();
        data.gid = gid;
        return data;
    }

    public ModelEventEquipementRemovedData GetModelEventEquipementRemovedData(IEnumerable<Equipment> removed)
    {
        ModelEventEquipementRemovedData data = GetFromPool<ModelEventEquipementRemovedData>();
        data.removed = removed;
        return data;
    }

    public ModelEventGearEquippedData GetModelEventGearEquippedData(int avatarIndex, long oldGid, long newGid, GearSlot slot)
    {
        ModelEventGearEquippedData data = GetFromPool<ModelEventGearEquippedData>();
        (data.avatarIndex, data.oldGid, data.newGid, data.slot) = (avatarIndex, oldGid, newGid, slot);
        return data;
    }

    public ModelEventGearLvlUpData GetModelEventGearLvlUpData(long gid, int oldLvl, IdleNum oldXp, int newLvl, IdleNum newXp)
    {
        ModelEventGearLvlUpData data = GetFromPool<ModelEventGearLvlUpData>();
        (data.gid, data.oldLvl, data.oldXp, data.newLvl, data.newXp) = (gid, oldLvl, oldXp, newLvl, newXp);
        return data;
    }

    public ModelEventBlueprintCraftedData GetModelEventBlueprintCraftedData(long blueprintGid, long craftedGearGid)
    {
        ModelEventBlueprintCraftedData data = GetFromPool<ModelEventBlueprintCraftedData>();
        (data.blueprintGid, data.craftedGearGid) = (blueprintGid, craftedGearGid);
        return data;
    }

    public ModelEventGearSeenUpdatedData GetModelEventGearSeenUpdatedData(string gearTemplateId, bool isNew)
    {
        ModelEventGearSeenUpdatedData data = GetFromPool<ModelEventGearSeenUpdatedData>();
        (data.gearTemplateId, data.isNew) = (gearTemplateId, isNew);
        return data;
    }
}
