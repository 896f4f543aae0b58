/*
 * Tells which outfit a level-up is requested for, by template id.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventOutfitLevelUpRequestedData : EventData
{
    public string outfitTemplateId = "";
}
