namespace Tolvane.Merrowdale.EventsData;

public class ViewEventWaitForStoryDialogOpenData : EventData;

public partial class EventDataPool
{
    public ViewEventWaitForStoryDialogOpenData GetViewEventWaitForStoryDialogOpenData() => GetFromPool<ViewEventWaitForStoryDialogOpenData>();
}
