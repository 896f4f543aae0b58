namespace Tolvane.Merrowdale.Model;

/// <summary>An item that lies in a room and can be picked up.</summary>
public class Item : InstancedTemplateObject
{
    public string groupId = "";
    public LootChest? chest;
    public LootChest? originalChest;

    /// <summary>When the item was dropped, in seconds of played time.</summary>
    public double droppedAt;
}

public class ItemsManager
{
    /// <summary>The last ID given to an item, in any mode. IDs keep rising until the process ends, so that none is used twice.</summary>
    public static long lastUUID { get; private set; }

    public Dictionary<long, Item> items { get; set; } = [];

    public GameEvent<ModelEventItemRemovedData> ModelEventItemRemoved;

    public Item Create(string itemTemplateId, string groupId, LootChest? chest, LootChest? originalChest)
    {
        if (ItemTemplate.GetItemById(itemTemplateId) == null)
            throw new ArgumentException("[ItemsManager].Create there is no item template " + itemTemplateId);
        var item = new Item
        {
            instanceId = ++lastUUID,
            templateId = itemTemplateId,
            groupId = groupId,
            chest = chest,
            originalChest = originalChest
        };
        items.Add(item.instanceId, item);
        return item;
    }

    public Item? Get(long instanceId) => items.GetValueOrDefault(instanceId);

    public int Count(string itemTemplateId)
    {
        int count = 0;
        foreach (Item item in items.Values)
            if (item.templateId == itemTemplateId)
                count++;
        return count;
    }

    public List<Item> GetItemsByGroupId(string groupId) => [.. items.Values.Where(i => i.groupId == groupId)];

    public void RemoveItem(long itemInstanceId)
    {
        if (items.Remove(itemInstanceId, out Item? item) && !ModelEventItemRemoved.IsEmpty)
            ModelEventItemRemoved.Invoke(EventDataPool.instance.GetModelEventItemRemovedData(item));
    }
}

/// <summary>The items collected in one place: their number and total value.</summary>
public class ItemBox(string itemBoxId)
{
    public string itemBoxId = itemBoxId;
    public int numItems;
    public IdleNum totalItemValue;
}

public class ItemBoxManager
{
    public Dictionary<string, ItemBox> idToItemBox = [];

    public ItemBox GetOrAddItemBox(string itemBoxId)
    {
        if (!idToItemBox.TryGetValue(itemBoxId, out ItemBox? box))
            idToItemBox[itemBoxId] = box = new ItemBox(itemBoxId);
        return box;
    }
}
