namespace Tolvane.Merrowdale.EventsData;

public class ViewEventGameViewStateChangeRequestedData : EventData
{
    public GameViewState toState;
}

public class ViewEventViewDisplayChangeRequestedData : EventData
{
    public string requestId = "";
    public bool isDisplay;
}

public partial class EventDataPool
{
    public ViewEventGameViewStateChangeRequestedData GetViewEventGameViewStateChangeRequestedData(GameViewState toState)
    {
        ViewEventGameViewStateChangeRequestedData data = GetFromPool<ViewEventGameViewStateChangeRequestedData>();
        data.toState = toState;
        return data;
    }

    public ViewEventViewDisplayChangeRequestedData GetViewEventViewDisplayChangeRequestedData(string requestId, bool isDisplay)
    {
        ViewEventViewDisplayChangeRequestedData data = GetFromPool<ViewEventViewDisplayChangeRequestedData>();
        (data.requestId, data.isDisplay) = (requestId, isDisplay);
        return data;
    }
}
