using Lantern;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventMergeEventIdChangedData : EventData
{
    public string oldId = "";
    public string newId = "";
}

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
    public MergeSpawnContextBoardToBoard spawnContext = null!;
    public MergeItem spawnedItem = null!;
}

public class ModelEventMergeCreateItemData : EventData
{
    public MergeSpawnContextBoard spawnContext = null!;
    public MergeItem item = null!;
    public bool doAutoSelect;
}

public class ModelEventMergeDeleteItemData : EventData
{
    public int x;
    public int y;
    public MergeItem item = null!;
    public string context = "";
}

public class ModelEventMergeEnergyChangedData : EventData
{
    public int oldEnergy;
    public int newEnergy;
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

    /// <summary>What was delivered, and from which cells.</summary>
    public List<(string ItemId, Vector2Int Cell)> usedItems = null!;

    public LootChest[] rewards = null!;
}

public partial class EventDataPool
{
    public ModelEventMergeOrderCompleteData GetModelEventMergeOrderCompleteData(uint orderId, List<(string ItemId, Vector2Int Cell)> usedItems, LootChest[] rewards)
    {
        ModelEventMergeOrderCompleteData data = GetFromPool<ModelEventMergeOrderCompleteData>();
        (data.orderId, data.usedItems, data.rewards) = (orderId, usedItems, rewards);
        return data;
    }

    public ModelEventMergeEventIdChangedData GetModelEventMergeEventIdChangedData(string oldId, string newId)
    {
        ModelEventMergeEventIdChangedData data = GetFromPool<ModelEventMergeEventIdChangedData>();
        (data.oldId, data.newId) = (oldId, newId);
        return data;
    }

    public ModelEventMergeQueueUpdatedData GetModelEventMergeQueueUpdatedData() => GetFromPool<ModelEventMergeQueueUpdatedData>();

    public ModelEventMergeMoveItemData GetModelEventMergeMoveItemData(int fromX, int fromY, int toX, int toY, MergeItem item)
    {
        ModelEventMergeMoveItemData data = GetFromPool<ModelEventMergeMoveItemData>();
        (data.fromX, data.fromY, data.toX, data.toY, data.item) = (fromX, fromY, toX, toY, item);
        return data;
    }

    public ModelEventMergeGenCdRefreshedData GetModelEventMergeGenCdRefreshedData(int x, int y, uint uuid)
    {
        ModelEventMergeGenCdRefreshedData data = GetFromPool<ModelEventMergeGenCdRefreshedData>();
        (data.x, data.y, data.uuid) = (x, y, uuid);
        return data;
    }

    public ModelEventMergeSpawnItemData GetModelEventMergeSpawnItemData(MergeItem spawnedItem, MergeSpawnContextBoardToBoard spawnContext)
    {
        ModelEventMergeSpawnItemData data = GetFromPool<ModelEventMergeSpawnItemData>();
        (data.spawnedItem, data.spawnContext) = (spawnedItem, spawnContext);
        return data;
    }

    public ModelEventMergeCreateItemData GetModelEventMergeCreateItemData(MergeItem item, MergeSpawnContextBoard spawnContext, bool doAutoSelect)
    {
        ModelEventMergeCreateItemData data = GetFromPool<ModelEventMergeCreateItemData>();
        (data.item, data.spawnContext, data.doAutoSelect) = (item, spawnContext, doAutoSelect);
        return data;
    }

    public ModelEventMergeDeleteItemData GetModelEventMergeDeleteItemData(int x, int y, MergeItem item, string context)
    {
        ModelEventMergeDeleteItemData data = GetFromPool<ModelEventMergeDeleteItemData>();
        (data.x, data.y, data.item, data.context) = (x, y, item, context);
        return data;
    }

    public ModelEventMergeEnergyChangedData GetModelEventEnergyChangedData(int oldEnergy, int newEnergy, long cdStartAt)
    {
        ModelEventMergeEnergyChangedData data = GetFromPool<ModelEventMergeEnergyChangedData>();
        (data.oldEnergy, data.newEnergy, data.cdStartAt) = (oldEnergy, newEnergy, cdStartAt);
        return data;
    }

    public ModelEventMergeItemStatusChangedData GetModelEventMergeItemStatusChangedData(int x, int y, uint uuid, MergeItemStatus oldStatus, MergeItemStatus newStatus)
    {
        ModelEventMergeItemStatusChangedData data = GetFromPool<ModelEventMergeItemStatusChangedData>();
        (data.x, data.y, data.uuid, data.oldStatus, data.newStatus) = (x, y, uuid, oldStatus, newStatus);
        return data;
    }

    public ModelEventMergeOrderDetailChangedData GetModelEventMergeOrderDetailChangedData(uint orderId, int oldItemsCompleted, int newItemsCompleted, int oldStatusFlag, int newStatusFlag)
    {
        ModelEventMergeOrderDetailChangedData data = GetFromPool<ModelEventMergeOrderDetailChangedData>();
        (data.orderId, data.oldItemsCompleted, data.newItemsCompleted, data.oldStatusFlag, data.newStatusFlag) = (orderId, oldItemsCompleted, newItemsCompleted, oldStatusFlag, newStatusFlag);
        return data;
    }

    public ModelEventMergeOrderSortingChangedData GetModelEventMergeOrderSortingChangedData() => GetFromPool<ModelEventMergeOrderSortingChangedData>();

    public ModelEventMergeOrdersUpdatedData GetModelEventMergeOrdersUpdatedData() => GetFromPool<ModelEventMergeOrdersUpdatedData>();

    public ModelEventMergeBoardLootGainData GetModelEventMergeBoardLootGainData(int x, int y, LootChest loot)
    {
        ModelEventMergeBoardLootGainData data = GetFromPool<ModelEventMergeBoardLootGainData>();
        (data.x, data.y, data.loot) = (x, y, loot);
        return data;
    }
}
