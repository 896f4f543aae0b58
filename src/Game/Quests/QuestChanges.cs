namespace Tolvane.Merrowdale.EventsData;

public class ModelEventQuestNewData : EventData;

public class ModelEventQuestProgressUpdatedData : EventData
{
    public IdleNum oldProgress;
    public IdleNum newProgress;
}

public class ModelEventQuestCompletedData : EventData
{
    public LootChest reward = null!;
}

public class ModelEventNumQuestCompletedUpdatedData : EventData
{
    public int oldNum;
    public int newNum;
}

public partial class EventDataPool
{
    public ModelEventQuestNewData GetModelEventQuestNewData() => GetFromPool<ModelEventQuestNewData>();

    public ModelEventQuestProgressUpdatedData GetModelEventQuestProgressUpdatedData(IdleNum oldProgress, IdleNum newProgress)
    {
        ModelEventQuestProgressUpdatedData data = GetFromPool<ModelEventQuestProgressUpdatedData>();
        (data.oldProgress, data.newProgress) = (oldProgress, newProgress);
        return data;
    }

    public ModelEventQuestCompletedData GetModelEventQuestCompletedData(LootChest reward)
    {
        ModelEventQuestCompletedData data = GetFromPool<ModelEventQuestCompletedData>();
        data.reward = reward;
        return data;
    }

    public ModelEventNumQuestCompletedUpdatedData GetModelEventNumQuestCompletedUpdatedData(int oldNum, int newNum)
    {
        ModelEventNumQuestCompletedUpdatedData data = GetFromPool<ModelEventNumQuestCompletedUpdatedData>();
        (data.oldNum, data.newNum) = (oldNum, newNum);
        return data;
    }
}
