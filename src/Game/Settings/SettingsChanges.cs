namespace Tolvane.Merrowdale.EventsData;

public class ModelEventNameChangedData : EventData
{
    public string newName = "";
}

public partial class EventDataPool
{
    public ModelEventNameChangedData GetModelEventNameChangedData(string newName)
    {
        ModelEventNameChangedData data = GetFromPool<ModelEventNameChangedData>();
        data.newName = newName;
        return data;
    }
}
