/*
 * Carries the data of events about opened boxes: keys with rewards, a template id, or a counter
 * before and after.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventLootBoxOpenedData : EventData
{
    /// <summary>
    /// Null until the sender fills them in.
    /// </summary>
    public List<LootChest> keys = null!;
    public List<LootChest> rewards = null!;
}

public class ModelEventLootBoxOpenedOnlyData : EventData
{
    public string lootboxTemplateId = "";
}

public class ModelEventFeaturedLootBoxOpenedGuaranteedProgressData : EventData
{
    public int oldCount;
    public int newCount;
}
