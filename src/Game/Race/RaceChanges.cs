/*
 * Defines the data of race events; only the journal's has an ID.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAuxRaceUpdatedData : EventData;

public class ModelEventRaceJournalUpdatedData : EventData
{
    public string eventId = "";
}
