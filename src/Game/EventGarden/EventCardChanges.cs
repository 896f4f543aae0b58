/*
 * Carries a gardener's ID with the card count before and after a change.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventLTECardCountChangedData : EventData
{
    public string staffTemplateId = "";
    public int originalCount;
    public int newCount;
}
