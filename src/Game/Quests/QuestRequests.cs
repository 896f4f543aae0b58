namespace Tolvane.Merrowdale.EventsData;

public class ViewEventQuestClaimData : EventData
{
    public int choiceIndex;
}

public partial class EventDataPool
{
    public ViewEventQuestClaimData GetViewEventQuestClaimData(int choiceIndex)
    {
        ViewEventQuestClaimData data = GetFromPool<ViewEventQuestClaimData>();
        data.choiceIndex = choiceIndex;
        return data;
    }
}
