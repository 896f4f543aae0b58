namespace Tolvane.Merrowdale.AI;

/// <summary>For rules that let things lie in the garden for a while. The game's own do not, so that the garden has no such feature by itself.</summary>
public class ItemGardenAISubController : AISubController
{
    public readonly Dictionary<long, float> itemInstanceIdToSecLeft = [];

    /// <summary>Nothing to do: where things lie, and for how long, is up to those rules.</summary>
    public void CreateItem(string floorId, string placementId, string itemTemplateId, LootChest reward, float ttl) { }
}
