/*
 * Reports which line of the tower is current, and what a revealed line holds.
 */
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventCurrentLineUpdatedData : EventData
{
    public int LineId;
}

public class ModelEventLineRevealedData : EventData
{
    public Vector2Int PickedCoord;
    public PetTowerGridLineData LineData = null!;
}
