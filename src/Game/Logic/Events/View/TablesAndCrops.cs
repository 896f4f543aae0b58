/*
 * Defines the event data for requests to level up or unlock a crop, and the pool methods that
 * fetch such an object and fill in the crop's template id.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ViewEventCropLevelUpRequestedData : EventData
{
    public string cropTemplateId = "";
}

public class ViewEventCropUnlockRequestedData : EventData
{
    public string cropTemplateId = "";
}

public partial class EventDataPool
{
    public ViewEventCropLevelUpRequestedData GetViewEventCropLevelUpRequestedData(string cropTemplateId)
    {
        // The id is set on every fetch, so one left from earlier use can't remain.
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
