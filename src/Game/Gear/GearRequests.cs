/*
 * Carries requests to level up gear or craft a blueprint, each with the target's ID and the
 * feeders' IDs.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventGearLvlUpRequestedData : EventData
{
    public long targetGid;
    /// <summary>
    /// Has no default list, so whoever creates the event must set it.
    /// </summary>
    public List<long> feederGids = null!;
}

public class ViewEventBlueprintCraftRequestedData : EventData
{
    public long targetGid;
    public List<long> feederGids = null!;
}
