namespace Tolvane.Merrowdale.EventsData;

public class ViewEventOutfitLevelUpRequestedData : EventData
{
    public string outfitTemplateId = "";
}

public partial class EventDataPool
{
    public ViewEventOutfitLevelUpRequestedData GetViewEventOutfitLevelUpRequestedData(string outfitTemplateId)
    {
        ViewEventOutfitLevelUpRequestedData data = GetFromPool<ViewEventOutfitLevelUpRequestedData>();
        data.outfitTemplateId = outfitTemplateId;
        return data;
    }
}
