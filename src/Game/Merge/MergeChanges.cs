/*
 * Carries the details of merge board changes from the model to whoever listens. MergeEventManager,
 * for example, gets an object from EventDataPool and passes it to Invoke, but only if the event
 * has listeners. Fields declared with null! have no usable default, so they must be set before the
 * event is sent.
 */
using Lantern;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventMergeEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

/// <summary>
/// Holds no data, so listeners read the queue itself. MergeEventManager sends it after each add and
/// pop, even if the pop found the queue empty.
/// </summary>
public class ModelEventMergeQueueUpdatedData : EventData;

public class ModelEventMergeMoveItemData : EventData
{
    public int fromX;
    public int fromY;
    public int toX;
    public int toY;
    public MergeItem item = null!;
}

public class ModelEventMergeGenCdRefreshedData : EventData
{
    public int x;
    public int y;
    public uint uuid;
}

public class ModelEventMergeSpawnItemData : EventData
{
    public MergeItem spawnedItem = null!;
    public MergeSpawnContextBoardToBoard spawnContext = null!;
}

public class ModelEventMergeCreateItemData : EventData
{
    public MergeItem item = null!;
    public MergeSpawnContextBoard spawnContext = null!;
    public bool doAutoSelect;
}

public class ModelEventMergeDeleteItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
    public string context = "";
}

/// <summary>
/// The pool method's name lacks the "Merge" of the class name; MergeEventManager.SetEnergy calls it
/// by this name.
/// </summary>
[LentBy("GetModelEventEnergyChangedData")]
public class ModelEventMergeEnergyChangedData : EventData
{
    public int oldEnergy;
    public int newEnergy;
    /// <summary>
    /// Is -1 once recharging has filled the energy: 98 with 3 gained becomes 100, and no recharge
    /// is running.
    /// </summary>
    public long cdStartAt;
}

public class ModelEventMergeItemStatusChangedData : EventData
{
    public int x;
    public int y;
    public uint uuid;
    public MergeItemStatus oldStatus;
    public MergeItemStatus newStatus;
}

public class ModelEventMergeOrderDetailChangedData : EventData
{
    public uint orderId;
    public int oldItemsCompleted;
    public int newItemsCompleted;
    public int oldStatusFlag;
    public int newStatusFlag;
}

public class ModelEventMergeOrderSortingChangedData : EventData;

public class ModelEventMergeOrdersUpdatedData : EventData;

public class ModelEventMergeBoardLootGainData : EventData
{
    public int x;
    public int y;
    public LootChest loot = null!;
}

public class ModelEventMergeOrderCompleteData : EventData
{
    public uint orderId;

    /// <summary>The delivered items and the cells that they came from.</summary>
    public List<(string ItemId, Vector2Int Cell)> usedItems = null!;

    public LootChest[] rewards = null!;
}

public partial class EventDataPool
{
    public ModelEventMergeGenCdRefreshedData GetModelEventMergeGenCdRefreshedData(int x, int y, MergeItem item)
    {
        // All three fields are set below, so no value from an earlier use of a pooled object can
        // remain.
        ModelEventMergeGenCdRefreshedData data = GetFromPool<ModelEventMergeGenCdRefreshedData>();
        (data.x, data.y, data.uuid) = (x, y, item.uuid);
        return data;
    }
}
