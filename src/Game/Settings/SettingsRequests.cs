/*
 * Data of the view's events for a changed opt-out, changed vibration and a requested name.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventCCPAOptOutChangedData : EventData
{
    public bool isOptOut;
}

public class ViewEventVibrationChangedData : EventData
{
    public bool isOn;
}

public class ViewEventNameChangeRequestedData : EventData
{
    public string newName = "";
}
