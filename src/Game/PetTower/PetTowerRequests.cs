/*
 * Carries the tower's requests: clicks and revealed lines give a box's coordinates, the others
 * only their type.
 */
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

public class ViewEventBoxClickedData : EventData
{
    public Vector2Int Coord;
}

public class ViewEventExitBtnClickedData : EventData;

public class ControllerEventRequestTowerCloseData : EventData;

public class ViewEventLineRevealedData : EventData
{
    public Vector2Int PickedCoord;
}

public class ViewEventAdsWatchedData : EventData;
