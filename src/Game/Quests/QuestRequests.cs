/*
 * Carries the index of the choice made when claiming a quest.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventQuestClaimData : EventData
{
    public int choiceIndex;
}
