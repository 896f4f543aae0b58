namespace Tolvane.Merrowdale.EventsData;

public class ViewEventCropLevelUpRequestedData : EventData
{
    public string cropTemplateId = "";
}

public class ViewEventCropUnlockRequestedData : EventData
{
    public string cropTemplateId = "";
}

public class ViewEventCropClickedData : EventData
{
    public string templateId = "";
    public int slotIndex = -1;
}
