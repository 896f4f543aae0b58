namespace Tolvane.Merrowdale.AI;

/// <summary>
/// Controller for other logic modules that drop items in the garden for a limited time. The shipped rules have no such items.
/// </summary>
public class ItemGardenAISubController : AISubController
{
    public readonly Dictionary<long, float> itemInstanceIdToSecLeft = [];

    /// <summary>Does nothing: logic modules with such items define their own way to create them.</summary>
    public void CreateItem(string floorId, string placementId, string itemTemplateId, LootChest reward, float ttl) { }
}
