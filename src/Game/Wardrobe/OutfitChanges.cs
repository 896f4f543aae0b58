namespace Tolvane.Merrowdale.EventsData;

public class ModelEventOutfitShardCountChangedData : EventData
{
    public string templateId = "";
    public int oldCount;
    public int newCount;
    public int delta;
}

public class ModelEventOutfitLvlData : EventData
{
    public string templateId = "";
    public int oldLvl;
    public int newLvl;
    public int delta;
}

public class ModelEventOutfitEquippedData : EventData
{
    public int avatarIndex;
    public string oldOutfitId = "";
    public string newOutfitId = "";
    public GearSlot slot;
}

public class ModelEventSkinChangedData : EventData
{
    public string unitId = "";
    public string newSkinId = "";
}

public partial class EventDataPool
{
    public ModelEventOutfitShardCountChangedData GetModelEventOutfitShardCountChangedData(string templateId, int oldCount, int newCount, int delta)
    {
        ModelEventOutfitShardCountChangedData data = GetFromPool<ModelEventOutfitShardCountChangedData>();
        (data.templateId, data.oldCount, data.newCount, data.delta) = (templateId, oldCount, newCount, delta);
        return data;
    }

    public ModelEventOutfitLvlData GetModelEventOutfitLvlData(string templateId, int oldLvl, int newLvl, int delta)
    {
        ModelEventOutfitLvlData data = GetFromPool<ModelEventOutfitLvlData>();
        (data.templateId, data.oldLvl, data.newLvl, data.delta) = (templateId, oldLvl, newLvl, delta);
        return data;
    }

    public ModelEventOutfitEquippedData GetModelEventOutfitEquippedData(int avatarIndex, string oldOutfitId, string newOutfitId, GearSlot slot)
    {
        ModelEventOutfitEquippedData data = GetFromPool<ModelEventOutfitEquippedData>();
        (data.avatarIndex, data.oldOutfitId, data.newOutfitId, data.slot) = (avatarIndex, oldOutfitId, newOutfitId, slot);
        return data;
    }

    public ModelEventSkinChangedData GetModelEventSkinChangedData(string unitId, string newSkinId)
    {
        ModelEventSkinChangedData data = GetFromPool<ModelEventSkinChangedData>();
        (data.unitId, data.newSkinId) = (unitId, newSkinId);
        return data;
    }
}
