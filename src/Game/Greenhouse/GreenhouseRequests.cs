/*
 * Carries requests and clicks from the view, with the template id of the crop or object concerned.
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

public abstract class ViewEventGardenObjClickedData : EventData
{
    public string templateId = "";
}

public class ViewEventCropClickedData : ViewEventGardenObjClickedData
{
    /// <summary>
    /// Starts at -1, because 0 is a valid index.
    /// </summary>
    public int slotIndex = -1;
}
