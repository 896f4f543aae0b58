namespace Tolvane.Merrowdale.EventsData;

public class ViewEventCropLevelUpRequestedData : EventData
{
    public string cropTemplateId = "";
}

public class ViewEventCropUnlockRequestedData : EventData
{
    public string cropTemplateId = "";
}

public class ViewEventGardenObjClickedData : EventData
{
    public string templateId = "";
}

public class ViewEventCropClickedData : ViewEventGardenObjClickedData
{
    public int slotIndex = -1;
}

public partial class EventDataPool
{
    public ViewEventCropClickedData GetViewEventCropClickedData(string templateId, int slotIndex)
    {
        ViewEventCropClickedData data = GetFromPool<ViewEventCropClickedData>();
        (data.templateId, data.slotIndex) = (templateId, slotIndex);
        return data;
    }

    public ViewEventCropLevelUpRequestedData GetViewEventCropLevelUpRequestedData(string cropTemplateId)
    {
        ViewEventCropLevelUpRequestedData data = GetFromPool<ViewEventCropLevelUpRequestedData>();
        data.cropTemplateId = cropTemplateId;
        return data;
    }

    public ViewEventCropUnlockRequestedData GetViewEventCropUnlockRequestedData(string cropTemplateId)
    {
        ViewEventCropUnlockRequestedData data = GetFromPool<ViewEventCropUnlockRequestedData>();
        data.cropTemplateId = cropTemplateId;
        return data;
    }
}
