namespace Tolvane.Merrowdale.EventsData;

public class ViewEventDecorSlotClickedData : EventData
{
    public string decorSlotId = "";
}

public class ViewEventDecorSlotUpgradeRequestedData : EventData
{
    public string decorSlotId = "";
    public LootChoice primaryChoice = null!;
}

public class ViewEventDecorSlotChoiceSelectedData : EventData
{
    public string decorSlotId = "";
    public LootChoice secondaryChoice = null!;
    public int secondaryChoiceIndex;
    public int costIndex;
}

public class ViewEventDecorPreviewRequestedData : EventData
{
    public string decorSlotId = "";
    public string decorId = "";
}

public partial class EventDataPool
{
    public ViewEventDecorSlotClickedData GetViewEventDecorSlotClickedData(string decorSlotId)
    {
        ViewEventDecorSlotClickedData data = GetFromPool<ViewEventDecorSlotClickedData>();
        data.decorSlotId = decorSlotId;
        return data;
    }

    public ViewEventDecorSlotUpgradeRequestedData GetViewEventDecorSlotUpgradeRequestedData(string decorSlotId, LootChoice primaryChoice)
    {
        ViewEventDecorSlotUpgradeRequestedData data = GetFromPool<ViewEventDecorSlotUpgradeRequestedData>();
        (data.decorSlotId, data.primaryChoice) = (decorSlotId, primaryChoice);
        return data;
    }

    public ViewEventDecorSlotChoiceSelectedData GetViewEventDecorSlotChoiceSelectedData(string decorSlotId, LootChoice secondaryChoice, int secondaryChoiceIndex, int costIndex)
    {
        ViewEventDecorSlotChoiceSelectedData data = GetFromPool<ViewEventDecorSlotChoiceSelectedData>();
        (data.decorSlotId, data.secondaryChoice, data.secondaryChoiceIndex, data.costIndex) = (decorSlotId, secondaryChoice, secondaryChoiceIndex, costIndex);
        return data;
    }

    public ViewEventDecorPreviewRequestedData GetViewEventDecorPreviewRequestedData(string decorSlotId, string decorId)
    {
        ViewEventDecorPreviewRequestedData data = GetFromPool<ViewEventDecorPreviewRequestedData>();
        (data.decorSlotId, data.decorId) = (decorSlotId, decorId);
        return data;
    }
}
