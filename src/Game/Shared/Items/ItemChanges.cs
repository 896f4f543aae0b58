using System.Numerics;

namespace Tolvane.Merrowdale.EventsData;

public class ModelEventItemDroppedData : EventData
{
    public string floorId = "";
    public PlacementSettings placementSettings;
    public long itemInstanceId;
}

public class ModelEventItemRemovedData : EventData
{
    public Item item = null!;
}

public class ModelEventItemsPickedUpData : EventData
{
    public Item[] items = null!;
}

public class ModelEventItemBoxOverflowData : EventData
{
    public string floorId = "";
    public Vector3 fromWorldPos;
    public string itemBoxId = "";
    public long itemInstanceId;
}

public class ModelEventItemBoxMultiDropData : EventData
{
    public string floorId = "";
    public string itemBoxId = "";
    public List<long> itemInstanceIds = null!;
    public Vector3 fromWorldPos;
    public List<Vector2> toRoomPosList = null!;
}

public class ModelEventItemBoxUpdatedData : EventData
{
    public string itemBoxId = "";
    public int oldItemCount;
    public int newItemCount;
    public IdleNum oldValue;
    public IdleNum newValue;
    public Vector2 fromWorldPos;
}

public partial class EventDataPool
{
    public ModelEventItemDroppedData GetModelEventItemDroppedData(string floorId, PlacementSettings placementSettings, long itemInstanceId)
    {
        ModelEventItemDroppedData data = GetFromPool<ModelEventItemDroppedData>();
        (data.floorId, data.placementSettings, data.itemInstanceId) = (floorId, placementSettings, itemInstanceId);
        return data;
    }

    public ModelEventItemRemovedData GetModelEventItemRemovedData(Item item)
    {
        ModelEventItemRemovedData data = GetFromPool<ModelEventItemRemovedData>();
        data.item = item;
        return data;
    }

    public ModelEventItemsPickedUpData GetModelEventItemsPickedUpData(Item[] items)
    {
        ModelEventItemsPickedUpData data = GetFromPool<ModelEventItemsPickedUpData>();
        data.items = items;
        return data;
    }

    public ModelEventItemBoxOverflowData GetModelEventItemBoxOverflowData(string floorId, Vector3 fromWorldPos, string itemBoxId, long itemInstanceId)
    {
        ModelEventItemBoxOverflowData data = GetFromPool<ModelEventItemBoxOverflowData>();
        (data.floorId, data.fromWorldPos, data.itemBoxId, data.itemInstanceId) = (floorId, fromWorldPos, itemBoxId, itemInstanceId);
        return data;
    }

    public ModelEventItemBoxMultiDropData GetModelEventItemBoxMultiDropData(string floorId, string itemBoxId, List<long> itemInstanceIds, Vector3 fromWorldPos, List<Vector2> toRoomPosList)
    {
        ModelEventItemBoxMultiDropData data = GetFromPool<ModelEventItemBoxMultiDropData>();
        (data.floorId, data.itemBoxId, data.itemInstanceIds, data.fromWorldPos, data.toRoomPosList) = (floorId, itemBoxId, itemInstanceIds, fromWorldPos, toRoomPosList);
        return data;
    }

    public ModelEventItemBoxUpdatedData GetModelEventItemBoxUpdatedData(string itemBoxId, int oldItemCount, int newItemCount, IdleNum oldValue, IdleNum newValue, Vector2 fromWorldPos)
    {
        ModelEventItemBoxUpdatedData data = GetFromPool<ModelEventItemBoxUpdatedData>();
        (data.itemBoxId, data.oldItemCount, data.newItemCount, data.oldValue, data.newValue, data.fromWorldPos) = (itemBoxId, oldItemCount, newItemCount, oldValue, newValue, fromWorldPos);
        return data;
    }
}
