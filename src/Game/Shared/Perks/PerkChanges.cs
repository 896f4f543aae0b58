namespace Tolvane.Merrowdale.EventsData;

public class ModelEventPerkStatusChangedData : EventData
{
    public string perkId = "";
    public PerkStatus oldStatus;
    public PerkStatus newStatus;
}

public partial class EventDataPool
{
    public ModelEventPerkStatusChangedData GetModelEventPerkStatusChangedData(string perkId, PerkStatus oldStatus, PerkStatus newStatus)
    {
        ModelEventPerkStatusChangedData data = GetFromPool<ModelEventPerkStatusChangedData>();
        (data.perkId, data.oldStatus, data.newStatus) = (perkId, oldStatus, newStatus);
        return data;
    }
}
