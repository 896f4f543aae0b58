namespace Tolvane.Merrowdale.EventsData;

public class ModelEventDecorUpdatedData : EventData
{
    public string decorSlotId = "";
    public string oldDecorId = "";
    public string newDecorId = "";
}

public class ModelEventDecorUpgradeChoiceChangedData : EventData
{
    public LootChoice[] oldChoices = null!;
    public LootChoice[] newChoices = null!;
}

public class ModelEventDecorSlotUpgradedData : EventData
{
    public string decorSlotId = "";
    public int oldTier;
    public int newTier;
}

public partial class EventDataPool
{
    public ModelEventDecorUpdatedData GetModelEventDecorUpdatedData(string decorSlotId, string oldDecorId, string newDecorId)
    {
        ModelEventDecorUpdatedData data = GetFromPool<ModelEventDecorUpdatedData>();
        (data.decorSlotId, data.oldDecorId, data.newDecorId) = (decorSlotId, oldDecorId, newDecorId);
        return data;
    }

    public ModelEventDecorUpgradeChoiceChangedData GetModelEventDecorUpgradeChoiceChangedData(LootChoice[] oldChoices, LootChoice[] newChoices)
    {
        ModelEventDecorUpgradeChoiceChangedData data = GetFromPool<ModelEventDecorUpgradeChoiceChangedData>();
        (data.oldChoices, data.newChoices) = (oldChoices, newChoices);
        return data;
    }

    public ModelEventDecorSlotUpgradedData GetModelEventDecorSlotUpgradedData(string decorSlotId, int oldTier, int newTier)
    {
        ModelEventDecorSlotUpgradedData data = GetFromPool<ModelEventDecorSlotUpgradedData>();
        (data.decorSlotId, data.oldTier, data.newTier) = (decorSlotId, oldTier, newTier);
        return data;
    }
}
