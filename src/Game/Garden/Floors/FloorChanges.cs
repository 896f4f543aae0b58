/*
 * Carries the details of floor events to their listeners: level and perk changes, gardener choices
 * and the next upgrade on offer.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventFloorLvlUpData : EventData
{
    public string floorId = "";
    public int oldLvl;
    public int newLvl;
    /// <summary>
    /// Null until it is filled, despite its type, so whoever raises the event has to set it.
    /// </summary>
    public LootChest[] rewards = null!;
}

/// <summary>
/// The method named here lacks the "Up" of the class name.
/// </summary>
[LentBy("GetModelEventFloorPerkLvlData")]
public class ModelEventFloorPerkLvlUpData : EventData
{
    public string floorId = "";
    public SpecType perkSpecType;
    public int oldPerkLvl;
    public int newPerkLvl;
}

public class ModelEventFloorChoosenGardenerData : EventData
{
    public string floorId = "";
    public string staffId = "";
}

public class ModelEventFloorStaffChoicesChangedData : EventData
{
    public string floorId = "";
    public LootChoice[] choices = null!;
}

public class ModelEventCachedAutoUpgradeOptionChangedData : EventData
{
    public AutoUpgradeType upgradeType;
    public string floorId = "";
    public SpecType perkType;
    public int tgtLvl;
    public IdleNum cost;
}
