/*
 * Defines the data of quest events. Changes of progress and of the completed count carry both old
 * and new values.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventQuestNewData : EventData;

public class ModelEventQuestProgressUpdatedData : EventData
{
    public IdleNum oldProgress;
    public IdleNum newProgress;
}

public class ModelEventQuestCompletedData : EventData
{
    public LootChest? reward;
}

public class ModelEventNumQuestCompletedUpdatedData : EventData
{
    public int oldNum;
    public int newNum;
}
