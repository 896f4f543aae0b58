/*
 * Fills and draws the list of gear for one slot and opens the right panel when a cell is clicked.
 * InitializeData writes the sorted ids to GearIds, and the cell methods then look up their piece
 * there by data index, so it must run before them.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

public static class GearScrollerExt
{
    /// <summary>
    /// Fills the list: first worn gear, then patterns for which the player has all parts, then the rest. Each of these groups starts with
    /// the rarest gear. Patterns of one kind are all the same, so only one of them is listed.
    /// </summary>
    public static void InitializeData(GardenGame game, GardenGameView gameView, GearScroller list)
    {
        list.GearIds.Clear();
        // Sorting comes first, so DistinctBy keeps the best-placed pattern of each kind. Gear uses
        // its own id as key and is never merged: patterns 5 and 8 of one template and pieces 6 and
        // 7 leave three entries.
        list.GearIds.AddRange(Sorted(game, Wearables.Known(game, list.GearSlot))
            .DistinctBy(gid => game.gearManager.GetBlueprint(gid)?.templateId ?? (object)gid));
    }

    public static void Refresh(GardenGame game, GardenGameView gameView, GearScroller list)
    {
        foreach (GridCell cell in list.GetActiveCells())
            (cell as EnhancedGridCell)?.Refresh();
    }

    public static EnhancedGridCell? GetCellPrefab(GardenGame game, GardenGameView gameView, GearScroller list, int dataIndex) =>
        game.gearManager.GetBlueprint(list.GearIds[dataIndex]) != null
            ? list.blueprintCellPrefab ?? list.gearCellPrefab
            : list.gearCellPrefab;

    public static int GetCellCount(GardenGame game, GardenGameView gameView, GearScroller list, VirtualGrid grid) => list.GearIds.Count;

    public static void UpdateCell(GardenGame game, GardenGameView gameView, GearScroller list, VirtualGrid grid, GridCell cell,
        int dataIndex, int repeatIndex, GridCellLayout layout, GridGroupLayout group)
    {
        if (cell is not GearCell gear)
            return;
        gear.Initialize(game, gameView, list.GearIds[dataIndex]);
        // Assigning replaces the handler of a piece shown earlier in this cell.
        gear.onClick = gid => OpenPiece(game, gameView, gid);
    }

    /// <summary>
    /// Missing rarity sorts last, and a pattern, having no level, counts as -1.
    /// </summary>
    internal static IEnumerable<long> Sorted(GardenGame game, IEnumerable<long> gids) =>
        gids.OrderByDescending(game.IsGearEquipped).ThenByDescending(gid => game.FindFeedersForBlueprint(gid) != null)
            .ThenByDescending(gid => GearTemplate.GetById(game.gearManager.GetEquipment(gid)?.templateId)?.rarity)
            .ThenByDescending(gid => game.gearManager.GetGear(gid)?.lvl ?? -1);

    internal static void OpenPiece(GardenGame game, GardenGameView gameView, long gid)
    {
        // Opening counts as seeing, and is recorded by template id rather than by piece.
        game.OnSeenEquipment(game.gearManager.GetEquipment(gid)!.templateId);
        if (game.gearManager.GetBlueprint(gid) != null)
            Panel.Open<BlueprintCraftView>("gear/blueprint", panel => panel.Initialize(game, gameView, gid, isShowButton: true));
        else
            Panel.Open<GearInfoView>("gear/info", panel => panel.Initialize(game, gameView, gid));
    }
}
