/*
 * Carries the player's requests about neighbours; only the invitation needs an id with it.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventNeighborInviteRequestedData : EventData
{
    public long neighborId;
}

public class ViewEventNeighborRerollRequestedData : EventData;

public class ViewEventNeighborExtendInviteData : EventData;

public class ViewEventNeighborSkipExtendInviteData : EventData;
