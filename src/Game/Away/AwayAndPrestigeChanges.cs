/*
 * Pairs the event for a claimed away reward with the pool method that fills it before handing it
 * out.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventAfkRewardsClaimedData : EventData
{
    /// <summary>
    /// Null until assigned, although the type is non-nullable.
    /// </summary>
    public LootChest reward = null!;
}

public partial class EventDataPool
{
    public ModelEventAfkRewardsClaimedData GetModelEventAfkRewardsClaimedData(LootChest reward)
    {
        ModelEventAfkRewardsClaimedData data = GetFromPool<ModelEventAfkRewardsClaimedData>();
        data.reward = reward;
        return data;
    }
}
