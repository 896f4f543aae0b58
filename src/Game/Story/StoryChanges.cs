namespace Tolvane.Merrowdale.EventsData;

public class ModelEventStoryIdUpdatedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventGuideCompletedData : EventData
{
    public string guideId = "";
}

public partial class EventDataPool
{
    public ModelEventStoryIdUpdatedData GetModelEventStoryIdUpdatedData(string oldId, string newId)
    {
        ModelEventStoryIdUpdatedData data = GetFromPool<ModelEventStoryIdUpdatedData>();
        (data.oldId, data.newId) = (oldId, newId);
        return data;
    }

    public ModelEventGuideCompletedData GetModelEventGuideCompletedData(string guideId)
    {
        ModelEventGuideCompletedData data = GetFromPool<ModelEventGuideCompletedData>();
        data.guideId = guideId;
        return data;
    }
}
