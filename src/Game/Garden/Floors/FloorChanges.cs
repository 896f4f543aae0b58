namespace Tolvane.Merrowdale.EventsData;

public class ModelEventFloorLvlUpData : EventData
{
    public string floorId = "";
    public int oldLvl;
    public int newLvl;
    public LootChest[] rewards = null!;
}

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
    public SpecType perkType;
    public string floorId = "";
    public int tgtLvl;
    public IdleNum cost;
}

public partial class EventDataPool
{
    public ModelEventFloorLvlUpData GetModelEventFloorLvlUpData(string floorId, int oldLvl, int newLvl, LootChest[] rewards)
    {
        ModelEventFloorLvlUpData data = GetFromPool<ModelEventFloorLvlUpData>();
        (data.floorId, data.oldLvl, data.newLvl, data.rewards) = (floorId, oldLvl, newLvl, rewards);
        return data;
    }

    public ModelEventFloorPerkLvlUpData GetModelEventFloorPerkLvlData(string floorId, SpecType perkSpecType, int oldPerkLvl, int newPerkLvl)
    {
        ModelEventFloorPerkLvlUpData data = GetFromPool<ModelEventFloorPerkLvlUpData>();
        (data.floorId, data.perkSpecType, data.oldPerkLvl, data.newPerkLvl) = (floorId, perkSpecType, oldPerkLvl, newPerkLvl);
        return data;
    }

    public ModelEventFloorChoosenGardenerData GetModelEventFloorChoosenGardenerData(string floorId, string staffId)
    {
        ModelEventFloorChoosenGardenerData data = GetFromPool<ModelEventFloorChoosenGardenerData>();
        (data.floorId, data.staffId) = (floorId, staffId);
        return data;
    }

    public ModelEventFloorStaffChoicesChangedData GetModelEventFloorStaffChoicesChangedData(string floorId, LootChoice[] choices)
    {
        ModelEventFloorStaffChoicesChangedData data = GetFromPool<ModelEventFloorStaffChoicesChangedData>();
        (data.floorId, data.choices) = (floorId, choices);
        return data;
    }

    public ModelEventCachedAutoUpgradeOptionChangedData GetModelEventCachedAutoUpgradeOptionChangedData(AutoUpgradeType upgradeType, string floorId, SpecType perkType, int tgtLvl, IdleNum cost)
    {
        ModelEventCachedAutoUpgradeOptionChangedData data = GetFromPool<ModelEventCachedAutoUpgradeOptionChangedData>();
        (data.upgradeType, data.floorId, data.perkType, data.tgtLvl, data.cost) = (upgradeType, floorId, perkType, tgtLvl, cost);
        return data;
    }
}
