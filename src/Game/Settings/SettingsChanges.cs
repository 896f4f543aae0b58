/*
 * Event data that carries the new name after a change.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventNameChangedData : EventData
{
    public string newName = "";
}
