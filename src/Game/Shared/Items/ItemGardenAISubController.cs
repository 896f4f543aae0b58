namespace Tolvane.Merrowdale.AI;

/// <summary>For rules that drop items in the garden for a limited time. The shipped rules have no such items.</summary>
public class ItemGardenAISubController : AISubController
{
    public readonly Dictionary<long, float> itemInstanceIdToSecLeft = [];

    /// <summary>Empty: where items lie, and for how long, is up to those rules.</summary>
    public void CreateItem(string floorId, string placementId, string itemTemplateId, LootChest reward, float ttl) { }
}
