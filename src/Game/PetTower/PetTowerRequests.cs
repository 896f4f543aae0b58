using System.Numerics;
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

public partial class EventDataPool
{
    public ViewEventBoxClickedData GetViewEventBoxClickedData(Vector2Int Coord)
    {
        ViewEventBoxClickedData data = GetFromPool<ViewEventBoxClickedData>();
        data.Coord = Coord;
        return data;
    }

    public ViewEventExitBtnClickedData GetViewEventExitBtnClickedData() => GetFromPool<ViewEventExitBtnClickedData>();

    public ControllerEventRequestTowerCloseData GetControllerEventRequestTowerCloseData() => GetFromPool<ControllerEventRequestTowerCloseData>();

    public ViewEventLineRevealedData GetViewEventLineRevealedData(Vector2Int PickedCoord)
    {
        ViewEventLineRevealedData data = GetFromPool<ViewEventLineRevealedData>();
        data.PickedCoord = PickedCoord;
        return data;
    }

    public ViewEventAdsWatchedData GetViewEventAdsWatchedData() => GetFromPool<ViewEventAdsWatchedData>();
}
