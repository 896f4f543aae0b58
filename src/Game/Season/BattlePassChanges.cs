/*
 * Defines the events that report changes in the season pass: points, claimed tiers and tasks. The
 * pool's method below lends out the points event already filled in.
 */
namespace Tolvane.Merrowdale.EventsData;

public class ModelEventBattlePassPointsUpdatedData : EventData
{
    public long createdStamp;
    public int oldValue;
    public int newValue;
    public string fromContext = "";
}

public class ModelEventBattlePassTierRewardsClaimedData : EventData
{
    public int tierIndex;
    public bool isPremium;
    /// <summary>
    /// Starts as null in spite of its type, so the sender has to set it before anyone reads it.
    /// </summary>
    public List<LootResult> rewards = null!;
}

public class ModelEventBattlePassTaskAddedData : EventData
{
    public BPTask newTask = null!;
}

public class ModelEventBattlePassTaskProgressedData : EventData
{
    public BPTask curTask = null!;
    public int oldValue;
    public int newValue;
}

public class ModelEventBattlePassTaskCompletedData : EventData
{
    public BPTask curTask = null!;
}

public partial class EventDataPool
{
    public ModelEventBattlePassPointsUpdatedData GetModelEventBattlePassPointsUpdatedData(int oldValue, int newValue, string fromContext)
    {
        // The object may have been used before, so the arguments overwrite what it held.
        ModelEventBattlePassPointsUpdatedData data = GetFromPool<ModelEventBattlePassPointsUpdatedData>();
        (data.oldValue, data.newValue, data.fromContext) = (oldValue, newValue, fromContext);
        return data;
    }
}
