/*
 * Carries the details of gear changes to listeners: pieces are named by ID, and level and
 * equipment changes give the old and the new state together.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventGearAddedData : EventData
{
    public long gid;
}

public class ModelEventEquipementRemovedData : EventData
{
    /// <summary>
    /// Starts as null despite its type, so the sender must set it before a listener enumerates it.
    /// </summary>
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
