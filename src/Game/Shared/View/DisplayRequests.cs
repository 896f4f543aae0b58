/*
 * Plain data for requests to change a view's state or its display.
 */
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
