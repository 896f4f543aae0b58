namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Controller of items that lie in the garden for a limited time. The shipped logic module has no such items, but others may add some.
/// </summary>
public class ItemGardenAISubController : AISubController
{
    public readonly Dictionary<long, float> itemInstanceIdToSecLeft = [];

    /// <summary>Does nothing. A logic module that adds items with a limited lifetime must create them itself.</summary>
    public void CreateItem(string floorId, string placementId, string itemTemplateId, LootChest reward, float ttl) { }
}
