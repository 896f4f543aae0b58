/*
 * Answers how much an item box holds, finds items across all floors by id, and passes coin
 * handling on to Tips and Till.
 */
using Tolvane.Merrowdale.Income;

namespace Tolvane.Merrowdale.Model;

/// <summary>Rules for the coins on the till and for items that lie on the floors.</summary>
public static partial class GardenGameExt
{
    public static int GetItemBoxCapacity(GardenGame game, string itemBoxId)
    {
        FloorDef? floor = game.Template.GetFloorDefByItemBoxId(itemBoxId);
        // Perks enlarge only Mama Bear's box, and the cast drops fractions: a start of 10 and a
        // sum of 2.9 give 12.
        int more = itemBoxId == ItemBoxDef.MAMA_BEAR_ITEM_BOX_ID ? (int)FloorPerks.Sum(game, floor!.defId, SpecType.Perk_MaxCoins) : 0;
        return (floor?.itemBoxDef?.startCapacity ?? 0) + more;
    }

    public static Item? GetItem(this GardenGame game, long itemId)
    {
        foreach (Floor floor in game.floorManager.floors.Values)
            if (floor.itemsManager.Get(itemId) is { } item)
                return item;
        return null;
    }

    /// <summary>
    /// An id that no floor holds is ignored.
    /// </summary>
    public static void PickUpItem(this GardenGame game, long itemInstanceId)
    {
        if (GetItem(game, itemInstanceId) is { } item)
            Tips.PickUp(game, item);
    }

    public static void ClaimMamaBearItemBox(this GardenGame game) => Till.Count(game);
}
