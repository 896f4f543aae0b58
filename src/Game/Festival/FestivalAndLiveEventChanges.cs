namespace Tolvane.Merrowdale.EventsData;

public class ModelEventFestBearStateChangedData : EventData
{
    public bool isReadyToClaim;
}

public class ModelEventLiveEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelEventFestivalChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

public class ModelFestivalAFKResourceChangedData : EventData
{
    public SpecType specType;
    public IdleNum oldValue;
    public IdleNum newValue;
}

public class ModelEventFestBearDropCurrencyData : EventData;

public partial class EventDataPool
{
    public ModelEventFestBearStateChangedData GetModelEventFestBearStateChangedData(bool isReadyToClaim)
    {
        ModelEventFestBearStateChangedData data = GetFromPool<ModelEventFestBearStateChangedData>();
        data.isReadyToClaim = isReadyToClaim;
        return data;
    }

    public ModelEventLiveEventIdChangedData GetModelEventLiveEventIdChangedData(string oldId, string newId)
    {
        ModelEventLiveEventIdChangedData data = GetFromPool<ModelEventLiveEventIdChangedData>();
        (data.oldId, data.newId) = (oldId, newId);
        return data;
    }

    public ModelEventFestivalChangedData GetModelEventFestivalChangedData(string oldId, string newId)
    {
        ModelEventFestivalChangedData data = GetFromPool<ModelEventFestivalChangedData>();
        (data.oldId, data.newId) = (oldId, newId);
        return data;
    }

    public ModelFestivalAFKResourceChangedData GetModelFestivalAFKResourceChangedData(SpecType specType, IdleNum oldValue, IdleNum newValue)
    {
        ModelFestivalAFKResourceChangedData data = GetFromPool<ModelFestivalAFKResourceChangedData>();
        (data.specType, data.oldValue, data.newValue) = (specType, oldValue, newValue);
        return data;
    }

    public ModelEventFestBearDropCurrencyData GetModelEventFestBearDropCurrencyData() => GetFromPool<ModelEventFestBearDropCurrencyData>();
}
