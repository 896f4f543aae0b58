/*
 * Carries the new choices, or the new current and waiting neighbours, to the listeners.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventNeighborsChoiceUpdatedData : EventData
{
    public NeighborChoices newNeighborChoices = null!;
}

public class ModelEventNeighborUpdatedData : EventData
{
    public Neighbor newNeighbor = null!;
    public Neighbor newWaitingNeighbor = null!;
}
