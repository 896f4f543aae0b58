/*
 * Carries a perk's id with its status before and after a change.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventPerkStatusChangedData : EventData
{
    public string perkId = "";
    public PerkStatus oldStatus;
    public PerkStatus newStatus;
}
