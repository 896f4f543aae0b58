/*
 * Carries two requests from the view: keys to open, and a claim without data.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventLootBoxOpenRequestedData : EventData
{
    public List<LootChest> keys = null!;
}

public class ViewEventGuaranteedKeysClaimClickedData : EventData;
