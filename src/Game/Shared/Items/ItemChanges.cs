/*
 * Carries details of item and item box changes to event subscribers; ItemsManager.RemoveItem
 * raises one of these events, and the box views listen for another.
 */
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
    /// <summary>
    /// The item has already left the manager's dictionary when this arrives, so Get with its ID
    /// returns null and listeners must use this reference.
    /// </summary>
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
