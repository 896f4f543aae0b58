namespace Tolvane.Merrowdale.EventsData;

public class ModelEventPetEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventPetLvlUpdatedData : EventData
{
    public int oldLvl;
    public int newLvl;
}

public class ModelEventPetXpUpdatedData : EventData
{
    public int oldXp;
    public int newXp;
}

public class ModelEventPetEvolvedData : EventData
{
    public string templateId = "";
    public int newTier;
    public LootChoice[] evoChoices = null!;
}

public class ModelEventPetAdoptedData : EventData
{
    public string templateId = "";
}

public class ModelEventOwnedPetUpdatedData : EventData
{
    public string templateId = "";
}

public class ModelEventPetChoiceChangedData : EventData
{
    public SpecType choiceType;
}

public class ModelEventEquippedPetChangedData : EventData
{
    public int avatarIndex;
    public string oldPetId = "";
    public string newPetId = "";
}

public class ModelEventPetNameChangedData : EventData
{
    public string templateId = "";
    public string newName = "";
}

public class ModelEventPetEventBearStateChangedData : EventData
{
    public bool isReadyToClaim;
}

public class ModelEventPetEventBearDropCurrencyData : EventData
{
    public int dropCount;
}

public class ModelEventHousePetUsedCountChangedData : EventData
{
    public HouseType houseType;
    public string petTemplateId = "";
    public int oldUseCount;
    public int newUseCount;
}

public class ModelEventPetLootChoiceRerolledData : EventData
{
    public string petTemplateId = "";
    public PetOutfitSlot slot;
}

public class ModelEventPetLvlRewardClaimedData : EventData
{
    public string templateId = "";
    public int level;
    public LootChest reward = null!;
}

public partial class EventDataPool
{
    public ModelEventPetEventIdChangedData GetModelEventPetEventIdChangedData(string oldId, string newId)
    {
        ModelEventPetEventIdChangedData data = GetFromPool<ModelEventPetEventIdChangedData>();
        (data.oldId, data.newId) = (oldId, newId);
        return data;
    }

    public ModelEventPetLvlUpdatedData GetModelEventPetLvlUpdatedData(int oldLvl, int newLvl)
    {
        ModelEventPetLvlUpdatedData data = GetFromPool<ModelEventPetLvlUpdatedData>();
        (data.oldLvl, data.newLvl) = (oldLvl, newLvl);
        return data;
    }

    public ModelEventPetXpUpdatedData GetModelEventPetXpUpdatedData(int oldXp, int newXp)
    {
        ModelEventPetXpUpdatedData data = GetFromPool<ModelEventPetXpUpdatedData>();
        (data.oldXp, data.newXp) = (oldXp, newXp);
        return data;
    }

    public ModelEventPetEvolvedData GetModelEventPetEvolvedData(string templateId, int newTier, LootChoice[] evoChoices)
    {
        ModelEventPetEvolvedData data = GetFromPool<ModelEventPetEvolvedData>();
        (data.templateId, data.newTier, data.evoChoices) = (templateId, newTier, evoChoices);
        return data;
    }

    public ModelEventPetAdoptedData GetModelEventPetAdoptedData(string templateId)
    {
        ModelEventPetAdoptedData data = GetFromPool<ModelEventPetAdoptedData>();
        data.templateId = templateId;
        return data;
    }

    public ModelEventOwnedPetUpdatedData GetModelEventOwnedPetUpdatedData(string templateId)
    {
        ModelEventOwnedPetUpdatedData data = GetFromPool<ModelEventOwnedPetUpdatedData>();
        data.templateId = templateId;
        return data;
    }

    public ModelEventPetChoiceChangedData GetModelEventPetChoiceChangedData(SpecType choiceType)
    {
        ModelEventPetChoiceChangedData data = GetFromPool<ModelEventPetChoiceChangedData>();
        data.choiceType = choiceType;
        return data;
    }

    public ModelEventEquippedPetChangedData GetModelEventEquippedPetChangedData(int avatarIndex, string oldPetId, string newPetId)
    {
        ModelEventEquippedPetChangedData data = GetFromPool<ModelEventEquippedPetChangedData>();
        (data.avatarIndex, data.oldPetId, data.newPetId) = (avatarIndex, oldPetId, newPetId);
        return data;
    }

    public ModelEventPetNameChangedData GetModelEventPetNameChangedData(string templateId, string newName)
    {
        ModelEventPetNameChangedData data = GetFromPool<ModelEventPetNameChangedData>();
        (data.templateId, data.newName) = (templateId, newName);
        return data;
    }

    public ModelEventPetEventBearStateChangedData GetModelEventPetEventBearStateChangedData(bool isReadyToClaim)
    {
        ModelEventPetEventBearStateChangedData data = GetFromPool<ModelEventPetEventBearStateChangedData>();
        data.isReadyToClaim = isReadyToClaim;
        return data;
    }

    public ModelEventPetEventBearDropCurrencyData GetModelEventPetEventBearDropCurrencyData(int dropCount)
    {
        ModelEventPetEventBearDropCurrencyData data = GetFromPool<ModelEventPetEventBearDropCurrencyData>();
        data.dropCount = dropCount;
        return data;
    }

    public ModelEventHousePetUsedCountChangedData ModelEventHousePetUsedCountChanged(HouseType houseType, string petTemplateId, int oldUseCount, int newUseCount)
    {
        ModelEventHousePetUsedCountChangedData data = GetFromPool<ModelEventHousePetUsedCountChangedData>();
        (data.houseType, data.petTemplateId, data.oldUseCount, data.newUseCount) = (houseType, petTemplateId, oldUseCount, newUseCount);
        return data;
    }

    public ModelEventPetLootChoiceRerolledData GetModelEventPetLootChoiceRerolledData(string petTemplateId, PetOutfitSlot slot)
    {
        ModelEventPetLootChoiceRerolledData data = GetFromPool<ModelEventPetLootChoiceRerolledData>();
        (data.petTemplateId, data.slot) = (petTemplateId, slot);
        return data;
    }

    public ModelEventPetLvlRewardClaimedData GetModelEventPetLvlRewardClaimedData(string templateId, int level, LootChest reward)
    {
        ModelEventPetLvlRewardClaimedData data = GetFromPool<ModelEventPetLvlRewardClaimedData>();
        (data.templateId, data.level, data.reward) = (templateId, level, reward);
        return data;
    }
}
