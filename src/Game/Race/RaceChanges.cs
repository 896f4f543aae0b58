namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAuxRaceUpdatedData : EventData;

public class ModelEventRaceJournalUpdatedData : EventData
{
    public string eventId = "";
}

public partial class EventDataPool
{
    public ModelEventAuxRaceUpdatedData GetModelEventAuxRaceUpdatedData() => GetFromPool<ModelEventAuxRaceUpdatedData>();

    public ModelEventRaceJournalUpdatedData GetModelEventRaceJournalUpdatedData(string eventId)
    {
        ModelEventRaceJournalUpdatedData data = GetFromPool<ModelEventRaceJournalUpdatedData>();
        data.eventId = eventId;
        return data;
    }
}
