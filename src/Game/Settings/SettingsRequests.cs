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

public partial class EventDataPool
{
    public ViewEventCCPAOptOutChangedData GetViewEventCCPAOptOutChangedData(bool isOptOut)
    {
        ViewEventCCPAOptOutChangedData data = GetFromPool<ViewEventCCPAOptOutChangedData>();
        data.isOptOut = isOptOut;
        return data;
    }

    public ViewEventVibrationChangedData GetViewEventVibrationChangedData(bool isOn)
    {
        ViewEventVibrationChangedData data = GetFromPool<ViewEventVibrationChangedData>();
        data.isOn = isOn;
        return data;
    }

    public ViewEventNameChangeRequestedData GetViewEventNameChangeRequestedData(string newName)
    {
        ViewEventNameChangeRequestedData data = GetFromPool<ViewEventNameChangeRequestedData>();
        data.newName = newName;
        return data;
    }
}
