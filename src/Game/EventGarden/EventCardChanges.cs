namespace Tolvane.Merrowdale.EventsData;

public class ModelEventLTECardCountChangedData : EventData
{
    public string staffTemplateId = "";
    public int originalCount;
    public int newCount;
}

public partial class EventDataPool
{
    public ModelEventLTECardCountChangedData GetModelEventLTECardCountChangedData(string staffTemplateId, int originalCount, int newCount)
    {
        ModelEventLTECardCountChangedData data = GetFromPool<ModelEventLTECardCountChangedData>();
        (data.staffTemplateId, data.originalCount, data.newCount) = (staffTemplateId, originalCount, newCount);
        return data;
    }
}
