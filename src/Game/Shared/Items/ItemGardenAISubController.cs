namespace Tolvane.Merrowdale.AI;

/// <summary>For rules that let things lie in the garden for a while. The garden's own don't, and it has none of these by itself.</summary>
public class ItemGardenAISubController : AISubController
{
    public readonly Dictionary<long, float> itemInstanceIdToSecLeft = [];

    /// <summary>Nothing to do: where things lie, and for how long, is up to those rules.</summary>
    public void CreateItem(string floorId, string placementId, string itemTemplateId, LootChest reward, float ttl) { }
}
